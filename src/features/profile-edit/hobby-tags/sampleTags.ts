import type { Gender } from "~/api/generated";

const forMen = {
  1: "ハムサンド",
  2: "ドライブ",
  3: "海外旅行",
  4: "マルタ島",
  5: "マラソン",
  6: "ショパン",
  8: "夏目漱石",
  10: "スニーカー",
  11: "オープンカー",
  13: "ねこ",
};

const forWomen = {
  1: "メロン",
  2: "美容",
  3: "海外旅行",
  4: "スペイン",
  5: "ピラティス",
  6: "マリア・カラス",
  8: "宮沢賢治",
  10: "ヴィンテージ",
  12: "チャップリン",
  13: "トイプードル",
};

/** One for each of ten categories. They only show how concrete a tag should be. */
export const sampleTagsFor = (gender: Gender) =>
  Object.entries(gender === "Man" ? forMen : forWomen).map(([id, name]) => ({ hobbyTagCategoryId: Number(id), name }));
