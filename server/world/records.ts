// The records that the world holds, beside its members (members/member.ts).
import type {
  ApproachType,
  BonusPickupRuleEnum,
  Gender,
  MessageType,
  SwipeType,
  TicketHistoryQuery,
} from "~/api/generated";
import type { ActionNews, CurrentUserOffers, News as NormalNews } from "~/api/records";

/** What a picture shows. `server/pictures` draws it when it is first asked for. */
export type Picture =
  | { kind: "portrait"; person: number; gender: Gender; outfit: number }
  | { kind: "upload"; name: string; bytes: Buffer }
  | { kind: "asset"; path: string }
  | ({ kind: "poster" } & Poster)
  | NewsPicture;

/** 900 wide. */
type NewsPicture = { kind: "news"; height: number };

export type Poster = {
  width: number;
  height: number;
  headline: string;
  line: string;
  mood: "cream" | "gold" | "ink" | "rose" | "sage" | "pine" | "fog";
};

export type PictureForm = "medium" | "small" | "medium-blur" | "small-blur";

export type ServedPicture = { picture: Picture; form: PictureForm };

export type DocumentKind = "identification" | "income" | "job" | "celebrity";

/** `submissionId` is the screening image or the celebrity application that it was handed in with. */
export type StoredDocument = { userId: number; kind: DocumentKind; picture: Picture; submissionId?: number };

export type NewsContent = Partial<Omit<NormalNews & ActionNews, "id" | "__typename">> & { picture?: NewsPicture };

export type News = NewsContent &
  Pick<ActionNews, "id" | "type" | "kind"> & {
    /** Null when it is for everybody. */
    userId: number | null;
    unreadBy: Set<number>;
  };

export type Referral = {
  id: number;
  referrerId: number;
  friendId: number;
  /** By the id of the member who wrote it. The comment itself stands in the other's record. */
  commentIds: Record<number, number | undefined>;
};

export type Campaign = { code: string; name: string; description?: string };

/** A plan or a pack of tickets. */
export type PurchaseItem = { productId?: number; ticketMenuId?: number };

export type Mail = { userId: number; to: string; subject: string; plan?: string | null };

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
  /** Liked back after a skip. */
  wasSkipped?: boolean;
  lastApproachedAt: string;
  /** The receiver reads it once the operator has passed it. Turned down, the like falls back to `typeWithout`. */
  likeMessage?: { text: string; hasPassed: boolean; typeWithout: ApproachType };
  firstJudgedAt?: string;
  reMatchedAt?: string;
  /** By member: what each of the two keeps about the match, unseen by the other. */
  notes?: Record<number, { isFavorited?: boolean; assignedNickname?: string | null }>;
  /** Oldest first. */
  messages: Message[];
};

export type VideoCall = { id: number; matchId: number; userId: number; startedAt: string; endedAt: string | null };

export type PickupCard = {
  id: number;
  userId: number;
  isTrustModePickup: boolean;
  isPreloadContinuousPickup?: boolean;
  swipedType?: SwipeType;
  swipedAt?: string;
  /** Orders the swipes, also two of the same millisecond. */
  swipeNumber?: number;
};

export type Pickup = {
  day: number;
  cards: PickupCard[];
  bonusRule: BonusPickupRuleEnum;
  isSelected: boolean;
  hasGivenBonus?: boolean;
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
