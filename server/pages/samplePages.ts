// Stand-ins for the web sites that the app opens: the service's own, the help centre, the stores, the identity check.
import { BadRequest, html } from "../http";
import { escaped } from "./start/markup";

/**
 * `sections` maps a heading to its text, and `links` maps a label to its address. Both are shown
 * in the order written. They go into the page as they are, so a sign such as "<" would act as
 * markup.
 */
type Page = { title: string; sections: Record<string, string>; links?: Record<string, string>; showsQuery?: boolean };

/**
 * Shared, so that the help page and the page on fees tell the same. Help spreads these sections
 * after its own, while the other page consists of them alone.
 */
const fees = {
  無料でできること: "入会審査、お相手の閲覧、ピックアップでのいいねは無料です。",
  プランの更新と停止:
    "有料プランは期間の終わりに自動で更新されます。停止は、購入したストアまたはウェブサイトで行えます。",
};

const store = (title: string): Page => ({
  title,
  sections: { ヴェルモリア: "ここにアプリのストアページが表示されます。" },
});

const account = (title: string): Page => ({
  title,
  sections: { ヴェルモリア: "ここに公式アカウントのページが表示されます。" },
});

/**
 * The keys are the names that samplePage is asked for. Links use them as well: help leads to
 * "/pages/safetycenter", so renaming that key would break its link.
 */
const pages: Record<string, Page> = {
  home: {
    title: "ヴェルモリア",
    sections: { 審査制のマッチングサービス: "入会審査を通過した会員どうしが、安心して出会える場所です。" },
  },
  "store-subscriptions": {
    title: "定期購入",
    sections: { ヴェルモリア: "ここにストアの定期購入の管理ページが表示されます。" },
  },
  terms: {
    title: "利用規約",
    sections: {
      "第1条 入会": "18歳以上の独身の方で、入会審査を通過した方がご利用いただけます。",
      "第2条 禁止事項": "なりすまし、虚偽の登録、勧誘、ほかの会員への迷惑行為を禁止します。",
      "第3条 退会": "会員は、いつでもアプリから退会できます。",
    },
  },
  privacy: {
    title: "プライバシーポリシー",
    sections: {
      お預かりする情報: "連絡先、プロフィール、写真、証明書類、アプリの利用状況をお預かりします。",
      利用の目的: "入会審査、本人確認、お相手のご紹介、サービスの改善のために利用します。",
      証明書類の扱い: "証明書類がほかの会員に公開されることはありません。",
    },
  },
  deal: {
    title: "特定商取引法に基づく表示",
    sections: {
      販売事業者: "ここに運営会社の名称、所在地、連絡先が入ります。",
      販売価格: "各プランとチケットの購入画面に、税込で表示します。",
      返品: "サービスの性質上、購入後の返品はお受けできません。",
    },
  },
  safetycenter: {
    title: "セーフティセンター",
    sections: {
      会う前に: "住所や勤務先は、信頼できるまで伝えないようにしましょう。お金を求めるお相手には応じないでください。",
      初めて会うとき: "人の多い場所を選び、行き先を身近な方に伝えておきましょう。",
      困ったとき: "お相手のプロフィールから、いつでもブロックや通報ができます。",
    },
  },
  story: {
    title: "ヴェルモリアストーリー",
    sections: {
      数よりも確かな出会いを: "一人ひとりと、ていねいに向き合える場所をつくりたい。その思いから始まりました。",
    },
  },
  help: {
    title: "ヘルプ",
    sections: {
      入会審査について: "顔がはっきり写ったメイン写真が必要です。結果は数日以内にお知らせします。",
      足あとについて: "あなたのプロフィールを見たお相手が表示されます。",
      ...fees,
    },
    links: { セーフティセンターを見る: "/pages/safetycenter", マイページを開く: "velmoria://mypage" },
  },
  fee: { title: "利用料について", sections: fees },
  "app-store": store("App Store"),
  "google-play": store("Google Play"),
  "store-cancel-help": {
    title: "定期購入の解約",
    sections: {
      解約の手順: "ここにストアのヘルプ記事が表示されます。解約しても、有効期限までは有料プランをご利用いただけます。",
    },
  },
  advertiser: { title: "提携サービスのご案内", sections: { 広告: "ここに広告主のページが表示されます。" } },
  zq: { title: "ZQ", sections: { もうひとつの出会いのかたち: "ここにZQの紹介ページが表示されます。" } },
  "sns-line": account("公式LINEアカウント"),
  "sns-instagram": account("公式Instagram"),
  "sns-x": account("公式X"),
  "sns-youtube": account("公式Youtubeチャンネル"),
  "line-add-friend": account("LINEで友だち追加"),
  "web-app": {
    title: "会員プランの管理",
    sections: {
      自動更新の停止:
        "ここにウェブ版の管理画面が表示されます。このサンプルでは、スタートページの運営者の欄から停止できます。",
    },
  },
  "event-form": {
    title: "デート参加フォーム",
    sections: { ご回答: "ここに外部のフォームが表示されます。アプリから渡された内容は次のとおりです。" },
    showsQuery: true,
  },
  "several-incomes-help": {
    title: "複数の収入がある場合",
    sections: { 書類の提出: "1枚に収まらないときは、「証明書を追加」から5枚まで提出できます。" },
  },
  verification: {
    title: "本人確認",
    sections: {
      身分証と顔の撮影: "ここに本人確認サービスの撮影画面が表示されます。このサンプルでは何も撮影しません。",
    },
    links: { 提出してアプリに戻る: "velmoria://member-status?from=quicktrust" },
  },
};

