// The records that the world holds, beside its members (members/member.ts).
import type { ApproachType, Gender, MessageType, SwipeType, TicketHistoryQuery } from "~/api/generated";
import type { CurrentUserOffers } from "~/api/records";

/** What a picture shows. `server/pictures` draws it when it is first asked for. */
export type Picture =
  | { kind: "portrait"; person: number; gender: Gender; outfit: number }
  | { kind: "upload"; name: string; bytes: Buffer }
  | { kind: "saleBanner" }
  | ({ kind: "poster" } & Poster);

export type Poster = {
  width: number;
  height: number;
  headline: string;
  line: string;
  mood: "cream" | "gold" | "ink" | "rose" | "sage";
};

export type PictureForm = "medium" | "small" | "medium-blur" | "small-blur";

export type ServedPicture = { picture: Picture; form: PictureForm };

export type DocumentKind = "income" | "job" | "celebrity";

export type StoredDocument = { userId: number; kind: DocumentKind; picture: Picture };

export type Message = {
  id: number;
  /** Null for a message of the service. */
  userId: number | null;
  type: MessageType;
  body?: string;
  picture?: Picture;
  createdAt: string;
  /** When each of the two members read it. */
  readAt: Record<number, string>;
};

/** Two members have at most one. `userId` sent the first approach. */
export type Match = {
  id: number;
  userId: number;
  targetUserId: number;
  approachType: ApproachType;
  status: "Approaching" | "Accepted" | "Rejected";
  lastApproachedAt: string;
  firstJudgedAt?: string;
  /** Oldest first. */
  messages: Message[];
};

export type PickupCard = {
  id: number;
  userId: number;
  isTrustModePickup: boolean;
  isPreloadContinuousPickup?: boolean;
  swipedType?: SwipeType;
};

export type Footprint = { id: number; fromUserId: number; toUserId: number; createdAt: string; isRead: boolean };

export type Appeal = {
  id: number;
  userId: number;
  kind: "paid" | "monthly" | "firstPlan" | "automatic";
  /** In milliseconds. */
  endedAt: number;
};

export type SentCode = { code: string; isUsed: boolean };

export type IssuedToken = { userId: number; isEnded: boolean };

type SaleName = Exclude<keyof CurrentUserOffers, "id" | "__typename">;

/** The sales that a member has, each with what differs from an ordinary open sale. */
export type Offers = { [Name in SaleName]?: Partial<CurrentUserOffers[Name]> };

export type TicketHistoryRow = TicketHistoryQuery["ticketHistories"]["histories"][number];
