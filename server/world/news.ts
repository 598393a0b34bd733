// The operator's news: normal ones stand in the list, action ones pop up once.
import type { Member } from "./members/member";
import type { News, NewsContent } from "./records";
import type { World } from "./world";

/** News for one member, or for everybody when there is none. Those in `unreadBy` get a badge or the pop-up. */
export function addNews(world: World, to: Member | null, content: NewsContent, unreadBy = to ? [to.id] : []) {
  const news: News = {
    type: "Normal",
    kind: "System",
    createdAt: world.clock.text(),
    ...content,
    id: world.nextId(),
    userId: to?.id ?? null,
    unreadBy: new Set(unreadBy),
  };
  world.news.push(news);
  return news;
}

/** Newest first. */
export const normalNewsOf = (world: World, { id }: Member) =>
  world.news.filter(({ type, userId }) => type === "Normal" && (userId ?? id) === id).reverse();

/** Oldest first. */
export const unreadNewsOf = (world: World, { id }: Member, ...types: News["type"][]) =>
  world.news.filter(({ type, unreadBy }) => types.includes(type) && unreadBy.has(id));

export const unreadActionNewsOf = (world: World, member: Member) =>
  unreadNewsOf(world, member, "Action", "ActionFlexible");

export function markRead(news: News[], { id }: Member) {
  for (const { unreadBy } of news) unreadBy.delete(id);
  return news;
}
