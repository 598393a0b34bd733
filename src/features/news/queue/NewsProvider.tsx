import { useApolloClient, useReactiveVar } from "@apollo/client";
import { type ReactNode, useEffect } from "react";
import {
  CurrentUserOffersDocument,
  GetUnreadActionNewsDocument,
  type GetUnreadActionNewsMutation,
} from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import { currentSignIn } from "~/core/signIn/signInRecord";
import { type Client, readAfterChange, readChangedCurrentUser } from "~/member/current/serverReads";
import { useUnreadCount } from "~/member/current/unreadCounters";
import { newsFetchVar, queueNews } from "./newsQueue";
import { saleNewsOf } from "./saleNews";

async function readUnreadNews(client: Client) {
  const { data } = await client.mutate<GetUnreadActionNewsMutation>({
    mutation: GetUnreadActionNewsDocument,
    fetchPolicy: "no-cache",
  });
  return data?.getUnreadActionNews ?? [];
}

async function fetchAndQueue(client: Client) {
  const signIn = currentSignIn();
  const isSameMember = () => signIn === currentSignIn();
  newsFetchVar("underWay");

  const unread = (await readUnreadNews(client).catch(reportError)) ?? [];
  // What a news tells of, be it a passed identity check, given tickets or a sale, is newer than what is held.
  if (isSameMember() && unread.length > 0) {
    await Promise.all([
      readChangedCurrentUser(client).catch(reportError),
      unread.some(({ kind }) => saleNewsOf(kind)) &&
        readAfterChange(client, CurrentUserOffersDocument).catch(reportError),
    ]);
  }
  if (!isSameMember()) return;
  queueNews(unread);
  newsFetchVar("idle");
}

/** The one place that fetches the news that pop up: it outlives every screen, so no answer is dropped. */
export function NewsProvider({ children }: { children: ReactNode }) {
  const client = useApolloClient();
  const isWished = useReactiveVar(newsFetchVar) === "wished";
  const hasUnread = useUnreadCount().actionNewsCount > 0;

  useEffect(() => {
    if (isWished && hasUnread && newsFetchVar() === "wished") void fetchAndQueue(client);
  }, [isWished, hasUnread, client]);

  return children;
}