const css = `
  body { max-width: 600px; margin: 0 auto; padding: 24px 20px; background: #fff; color: #3E3A39; font: 15px/1.8 system-ui, sans-serif; }
  h1 { margin: 0 0 16px; font-size: 22px; }
  h2 { margin: 24px 0 4px; font-size: 16px; }
  p { margin: 0; }
  aside { padding: 10px 14px; border-radius: 8px; background: #FAF9F0; color: #666; font-size: 13px; }
  a { display: block; margin-top: 32px; padding: 14px; border-radius: 8px; background: #A37A52; color: #fff; font-weight: bold; text-align: center; text-decoration: none; }
`;

// In the browser the app shows a page in a frame, which cannot follow the app's own links.
const handLinksToTheApp = `
  addEventListener("click", (event) => {
    const link = event.target.closest("a")?.href;
    if (!link || /^https?:/.test(link) || parent === window) return;
    event.preventDefault();
    parent.postMessage({ link }, "*");
  });
`;

export function samplePage(name: string, query: URLSearchParams) {
  // Asks for an own property, because a name such as "constructor" would otherwise find something
  // inherited from Object and pass for a page.
  if (!Object.hasOwn(pages, name)) throw new BadRequest("There is no such page.", 404);
  const { title, sections, links = {}, showsQuery } = pages[name]!;
  // These pairs come from the address and not from this file, so both the name and the value are
  // escaped. A field given twice appears twice. Pages without showsQuery ignore their query.
  const given = showsQuery ? [...query].map((field) => field.map(escaped)) : [];
  // The page's own sections come first, then the query's fields in the same form. For example,
  // "?name=A%26B" adds the heading "name" with the text "A&#38;B", which the reader sees as "A&B".
  const body = [...Object.entries(sections), ...given].map(([heading, text]) => `<h2>${heading}</h2><p>${text}</p>`);
  // A link to another sample page resolves to an http address and opens as usual. One with the
  // app's own scheme is caught by the script when the page stands in a frame, and is passed to the
  // parent window.
  const buttons = Object.entries(links).map(([text, to]) => `<a href="${to}">${text}</a>`);

  return html(`<!doctype html>
<html lang="ja">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${title}</title>
<style>${css}</style>
<script>${handLinksToTheApp}</script>
<h1>${title}</h1>
<aside>このページは動作確認用のサンプルです。正式な内容ではありません。</aside>
${body.join("\n")}
${buttons.join("\n")}`);
}
