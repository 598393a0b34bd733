/*
 * Turns one table of space-separated names into the hobby categories and their tags. Ids on both
 * levels are positions counted from 1, so a change in the middle of the table renumbers what
 * follows.
 */
import type { HobbyTag } from "~/api/records";

// The app picks a category's icon by its id, which is its place here.
const tagsByCategory = {
  グルメ:
    "カフェ巡り 寿司 焼肉 ワイン 日本酒 パン屋巡り ラーメン スパイスカレー クラフトビール お菓子作り 和食 コーヒー",
  ライフスタイル: "サウナ 朝活 散歩 インテリア 観葉植物 自炊 ヨガ 銭湯",
  レジャー: "キャンプ 温泉 登山 釣り 水族館 テーマパーク ボードゲーム 花火大会",
  旅行: "京都 沖縄 北海道 ひとり旅 台湾 ハワイ イタリア 離島巡り",
  スポーツ: "ゴルフ ランニング 筋トレ テニス サッカー観戦 野球観戦 スノーボード ピラティス",
  音楽: "ジャズ クラシック 邦ロック 音楽フェス ピアノ カラオケ ショパン",
  "映画・ドラマ": "映画館 韓国ドラマ 海外ドラマ アニメ ドキュメンタリー ミュージカル映画",
  "本・マンガ": "ミステリー 歴史小説 エッセイ 少年マンガ 古本屋 夏目漱石 宮沢賢治",
  アート: "美術館 写真 陶芸 建築巡り 現代アート 書道",
  ファッション: "スニーカー 古着 ヴィンテージ 腕時計 着物 香水",
  乗り物: "ドライブ オープンカー バイク 鉄道の旅 ロードバイク",
  "芸能・著名人": "お笑い 落語 歌舞伎 舞台鑑賞 チャップリン",
  動物: "ねこ ねこカフェ いぬ 柴犬 うさぎ 動物園",
  その他: "語学 投資 ボランティア 謎解き 星空観察 お昼ね",
};

export const hobbyTagCategories = Object.keys(tagsByCategory).map((name, place) => ({
  id: place + 1,
  name,
  order: place + 1,
}));

/**
 * Tag ids run on across the categories: the first has 12 tags, so サウナ gets id 13 with category 2.
 * A name cannot contain a space, since that is where the text is split.
 */
export const publishedHobbyTags = (): HobbyTag[] =>
  Object.values(tagsByCategory)
    .flatMap((names, place) => names.split(" ").map((name) => ({ name, hobbyTagCategoryId: place + 1 })))
    .map((tag, place) => ({ ...tag, id: place + 1, status: "Passed" }));
