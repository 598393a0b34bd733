import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { DateUtils } from "../dates/dates";
import { useWhenDue } from "../useWhenDue";
import { getItem, setItem } from "./deviceStore";
import type { StorageKey } from "./keys";

type Options = {
  /** A visit counts once the screen has something to show. */
  hasContent: boolean;
  /** The welcome waits for this. */
  isReady?: boolean;
  delayMs?: number;
  welcome(): void;
};

/** Tells whether this is the first visit, and sees to it that no later one is. */
async function claimFirstVisit(key: StorageKey) {
  if (await getItem(key)) return false;
  void setItem(key, DateUtils.now().toISOString());
  return true;
}

/** Calls `welcome` once on this phone, while the screen is in front. */
export function useFirstVisit(key: StorageKey, { hasContent, isReady = true, delayMs = 100, welcome }: Options) {
  const isVisiting = useIsFocused() && hasContent;
  const [isPending, setPending] = useState(false);

  useEffect(() => {
    if (isVisiting) void claimFirstVisit(key).then((isFirst) => isFirst && setPending(true));
  }, [isVisiting, key]);

  useWhenDue(isVisiting && isPending && isReady, delayMs, () => {
    setPending(false);
    welcome();
  });
}
