// The page's address stands for the start link, and this for a link that is opened outside:
//   dispatchEvent(new CustomEvent("phone:link", { detail: { url: "velmoria://mypage" } }))
type Links = typeof import("./links");

export const readStartLink: Links["readStartLink"] = async () =>
  `velmoria://${location.pathname.slice(1)}${location.search}`;

export const onLinkOpened: Links["onLinkOpened"] = (listener) => {
  const tell = (event: Event) => listener((event as CustomEvent<{ url: string }>).detail.url);
  window.addEventListener("phone:link", tell);
  return () => window.removeEventListener("phone:link", tell);
};
