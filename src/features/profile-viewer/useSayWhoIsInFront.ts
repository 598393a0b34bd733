import { useEffect, useRef } from "react";
import { announce } from "~/platform/window/announce";

/**
 * After a like or a skip the next member comes by herself, and the buttons keep their names. So a screen reader says who
 * it is now, but for the first, who is read out with the screen.
 */
export function useSayWhoIsInFront(place: number, nickname: string | null | undefined) {
  const lastPlace = useRef(place);
  useEffect(() => {
    if (!nickname || place === lastPlace.current) return;
    lastPlace.current = place;
    announce(`${nickname}さん`);
  }, [place, nickname]);
}
