import { IssueRefreshTokenDocument, type IssueRefreshTokenMutation } from "~/api/generated";
import { refreshAccessToken } from "~/core/signIn/renewToken";
import { authVar, currentSignIn, updateAuth } from "~/core/signIn/signInRecord";
import type { Client } from "./serverReads";

let triedFor: number | undefined;

/** Gets a refresh token for a sign-in from before they existed. One try for each sign-in: the next start tries again. */
export async function ensureRefreshToken(client: Client) {
  const auth = authVar();
  const signIn = currentSignIn();
  if (!auth || auth.refreshToken || triedFor === signIn) return;
  triedFor = signIn;

  const { data } = await client.mutate<IssueRefreshTokenMutation>({ mutation: IssueRefreshTokenDocument });
  const refreshToken = data?.issueRefreshToken?.refreshToken;
  if (!refreshToken) return;

  const accessToken = await refreshAccessToken({ userId: auth.id, refreshToken });
  if (accessToken && currentSignIn() === signIn) await updateAuth({ userId: auth.id, accessToken, refreshToken });
}
