// The server takes an ultra like to the same member twice, and only the ticket history shows whether the second has
// arrived. So the phone keeps how things stood before each one until its answer is certain, also when the app ends
// meanwhile.
import { changeItem, getItem } from "~/core/store/deviceStore";
import { ASYNC_STORAGE_KEY } from "~/core/store/keys";

const key = ASYNC_STORAGE_KEY.ULTRA_LIKES_IN_DOUBT;

/** How things stood: `charges` are the rows of the ticket history that paid for an ultra like. */
type Standing = { hasLike: boolean; charges: number[] };
type Doubt = Standing & { chargesOfOthers: number };
type Doubts = Readonly<Record<number, Doubt>>;

export const doubtAbout = async (userId: number) => (await getItem<Doubts>(key))?.[userId];

export const noteDoubt = (userId: number, standing: Standing) =>
  changeItem<Doubts>(key, (held) => ({ ...held, [userId]: { ...standing, chargesOfOthers: 0 } }));

/** A like that has certainly been charged just now says nothing about the others in doubt. */
export const endDoubt = (userId: number, wasCharged: boolean) =>
  changeItem<Doubts>(key, (held) => {
    const { [userId]: _ended, ...others } = held ?? {};
    const counted = ({ chargesOfOthers, ...standing }: Doubt) => ({
      ...standing,
      chargesOfOthers: chargesOfOthers + Number(wasCharged),
    });
    return Object.fromEntries(Object.entries(others).map(([id, doubt]) => [id, counted(doubt)]));
  });

export const hasArrivedSince = ({ hasLike, charges, chargesOfOthers }: Doubt, now: Standing) =>
  hasLike ? now.charges.filter((id) => !charges.includes(id)).length > chargesOfOthers : now.hasLike;
