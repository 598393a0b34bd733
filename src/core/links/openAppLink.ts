/** Answers whether the link names a screen. */
type LinkOpener = (link: string) => boolean;

let opener: LinkOpener | undefined;

/** The shell, which knows the table of paths, says here how a link is followed. */
export function registerAppLinkOpener(open: LinkOpener | undefined) {
  opener = open;
}

/** Follows one of the app's own links inside the app. Handed to the system, a browser would open an empty tab. */
export function openAppLink(link: string) {
  return opener?.(link) ?? false;
}

/** Joined by hand: the link builder of `expo-linking` encodes percent signs a second time. */
export const appLinkOf = (path: string) => `velmoria://${path.replace(/^\/+/, "")}`;
