import { useApolloClient } from "@apollo/client";
import { useIsFocused, useRoute } from "@react-navigation/native";
import { useEffect, useEffectEvent, useState } from "react";
import { useRefetchOnForeground } from "~/core/foreground/refetchOnForeground";
import { useOnForeground } from "~/core/foreground/useOnForeground";
import type { RootRouteProp } from "~/core/navigation/routes";
import { serverMessage } from "~/core/serverErrors";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { type Client, readCurrentUser } from "~/member/current/serverReads";
import { readMatch, useHeldMatch } from "../common/heldMatch";
import { useHeldMessages } from "../sending/heldMessages";
import { readMessages, type Writer } from "../sending/readMessages";

/** `refusal` is what the server had to say. */
type Failure = { refusal?: string };

const readMember = (client: Client): Promise<Failure | undefined> =>
  readCurrentUser(client).then(
    () => undefined,
    () => ({}),
  );

async function readRoom(writer: Writer): Promise<Failure | undefined> {
  const outcomes = await Promise.allSettled([readMessages(writer), readMatch(writer.client, writer.matchId)]);
  if (outcomes.every((outcome) => outcome.status === "fulfilled" && outcome.value)) return undefined;
  return {
    refusal: outcomes.map((outcome) => "reason" in outcome && serverMessage(outcome.reason)).find(Boolean) || undefined,
  };
}

/** Nothing pushes or polls messages: the room in front reads them whenever the member comes to it. */
export function useRoomReads() {
  const { params } = useRoute<RootRouteProp<"MessageRoom">>();
  const { matchId } = params;
  const client = useApolloClient();
  const isFocused = useIsFocused();
  const myId = useCurrentUser().currentUser?.id;

  const match = useHeldMatch(matchId) ?? params.match;
  const messages = useHeldMessages(matchId);
  const [lastRead, setLastRead] = useState<{ failure?: Failure }>({});

  function reload() {
    // Without the member, nobody can tell whose messages are whose. Their record's arrival reads again.
    const reading = myId === undefined ? readMember(client) : readRoom({ client, myId, matchId });
    return reading.then((failure) => setLastRead({ failure }));
  }

  // A link to the open room gives it new `params`.
  const reloadLatest = useEffectEvent(() => void reload());
  useEffect(() => {
    if (isFocused) reloadLatest();
  }, [isFocused, params, myId]);

  useOnForeground(() => isFocused && reload());
  useRefetchOnForeground(() => readMatch(client, matchId));

  return {
    match,
    messages,
    /** A new record after every reading, also one that brought nothing new. */
    lastRead,
    reload,
    retry() {
      setLastRead({});
      reload();
    },
  };
}
