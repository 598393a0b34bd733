// A walk's hand on the local server: the control door, call by call.
import type { Page } from "@playwright/test";
import type { ListedDocument } from "../../server/control/documents";
import type { StagedNews, StagedPurchase, StageSettings } from "../../server/control/door";
import type { LogEntry } from "../../server/control/log";
import type { StagedMatch } from "../../server/control/matches";
import type { MemberChange, MemberRecord } from "../../server/control/memberRecord";
import type { Next, Then } from "../../server/control/nextAnswers";
import type { Review } from "../../server/control/review";
import type { VideoCall } from "../../server/world/records";
import type { StagedPickup } from "../../server/control/stagedPickup";

// oxlint-disable-next-line typescript/no-explicit-any -- each operation answers its own shape
export type Answer = { data?: any; errors?: { message: string; extensions?: Record<string, unknown> }[] };

export function createStage(url: string) {
  async function door<T>(method: string, path: string, body?: object): Promise<T> {
    const response = await fetch(`${url}/control/${path}`, { method, body: body && JSON.stringify(body) });
    const answer = await response.json();
    if (!response.ok) throw new Error(`${method} /control/${path}: ${answer.message}`);
    return answer;
  }

  const log = (after = 0) => door<LogEntry[]>("GET", `log?after=${after}`);

  return {
    url,
    reset: () => door("POST", "reset"),

    /** Makes `page` a new phone, signed in as `member` if given, and opens the app at the link `to`. */
    async enter(page: Page, { member, ...more }: { member?: number; to?: string; refreshToken?: "none" } = {}) {
      await page.goto(`${url}/control/enter?${new URLSearchParams({ member: String(member ?? ""), ...more })}`, {
        waitUntil: "commit",
      });
      await page.waitForURL((address) => !address.pathname.startsWith("/control"));
    },

    addMember: (fields: MemberChange = {}) => door<MemberRecord>("POST", "members", fields),
    member: (id: number) => door<MemberRecord>("GET", `members/${id}`),
    changeMember: (id: number, fields: MemberChange) => door<MemberRecord>("PATCH", `members/${id}`, fields),
    documents: (id: number) => door<ListedDocument[]>("GET", `members/${id}/documents`),
    expireTokens: (id: number) => door("POST", `members/${id}/tokens`, { expire: true }),
    revokeTokens: (id: number) => door("POST", `members/${id}/tokens`, { revoke: true }),
    settings: (settings: StageSettings) => door("POST", "settings", settings),

    /** Runs a real operation as another member. */
    act: (as: number, operation: string, variables?: object) =>
      door<Answer>("POST", "act", { as, operation, variables }),

    /** The operator's decision about a member's application, document, text or tag. */
    review: (decision: Review) => door("POST", "review", decision),
    addNews: (news: StagedNews) => door<{ id: number }>("POST", "news", news),

    /** Two members match, now or `at` that time. `userId` is the one who liked first. */
    match: (match: StagedMatch) => door<{ id: number }>("POST", "match", match),
    pictureMessage: (from: { matchId: number; userId: number }) =>
      door<{ id: number }>("POST", "picture-message", from),
    calls: () => door<VideoCall[]>("GET", "calls"),
    /** Lays out a member's cards of today, and gives their members' ids in order. */
    pickup: (set: StagedPickup) => door<{ cards: number[]; preload: number[] }>("POST", "pickup", set),
    /** The member buys a plan or a pack of tickets on the web. */
    purchase: (purchase: StagedPurchase) => door("POST", "purchase", purchase),

    /** Decides the next answer to `operation`, or the next `times` answers; 0 takes that back. */
    next: (operation: string, then: Then, more?: Pick<Next, "as" | "variables" | "times">) =>
      door("POST", "next", { operation, then, ...more }),
    release: (hold: string) => door("POST", "release", { hold }),

    log,
    received: async (operation: string) => (await log()).filter((entry) => entry.operation === operation),
    /** The names of the analytics events so far. */
    events: async () =>
      (await log()).flatMap((entry) =>
        entry.operation === "analytics" ? (entry.variables as { name: string }).name : [],
      ),
    smsCode: async (phoneNumber: string) =>
      (await door<{ code: string | null }>("GET", `sms?phoneNumber=${phoneNumber}`)).code,
    idToken: async (provider: "Line" | "Apple", account: string) =>
      (await door<{ idToken: string }>("GET", `id-token?${new URLSearchParams({ provider, account })}`)).idToken,
  };
}

export type Stage = ReturnType<typeof createStage>;
