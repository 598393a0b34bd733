import { randomBytes } from "node:crypto";
import type { TmpUserQuery } from "~/api/generated";
import type { HobbyTag } from "~/api/records";
import { createClock } from "./clock";
import { publishedHobbyTags } from "./master/hobbyTags";
import type { Member } from "./members/member";
import type {
  Appeal,
  Campaign,
  Footprint,
  IssuedToken,
  Mail,
  Match,
  News,
  Pickup,
  PurchaseItem,
  Referral,
  SentCode,
  ServedPicture,
  StoredDocument,
  VideoCall,
} from "./records";

type TmpUser = NonNullable<TmpUserQuery["tmpUser"]> & { pushSoftPromptDeferredAt?: string };

/** All that the service knows, before anybody has joined. `seed/` peoples it. */
export function createEmptyWorld() {
  let lastId = 0;
  return {
    clock: createClock(),
    /** Signs tokens and hides the addresses of pictures. */
    secret: randomBytes(32),
    /** One counter for everything but members: a newer record always has the larger id. */
    nextId: () => ++lastId,

    settings: {
      accessTokenSeconds: 3600,
      unauthorizedStatus: 200,
      isUnderMaintenance: false,
      minimumAvailableVersionForIos: "1.0.0" as string | null,
      minimumAvailableVersionForAndroid: "1.0.0" as string | null,
      featureFlagAmbassadorCampaign: false,
      featureFlagPlatinumPlanEnhancement: false,
      featureSkipIncome: false,
      featureFlagFreeSuperLikeForSuperLikeInactiveUser: false,
      /** For people who have no account yet. */
      featureFlagPushSoftPromptEnabled: false,
      /** Of every SMS and e-mail. */
      verificationCode: "123456",
      campaigns: [
        { code: "HARU", name: "春の応援", description: "春のご入会を応援するキャンペーンです。" },
      ] as Campaign[],
      endedCampaigns: [] as string[],
      referralCodes: ["A1TEST"],
      usedUpCodes: [] as string[],
      /** Only so many members fit a search, the same ones in every order. */
      searchResultLimit: null as number | null,
      topPickCount: 30,
    },

    members: new Map<number, Member>(),
    tmpUsers: new Map<number, TmpUser>(),
    /** How often the person behind a number or outside account has left after being turned down. */
    timesTurnedDown: new Map<string, number>(),
    /** By phone number or e-mail address. */
    sentCodes: new Map<string, SentCode>(),
    /** The LINE accounts for which somebody has had the friend reward. */
    linkedLineAccounts: new Set<string>(),
    /** By the code that LINE's consent page has handed out. */
    lineGrants: new Map<string, { account: string; redirectUri: string; challenge: string }>(),
    accessTokens: new Map<string, IssuedToken>(),
    refreshTokens: new Map<string, IssuedToken>(),

    matches: [] as Match[],
    videoCalls: [] as VideoCall[],
    /** Each member's latest set, by the number of its day. */
    pickups: new Map<number, Pickup>(),
    footprints: [] as Footprint[],
    appeals: [] as Appeal[],
    blocks: [] as { byUserId: number; userId: number }[],
    hobbyTags: publishedHobbyTags() as (HobbyTag & { proposedBy?: number })[],
    referrals: [] as Referral[],
    /** Oldest first. */
    news: [] as News[],
    /** No mail really goes out: a running server writes it into its log. */
    sendMail: (_mail: Mail) => {},
    /** What the purchase mails lead to, until it has been bought. */
    purchaseLinks: [] as { userId: number; item: PurchaseItem }[],

    /** By the last part of their address. */
    pictures: new Map<string, ServedPicture>(),
    /** By their storage path. */
    documents: new Map<string, StoredDocument>(),
  };
}

export type World = ReturnType<typeof createEmptyWorld>;

/** One request's view of the world. `origin` is the address under which the caller reached us. */
export type Visit = { world: World; origin: string };
export type MemberVisit = Visit & { me: Member };
