// One member for each way that a profile can look. server/README.md lists them.
import type { DeepPartial } from "../members/layOver";
import type { Member, Photo } from "../members/member";
import { addMember, addPortrait } from "../members/newMember";
import { acceptApproach, addApproach } from "../meeting/relations";
import type { World } from "../world";

/**
 * Here each entry of `photos` holds only what is special about one portrait, so `{}` is an
 * ordinary one. Leaving the list out means one ordinary portrait, and an empty list means none.
 */
type Sample = Omit<DeepPartial<Member>, "photos"> & { photos?: Partial<Photo>[] };

/**
 * The whole profile of member 32, nickname included, which is why that sample does not go through
 * `named`.
 */
const everythingSet: DeepPartial<Member["profile"]> = {
  nickname: "そうすけ",
  communicationType: "Message",
  selfIntroduction:
    "はじめまして。都内の設計事務所で、住宅や小さな店舗をつくっています。\n\n" +
    "休みの日は、古い喫茶店や美術館を歩いてまわることが多いです。料理も好きで、最近は出汁に凝っています。\n\n" +
    "何でもない話をゆっくりできる方と出会えたらうれしいです。",
  recentVisitedTown: "金沢",
  recentDeliciousFood: "のどぐろの塩焼き",
  recentViewedMovie: "山の暮らしの記録映画",
  recentPurchasedItem: "鉄のフライパン",
  recentFavorite: "近所のパン屋さん",
  height: 178,
  bodyShape: "NearSlim",
  bloodType: "O",
  residencePrefecture: "Tokyo",
  residencePrefectureDetail: "目黒区",
  birthPrefecture: "Nigata",
  birthPrefectureDetail: "長岡市",
  sibling: "First",
  jobCategoryId: 59,
  jobDetail: "住宅設計",
  companyName: "青葉設計",
  income: "Lt1200",
  qualification: ["一級建築士", "宅地建物取引士"],
  graduation: "GraduateSchool",
  universityName: "東雲工科大学",
  mbti: "INFJ",
  housemate: "Alone",
  holiday: "Weekend",
  drinking: "Often",
  smoking: "NoSmoking",
  marriageHistory: "Unmarried",
  marriageView: "FewYears",
  childrenExist: "No",
  wantChild: "DiscussWithPartner",
  houseWork: "Positive",
  firstDatePaymentPreference: "MalePaysMore",
};

/**
 * Four copies with nothing between them, so the text only breaks where a layout breaks it.
 */
const long = (text: string) => text.repeat(4);

/**
 * The introduction tests two cases at once: a run of sentences without a line break, and below it
 * a single address without a space. Each copy in the address ends in a dot, so the word after it
 * completes one very long host name.
 */
const longTexts: DeepPartial<Member["profile"]> = {
  nickname: "とてもながいニックネームのさくらこです",
  communicationType: "Date",
  selfIntroduction: `${long("改行のない長い自己紹介が、どこまでも続いていきます。")}\nhttps://${long("long-address.")}example`,
  recentDeliciousFood: long("季節の野菜をたっぷり使ったカレー"),
  residencePrefecture: "Kanagawa",
  jobCategoryId: 89,
  jobDetail: "国際線ターミナルの旅客サービスと新人の育成",
  companyName: "株式会社あおぞらエアポートサービスホールディングス",
  universityName: "湘南みなと国際コミュニケーション大学 グローバル観光学部",
  qualification: ["総合旅行業務取扱管理者", "サービス接遇検定準1級", "全国通訳案内士"],
};

/**
 * A function and not a constant, because the tags and the ids of the recommendations come from the
 * world that is being filled.
 */
