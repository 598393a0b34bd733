import { useIsFocused } from "@react-navigation/native";
import { type RefObject, useEffect } from "react";
import { announce } from "~/platform/window/announce";

/**
 * After a like or a skip the next member comes by herself, and the buttons keep their names. So a screen reader says who
 * it is now, but for the first, who is read out with the screen. `latestIdRef` holds whom
 * the member knows to be in front.
 */
export function useSayWhoIsInFront(
  userId: number | undefined,
  nickname: string | null | undefined,
  latestIdRef: RefObject<number | undefined>,
) {
  // A deck can begin a new list while another screen covers it.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused || !nickname || userId === latestIdRef.current) return;
    if (latestIdRef.current !== undefined) announce(`${nickname}さん`);
    latestIdRef.current = userId;
  }, [isFocused, userId, nickname, latestIdRef]);
}
