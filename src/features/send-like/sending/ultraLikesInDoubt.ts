// The server takes an ultra like to the same member twice, and only the balance shows whether the second has arrived.
// So the phone keeps how things stood before each one until its answer is certain, also when the app ends meanwhile.
import { changeItem, getItem } from "~/core/store/deviceStore";
import { ASYNC_STORAGE_KEY } from "~/core/store/keys";

const key = ASYNC_STORAGE_KEY.ULTRA_LIKES_IN_DOUBT;

type Doubt = { hasLike: boolean; tickets: number; readAt: number };
type Doubts = Readonly<Record<number, Doubt>>;

export const doubtAbout = async (userId: number) => (await getItem<Doubts>(key))?.[userId];

export const noteDoubt = (userId: number, doubt: Omit<Doubt, "readAt">) =>
  changeItem<Doubts>(key, (held) => ({ ...held, [userId]: { ...doubt, readAt: Date.now() } }));

export const endDoubt = (userId: number) =>
  changeItem<Doubts>(key, (held) => {
    const { [userId]: _ended, ...others } = held ?? {};
    return others;
  });

/** Tickets that have certainly gone for something else, sent at `sentAt`, say nothing about a like in doubt. */
export const takeOff = (tickets: number, sentAt: number) =>
  changeItem<Doubts>(key, (held) => {
    const adjusted = (doubt: Doubt) =>
      doubt.readAt <= sentAt ? { ...doubt, tickets: doubt.tickets - tickets } : doubt;
    return Object.fromEntries(Object.entries(held ?? {}).map(([userId, doubt]) => [userId, adjusted(doubt)]));
  });