function samplesIn(world: World): Record<number, Sample> {
  // Keeps the order in which the names are given, not that of the world's tags. A name that
  // matches no tag drops out without an error, so a typing mistake only shows as a missing tag.
  const tags = (...names: string[]) =>
    names.flatMap((name) => world.hobbyTags.filter((tag) => tag.name === name)).map((hobbyTag) => ({ hobbyTag }));
  const recommendation = (ambassadorReferralThemeId: number, comment: string) => {
    return { id: world.nextId(), ambassadorReferralThemeId, nickname: "友人", comment, isVisible: true };
  };
  // The profile is put together last: spreading `more` alone would let its profile replace the
  // nickname. An entry in `more.profile` adds to the nickname, as the company does for member 45.
  const named = (nickname: string, more: Sample = {}): Sample => ({ ...more, profile: { nickname, ...more.profile } });
  const company = { companyName: "みなと商事" };
  const threePhotos = { photos: [{}, {}, {}] };

  // The keys become the member ids. Keys that are whole numbers are walked in ascending order, so
  // the members are added from 30 to 51 however the entries are arranged.
  return {
    30: named("ことね", {
      gender: "Woman",
      userHobbyTags: tags("コーヒー", "美術館", "温泉", "ヨガ"),
      featureFlags: { featureFlagHobbyTagCommonHighlight: true, featureFlagCelebrityBadgeVisibleSetting: true },
    }),
    31: named("ひより", { gender: "Woman", status: "Unidentified" }),
    32: {
      ...threePhotos,
      age: 33,
      fiveLevelRank: "Star4",
      jobCertificationStatus: "Passed",
      incomeConfirmationStatus: "Passed",
      profile: everythingSet,
      userHobbyTags: tags("コーヒー", "和食", "建築巡り", "美術館", "温泉", "ジャズ", "ロードバイク", "柴犬"),
      receivedAmbassadorReferralComments: [
        recommendation(1, "十年来の友人です。人の話を最後まで聞いてくれる、穏やかな人です。"),
        recommendation(999, "手料理がおいしいので、ぜひ一度ふるまってもらってください。"),
      ],
    },
    33: named("なお", {
      status: "Unidentified",
      photos: [],
      profile: { residencePrefecture: "None", graduation: "None", jobCategoryId: null, income: "None" },
    }),
    34: named("はると", threePhotos),
    35: named("いつき", { photos: [{ status: "Screening" }, {}, {}] }),
    36: named("かいと", { photos: [{}, { isMain: true }] }),
    37: named("りく", { photos: [] }),
    38: named("あおい", { userSetting: { profileImagePublicSetting: "Matched" } }),
    39: named("しおん", { userSetting: { profileImagePublicSetting: "Private" } }),
    40: named("たくみ", { fiveLevelRank: "Star5" }),
    41: named("ゆうま", { isNewUser: true }),
    42: { gender: "Woman", isNewUser: true, fiveLevelRank: "Star5", profile: longTexts },
    43: named("けいご", { jobCertificationStatus: "Passed", profile: { jobCategoryId: null } }),
    44: named("れん", { celebrityCertificationStatus: "Passed", userSetting: { isCelebrityBadgeVisible: false } }),
    45: named("ともや", { profile: { ...company, companyNamePublicSetting: "Public" } }),
    46: named("しんじ", { profile: { ...company, companyNamePublicSetting: "Matched" } }),
    47: named("まこと", { profile: { ...company, companyNamePublicSetting: "Private" } }),
    48: named("あきら", { userHobbyTags: tags("コーヒー", "ゴルフ", "美術館", "温泉") }),
    49: named("わたる"),
    50: named("さとし", { leavesWhenOpened: true }),
    51: named("みなと", {
      userSetting: { profileImagePublicSetting: "Matched" },
      profile: { ...company, companyNamePublicSetting: "Matched" },
    }),
  };
}

export function addProfileSamples(world: World) {
  // The default of one ordinary portrait applies only where `photos` is undefined. Members 33 and
  // 37 give an empty list and so stay without a picture.
  for (const [id, { photos = [{}], userSetting, ...given }] of Object.entries(samplesIn(world))) {
    // The member starts with no photos, since the sample's entries are only partial; addPortrait
    // turns each into a photo afterwards. The sample's own settings are spread last, so member 38
    // can restrict the pictures and still stays hidden from the pickups and the search.
    const member = addMember(world, {
      ...given,
      id: Number(id),
      photos: [],
      // They are odd on purpose, so nobody meets them by chance.
      userSetting: { isPickupHidden: true, isSearchAndRecommendHidden: true, ...userSetting },
    });
    for (const photo of photos) addPortrait(world, member, photo);
  }

  const member = (id: number) => world.members.get(id)!;
  // Member 30 has sent two likes that are still open: an "UltraLike" to 49 and one of the default
  // grade to 50.
  addApproach(world, member(30), member(49), "UltraLike");
  addApproach(world, member(30), member(50));
  // Matches member 51 with both women. That member shows pictures and company to matches only, so
  // 30 and 31 are on the inside of that rule while others are not.
  for (const id of [30, 31]) acceptApproach(world, addApproach(world, member(51), member(id)));
}
