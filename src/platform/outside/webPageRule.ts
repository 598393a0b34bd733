import { useEffect, useEffectEvent, useRef } from "react";
import { Linking } from "react-native";
import { isSameSite } from "./isSameSite";

export type WebPageProps = {
  uri: string;
  /** Names the page for screen readers. */
  title: string;
  isOurPage(address: string): boolean;
  /** The check leads through several sites. All other pages keep to their own and to ours. */
  isIdentityCheck?: boolean;
  /** Gets the app's own links, which are never loaded. Give it `openAppLink`. */
  onAppLink(link: string): void;
  /** After each page that has loaded or failed, and when the first address is not one to load. */
  onLoadEnd?(): void;
};

const SAME_LINK_WITHIN_MS = 1000;

const isPage = (address: string) => /^(https?:\/\/|about:blank$)/i.test(address);
const isAppDeepLink = (address: string) => /^(exp\+)?velmoria:\/\//.test(address);
export const isForThePhone = (address: string) => /^(mailto|tel):/i.test(address);

/** What a page may lead to: its own site and ours load, our links go to the app, other pages, mail and calls outside. */
export function useWebPageRule({ uri, isOurPage, isIdentityCheck, onAppLink, onLoadEnd }: WebPageProps) {
  const last = useRef({ address: "", at: 0 });
  // Unknown until a page that is not ours has come: its server may forward it, as a form's short address.
  const home = useRef<string>(undefined);

  const mayLoad = (address: string) =>
    isIdentityCheck || !home.current || isSameSite(address, home.current) || isOurPage(address);

  /** Says whether to load the address, and hands it on if it is somebody else's. */
  function visit(address: string) {
    if (address === "about:blank" || (isPage(address) && mayLoad(address))) return true;

    // A web view can report one press twice.
    const now = Date.now();
    if (address === last.current.address && now - last.current.at < SAME_LINK_WITHIN_MS) return false;
    last.current = { address, at: now };

    if (isAppDeepLink(address)) onAppLink(address);
    else if (isPage(address) || isForThePhone(address)) openOutside(address);
    return false;
  }

  /** The same for an address at which the view is already. Says whether it may stay. */
  function arrive(address: string) {
    if (visit(address)) {
      if (!home.current && address !== "about:blank") home.current = address;
      return true;
    }
    // What is neither may be the web view's own page that tells of an error.
    return !isPage(address) && !isAppDeepLink(address);
  }

  // A web view never asks about its first address.
  const visitFirst = useEffectEvent((address: string) => {
    home.current = isOurPage(address) ? address : undefined;
    if (!visit(address)) onLoadEnd?.();
  });
  useEffect(() => visitFirst(uri), [uri]);

  return { isShown: isPage(uri), visit, arrive };
}

/** The phone may have no app for it. */
export const openOutside = (address: string) => void Linking.openURL(address).catch(() => {});
