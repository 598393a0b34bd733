/*
 * Runs one call for its screen, from admission to leaving. On mounting it begins the session and
 * fetches the match and a token; once these and the partner's id are known, it returns what
 * CallView needs to join, and undefined before that and after the end. The session reports its
 * phase through onChange into React state, and "closed" makes the screen leave. Hanging up, the
 * partner's leaving, a failed start and unmounting all lead to the session's end, which takes
 * effect once.
 */
import { useApolloClient } from "@apollo/client";
import { type NavigationAction, useNavigation, usePreventRemove, useRoute } from "@react-navigation/native";
import { useEffect, useState } from "react";
import {
  GenerateVideoCallTokenDocument,
  type GenerateVideoCallTokenMutation,
  GetMatchDocument,
  type GetMatchQuery,
  useOtherUserQuery,
} from "~/api/generated";
import { useOnForeground } from "~/core/foreground/useOnForeground";
import type { RootRouteProp } from "~/core/navigation/routes";
import { useLeaveWhen } from "~/core/navigation/useLeaveWhen";
import { getEnvConfig } from "~/core/settings/environment";
import { UserEvent, useUserEvent } from "~/member/analytics/useUserEvent";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import type { Client } from "~/member/current/serverReads";
import { getOtherUserIdFromMatch } from "~/member/model/matchPartner";
import { askToConfirm } from "~/ui/overlays/alerts";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { type CallState, createCallSession } from "./callSession";

const couldNotStart = "通話の開始に失敗しました";

const askToHangUp = () => askToConfirm({ title: "通話を終了しますか？" });

/** A logout, or a status that ends the membership, takes the tabs away too. */
function isEndOfStay({ type, payload }: NavigationAction) {
  const routes = (payload as { routes?: { name: string }[] } | undefined)?.routes;
  // Such a reset passes without a question. A reset whose first route is "Home" still asks, while
  // one without routes passes, because undefined differs from "Home".
  return type === "RESET" && routes?.[0]?.name !== "Home";
}

async function readAdmission(client: Client, matchId: number) {
  const variables = { matchId };
  // Both requests run at once, and the failure of either rejects the whole admission. The match is
  // read past the cache, so its channel name is the server's present one.
  const [read, issued] = await Promise.all([
    client.query<GetMatchQuery>({ query: GetMatchDocument, variables, fetchPolicy: "no-cache" }),
    client.mutate<GenerateVideoCallTokenMutation>({ mutation: GenerateVideoCallTokenDocument, variables }),
  ]);
  const match = read.data.getMatch;
  const token = issued.data?.generateVideoCallToken;
  // In the nameless channel, anybody could answer.
  if (!match?.agoraChannelName || !token) throw new Error("The match has no channel or no token.");
  return { match, token, channel: match.agoraChannelName };
}

export function useVideoCall() {
  const { matchId } = useRoute<RootRouteProp<"VideoCall">>().params;
  const client = useApolloClient();
  const navigation = useNavigation();
  const { currentUser } = useCurrentUser();
  const { sendEvent } = useUserEvent();
  const [admission, setAdmission] = useState<Awaited<ReturnType<typeof readAdmission>>>();
  const [{ phase, endsAt }, onChange] = useState<CallState>({ phase: "active" });
  // The initialiser function runs on the first render only. A session made on each render would
  // lose the timer and the record id of the one before.
  const [session] = useState(() => createCallSession({ client, matchId, onChange }));

  useEffect(() => {
    session.begin();
    // If the call ends before this answer comes, the admission is still stored but has no effect,
    // since isInCall also needs the active phase.
    readAdmission(client, matchId).then(setAdmission, () => session.end(couldNotStart));
    return () => void session.end();
  }, [client, matchId, session]);
  useOnForeground(session.watchLimit);
  useLeaveWhen(phase === "closed");

  const hangUp = useOneAtATime(async () => {
    if (await askToHangUp()) session.end();
  });

  // A link or a notification can lead to a screen under this one.
  usePreventRemove(phase === "active", async ({ data: { action } }) => {
    // Dispatching the held action again completes the removal, and unmounting then ends the
    // session. The guard holds only in the active phase, so the screen can close without a
    // question once the call is over.
    if (isEndOfStay(action) || (await askToHangUp())) navigation.dispatch(action);
  });

  const partnerId = admission && currentUser && getOtherUserIdFromMatch(admission.match, currentUser.id);
  // The 0 only satisfies the type: without a partner id the query is skipped.
  const partner = useOtherUserQuery({
    variables: { input: { userId: partnerId ?? 0 } },
    skip: !partnerId,
    fetchPolicy: "cache-and-network",
    nextFetchPolicy: "cache-first",
  }).data?.otherUser;

  // The partner's profile isn't required, so the call can start while it is still loading.
  const isInCall = phase === "active" && !!admission && !!currentUser && !!partnerId;
  if (!isInCall) return undefined;
  return {
    rtcProps: {
      appId: getEnvConfig().videoCallAppId,
      channel: admission.channel,
      token: admission.token,
      uid: currentUser.id,
    },
    currentUser,
    partnerId,
    partner: partner ?? undefined,
    endsAt,
    hangUp: () => void hangUp.run(),
    // The member who is the match's user keeps the record. The analytics event is sent on that
    // side only, and only after the record has been opened in a call that still runs.
    onUserJoined: () =>
      session.partnerJoined({
        keepsRecord: admission.match.user.id === currentUser.id,
        onRecorded: () => sendEvent(UserEvent.StartVideoCall),
      }),
    onUserOffline: session.partnerLeft,
    onFailed() {
      // endsAt is set once the partner has joined. From then on, a reported failure no longer ends
      // the call here.
      if (endsAt === undefined) session.end(couldNotStart);
    },
  };
}

export type ActiveCall = NonNullable<ReturnType<typeof useVideoCall>>;
