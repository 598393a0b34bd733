// The picture store: what the app asks for by name, through its `storedPicture`.
import type { Picture, Poster } from "../records";
import type { World } from "../world";

/**
 * Describes a picture by its size, mood and two texts instead of pointing at an image file. The
 * last two arguments are both plain strings, so the compiler won't notice if they are swapped: the
 * headline comes first, then the smaller line, which may be empty.
 */
const poster = (width: number, height: number, mood: Poster["mood"], headline: string, line: string): Picture => ({
  kind: "poster",
  width,
  height,
  mood,
  headline,
  line,
});

/**
 * Each key is the full name under which the picture is stored, extension included, and has to
 * match the name asked for letter by letter. The extension says nothing about the source: an
 * asset's path ends in .webp while its key ends in .jpg, and a poster has no file at all. Width
 * and height set the proportions, so 1050 by 132 is a flat banner and 900 by 1200 an upright page.
 * TypeScript rejects a key that is written twice in this literal.
 */
const fixedPictures: Record<string, Picture> = {
  // Joining
  "welcome-campaign.jpg": poster(1050, 132, "gold", "入会キャンペーン", "期間限定のご優待"),

  // Likes and appeals
  "appeal-sample.jpg": { kind: "asset", path: "images/appeal/appeal-sample.webp" },
  "appeal-info.jpg": { kind: "asset", path: "images/appeal/appeal-info.webp" },
  "appeal-banner.jpg": { kind: "asset", path: "images/appeal/appeal-banner.webp" },

  // Looking for people
  "super-like-background.jpg": poster(1170, 480, "rose", "スーパーいいね", "特別な気持ちを、いちばんに届ける"),

  // Certification
  "sample_document.jpg": { kind: "asset", path: "images/sample_document.webp" },

  // Plans and tickets
  "special-sale.jpg": poster(780, 129, "gold", "特別セール", "期間限定のご優待"),
  "paid-plan-benefit.jpg": poster(1050, 168, "cream", "はじめての有料プラン特典", "ご加入の月からチケットをプレゼント"),
  "second-welcome-sale.jpg": poster(1050, 180, "gold", "もう一度、ウェルカムセール", "有料プランが今だけの特別価格"),
  "high-income-high-match-sale.jpg": poster(
    1050,
    180,
    "ink",
    "選ばれた方への特別ご優待",
    "有料プランが今だけの特別価格",
  ),
  "extra-ticket-sale.jpg": poster(1050, 252, "gold", "チケット増量セール", "有料プランご加入の方だけの特典"),
  "second-welcome-ticket-sale.jpg": poster(1050, 252, "rose", "チケット特別セール", "あなただけの期間限定オファー"),
  "upgrade-platinum.jpg": poster(1170, 246, "ink", "プラチナプランへアップグレード", "すべての機能で、理想の出会いを"),
  "upgrade-platinum-bonus.jpg": poster(
    1170,
    585,
    "ink",
    "プラチナでチケット増量",
    "今ならボーナスチケットをプレゼント",
  ),
  "trial-gold.jpg": poster(1170, 878, "gold", "ゴールドプラン3日間無料", "クリスマス特別キャンペーン"),

  // News and campaigns
  "flash-referral-news.jpg": poster(900, 1201, "gold", "期間限定 推薦キャンペーン", "今だけ特典チケットを増量"),
  "welcome-referral-news.jpg": poster(900, 1200, "rose", "推薦キャンペーン", "ご入会記念の特典チケット"),
  "welcome-referral-ending-news.jpg": poster(900, 1200, "rose", "まもなく終了", "ご入会記念の推薦キャンペーン"),
  "top-referral-news.jpg": poster(900, 1200, "ink", "人気会員限定ボーナス", "ご友人の推薦で特典が増えます"),
  "flash-referral-header.jpg": poster(1170, 585, "gold", "期間限定 推薦キャンペーン", "今だけ特典チケットを増量"),
  "top-referral-bonus.jpg": poster(1170, 480, "ink", "人気会員限定ボーナス", "ご友人の推薦で特典が増えます"),
  "top-referral-bonus-note.jpg": poster(1170, 72, "gold", "トップヴェルモリアの方だけの特典です", ""),
  "welcome-referral-campaign.jpg": poster(1170, 281, "rose", "推薦キャンペーン", "ご入会記念の特典チケット"),
  "sticker-apply.jpg": poster(1050, 240, "gold", "ステッカーを申し込む", "無料でお届けします"),
  "sticker-apply-disabled.jpg": poster(1050, 240, "fog", "ステッカーを申し込む", "現在はお申し込みいただけません"),
  "sticker-photo.jpg": poster(1050, 480, "rose", "限定ステッカー", "花と星の描き下ろしデザイン"),
  "lottery-ticket.jpg": poster(930, 467, "pine", "抽選券を獲得！", "毎日のマッチングで1枚"),
  "lottery-first-round.jpg": { kind: "asset", path: "images/lottery/first-round.webp" },
  "lottery-second-round.jpg": { kind: "asset", path: "images/lottery/second-round.webp" },
  "lottery-rules.jpg": { kind: "asset", path: "images/lottery/rules.webp" },

  // The my page
  "referral-campaign-banner.jpg": poster(750, 252, "rose", "推薦キャンペーン", "ご入会記念の特典チケット"),
  "flash-referral-banner.jpg": poster(750, 252, "gold", "期間限定 推薦キャンペーン", "今だけ特典チケットを増量"),
  "top-referral-bonus-banner.jpg": poster(750, 252, "ink", "人気会員限定ボーナス", "ご友人の推薦で特典が増えます"),
  "congratulation-message.jpg": poster(936, 1170, "rose", "おめでとうございます", "お祝いメッセージが当たります"),
};

/**
 * Reads nothing from the world, so unlike the seeds that look up members it does not depend on its
 * place among the seeding steps.
 */
export function addFixedPictures(world: World) {
  // All entries go in with the form "medium", whatever their size. The wrapping object is new for
  // each world, but the picture inside is the one from the table above, so changing it in place
  // would change the table for worlds created later in the same process.
  for (const [name, picture] of Object.entries(fixedPictures)) world.pictures.set(name, { picture, form: "medium" });
}
