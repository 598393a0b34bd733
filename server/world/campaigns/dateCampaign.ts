// The date campaign, with a made-up guest. Round 1 has its result; round 2 is always a week into its entry period.
import type { SomeoneQuery } from "~/api/generated";
import { DAY } from "../clock";
import { posterAddress } from "./promotions";
import { workedOut } from "../members/views";
import { refusal } from "../refusal";
import type { MemberVisit } from "../world";

const PAST_ROUND = 1;
const MIN_PROFILE_RATE = 60;

/**
 * Round 1 is closed even if the member's flag names it. Round 2 is open to everyone, and any other
 * id only to a member whose flag holds it.
 */
const isOpen = ({ me }: MemberVisit, id: number) =>
  id !== PAST_ROUND && [2, me.featureFlags.featureFlagActiveSomeoneId].includes(id);

export function enterDateCampaign(visit: MemberVisit, id: number) {
  const { world, me } = visit;
  const { isIdentified, profileInputRate } = workedOut(world, me);
  // An unknown rate counts as 0. Exactly 60 is enough, 59 is not.
  if (!isOpen(visit, id) || !isIdentified || (profileInputRate ?? 0) < MIN_PROFILE_RATE) {
    throw refusal("EntrySomeoneUsecaseError:NotAvailable", "応募できませんでした");
  }
  // dateCampaignOf only asks whether the id is in the list, so entering again does not change what
  // it shows.
  (me.enteredSomeoneIds ??= []).push(id);
}

export function dateCampaignOf(visit: MemberVisit, id: number): SomeoneQuery["someone"] {
  const { world, me, origin } = visit;
  const isPast = id === PAST_ROUND;
  if (!isPast && !isOpen(visit, id)) return null;

  // A pass counts only for the past round, and it implies an entry even when none was recorded.
  const hasPassed = isPast && !!me.passedSomeoneIds?.includes(id);
  const isEntered = hasPassed || !!me.enteredSomeoneIds?.includes(id);
  // What an entered member without a pass sees: "Failed" once the round is past, "Entry" while it
  // is open. Who has not entered gets null.
  const ownResult = isPast ? "Failed" : "Entry";
  // Days count from now in an open round. The past round lies 15 days earlier: its entries closed
  // 8 days ago (7 - 15) and its result came out yesterday (14 - 15), but the dinner's deadline is
  // still 6 days ahead (21 - 15).
  const inDays = (days: number) => world.clock.text((isPast ? days - 15 : days) * DAY);
  // The zone is fixed so that the day is Japan's, whatever zone the machine is set to.
  const dayText = (days: number) =>
    new Date(inDays(days)).toLocaleDateString("ja-JP", { timeZone: "Asia/Tokyo", month: "long", day: "numeric" });
  const picture = (height: number, headline: string, line: string) =>
    posterAddress(visit, { width: 1125, height, mood: "ink", headline, line });

  // Shared by the passed and pending pages. The deadline is given twice, as a day to read and as a
  // full time.
  const event = {
    eventImageUrl: picture(2505, "ディナー会のご案内", "少人数でゆっくりお話しいただけます"),
    eventDate: dayText(30),
    eventLocation: "東京都内のレストラン",
    eventAttendees: "5名",
    eventEntryDeadLine: dayText(21),
    eventEntryDeadLineForButtonActive: inDays(21),
    eventResultPublishAt: dayText(23),
    eventFormUrl: `${origin}/pages/event-form?member=USER_ID&nickname=NICKNAME`,
    someoneComment: "お会いできるのを楽しみにしています。",
  };

  return {
    id,
    name: "特別なデートにご招待",
    startedAt: inDays(-7),
    entryClosedAt: inDays(7),
    resultPublishedAt: inDays(14),
    endedAt: inDays(30),
    isEntered,
    screeningStatus: hasPassed ? "Passed" : isEntered ? ownResult : null,
    isEntryClosed: isPast,
    isResultPublished: isPast,
    isEventEntryClosed: false,
    someonePageData: {
      someoneId: id,
      name: "ピアニストのかなで",
      nickname: "かなで",
      mainImageUrl: picture(876, "特別なデートにご招待", "ピアニストのかなでさんと過ごすひととき"),
      entry: {
        introHead: "かなでさんが、真剣な出会いを探しています",
        introBody: "演奏で各地を巡るかなでさんが、ヴェルモリアでお相手を募集します。",
        intro2Head: "まずはディナー会から",
        intro2Body: "選ばれた方を、少人数のディナー会にご招待します。",
        eventDate: event.eventDate,
        entryPeriod: `${dayText(-7)}〜${dayText(7)}`,
        instagramUrl: `${origin}/pages/sns-instagram`,
        xUrl: `${origin}/pages/sns-x`,
        minProfileRate: MIN_PROFILE_RATE,
        entryCondition: "本人確認がお済みで、プロフィールの入力率が60%以上の方",
        entryFlowImageUrl: picture(1590, "ご参加の流れ", "エントリー、選考、ディナー会"),
      },
      entered: { head: "エントリーありがとうございます", body: `結果は${dayText(14)}にお知らせします。` },
      failed: { head: "選考結果のお知らせ", body: "今回はご縁がありませんでした。ご応募ありがとうございました。" },
      passed: { ...event, head: "おめでとうございます", body: "ディナー会にご招待します。" },
      pending: { ...event, head: "キャンセル待ちのご案内", body: "お席に空きが出た場合にご連絡します。" },
    },
  };
}
