/*
 * Fills the world's news from two fixed lists. The notices are added with no member named and are
 * dated a week apart, the last of them one week ago. The pop-ups go to member 23 alone, who must
 * already be in the world.
 */
import { DAY } from "../clock";
import { addNews } from "../news";
import type { NewsContent } from "../records";
import type { World } from "../world";

/** Oldest first: one of each form that the list knows. */
const notices: NewsContent[] = [
  {
    label: "Important",
    title: "安心してご利用いただくために",
    body: "## ご注意ください\n\n- お金を求めるお相手には応じないでください\n- 初めて会うときは、人の多い場所を選びましょう\n\n困ったときは、お相手のプロフィールから**通報**できます。",
  },
  { label: "Survey", title: "ご利用アンケートにご協力ください", body: "いただいたご意見は、今後の改善に役立てます。" },
  { label: "Support", title: "本人確認を済ませると、メッセージを送れます", url: "member-status" },
  {
    label: "Campaign",
    title: "春の応援キャンペーンを開催中です",
    body: "特典コードの画面で、次のコードを入力してください。\n\n```\nHARU\n```",
  },
  {
    kind: "Release",
    label: "Update",
    title: "趣味・興味タグを10個まで登録できるようになりました",
    body: "共通のタグがあると、会話のきっかけが見つかります。\n\nプロフィールの編集画面からお試しください。",
  },
];

const popUps: NewsContent[] = [
  { type: "ActionFlexible", kind: "FullImageModal", picture: { kind: "news", height: 1200 } },
  {
    type: "ActionFlexible",
    title: "プロフィールを充実させましょう",
    body: "項目をひとつ埋めるごとに、チケットを1枚プレゼントします。",
    picture: { kind: "news", height: 600 },
    primaryButtonText: "プロフィールを編集する",
    primaryButtonUrl: "my-profile-edit",
    closeButtonText: "閉じる",
  },
];

/** Pop-ups would cover every walk's first screen, so only one member has any. */
export function addFirstNews(world: World) {
  notices.forEach((notice, place) => {
    // The age follows from the place in the list: of five notices the first is 5 weeks old and the
    // last 1 week. One more at the end would make all earlier ones a week older. The ids 1, 2 and
    // 23 go along with the last two only.
    const weeksAgo = notices.length - place;
    const createdAt = world.clock.text(-weeksAgo * 7 * DAY);
    addNews(world, null, { ...notice, createdAt }, weeksAgo <= 2 ? [1, 2, 23] : []);
  });
  for (const popUp of popUps) addNews(world, world.members.get(23)!, popUp);
}
