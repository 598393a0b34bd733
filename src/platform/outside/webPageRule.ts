import { useEffect, useEffectEvent, useRef } from "react";
import { Linking } from "react-native";

export type WebPageProps = {
  uri: string;
  /** Names the page for screen readers. */
  title: string;
  /** Gets the app's own links, which are never loaded. Give it `openAppLink`. */
  onAppLink(link: string): void;
  /** After each page that has loaded or failed, and when the first address is not one to load. */
  onLoadEnd?(): void;
};

const SAME_LINK_WITHIN_MS = 1000;

const isPage = (address: string) => /^(https?:\/\/|about:blank$)/i.test(address);
const isAppDeepLink = (address: string) => /^(exp\+)?velmoria:\/\//.test(address);
export const isForThePhone = (address: string) => /^(mailto|tel):/i.test(address);

/** What a page may lead to: web pages load, our links go to the app, mail and calls to the phone, the rest nowhere. */
export function useWebPageRule({ uri, onAppLink, onLoadEnd }: WebPageProps) {
  const last = useRef({ address: "", at: 0 });

  /** Says whether to load the address, and hands it on if it is somebody else's. */
  function visit(address: string) {
    if (isPage(address)) return true;

    // A web view can report one press twice.
    const now = Date.now();
    if (address === last.current.address && now - last.current.at < SAME_LINK_WITHIN_MS) return false;
    last.current = { address, at: now };

    if (isAppDeepLink(address)) onAppLink(address);
    else if (isForThePhone(address)) Linking.openURL(address).catch(() => {}); // The phone may have no app for it.
    return false;
  }

  // A web view never asks about its first address.
  const visitFirst = useEffectEvent((address: string) => {
    if (!visit(address)) onLoadEnd?.();
  });
  useEffect(() => visitFirst(uri), [uri]);

  return { isShown: isPage(uri), visit };
}
