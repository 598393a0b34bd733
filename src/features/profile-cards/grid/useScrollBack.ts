import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";

export type ScrollBack = {
  /** The place among the list's items of the member last seen in the viewer. */
  position: number | null | undefined;
  /** Empties the value. One that lies outside the list stays, and counts once the list has grown. */
  onDone(): void;
};

type List = { itemCount: number; isLaidOut: boolean; scrollTo(position: number): void };

/** Brings that member into view as soon as the list's screen is in front again. */
export function useScrollBack(scrollBack: ScrollBack | undefined, { itemCount, isLaidOut, scrollTo }: List) {
  const isShown = useIsFocused() && isLaidOut;
  const position = scrollBack?.position ?? -1;
  const isDue = isShown && position >= 0 && position < itemCount;

  const scroll = useEffectEvent((to: number) => {
    scrollTo(to);
    scrollBack?.onDone();
  });
  useEffect(() => {
    if (isDue) scroll(position);
  }, [isDue, position]);
}
