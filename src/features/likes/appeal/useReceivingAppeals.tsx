import { useApolloClient } from "@apollo/client";
import { useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent, useState } from "react";
import { GetNowReceivingAppealsDocument, type GetNowReceivingAppealsMutation } from "~/api/generated";
import type { User } from "~/api/records";
import { useLatestRequest } from "~/core/requests/useLatestRequest";
import { sleepByPromise } from "~/core/sleep";
import { useBlockedIds } from "~/member/blocking/blockedIds";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { ReceivingAppeals } from "./ReceivingAppeals";

const longestWaitMs = 1000;

/** The men whose appeal runs, as the block at the head of a woman's search. */
export function useReceivingAppeals() {
  const navigation = useNavigation();
  const client = useApolloClient();
  const { isWoman } = useCurrentUser();
  const blockedIds = useBlockedIds();
  // A mutation on the wire, so the cache does not hold the list.
  const [answered, setAnswered] = useState<User[]>([]);
  const [isAwaited, setAwaited] = useState(true);
  const beginRequest = useLatestRequest();

  /** A failure reaches the caller, and the list stays as it was. */
  function refetch() {
    const isLatest = beginRequest();
    return client
      .mutate<GetNowReceivingAppealsMutation>({ mutation: GetNowReceivingAppealsDocument })
      .then(({ data }) => {
        const appeals = data?.getNowReceivingAppeals;
        if (appeals && isLatest()) setAnswered(appeals.flatMap(({ user }) => user ?? []));
      });
  }

  const readAtFirst = useEffectEvent(() => {
    const end = () => setAwaited(false);
    Promise.race([refetch(), sleepByPromise(longestWaitMs)]).then(end, end);
  });
  useEffect(() => readAtFirst(), []);

  const users = answered.filter(({ id }) => !blockedIds.includes(id));
  const isVisible = isWoman && users.length > 0;
  const openProfile = (userId: number) =>
    navigation.navigate("ProfileDetailForReceivingAppeal", { userIds: users.map(({ id }) => id), userId });

  return {
    ReceivingAppeals: isVisible ? <ReceivingAppeals users={users} onPressUser={openProfile} /> : null,
    isVisible,
    /** Cards that stood there before the block would slide away under the finger. */
    isAwaited: isWoman && isAwaited,
    refetch,
  };
}
