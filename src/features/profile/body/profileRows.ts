/*
 * Builds the rows of icon, label and text for the lower sections of a profile. Every section is
 * first written out in full, in screen order, with a not-set text where the member gave nothing; a
 * second pass then drops those rows. What is shown is thus decided in one place, by the finished
 * text, and a further attribute needs only its line in the table. Nothing is kept between calls.
 */
import type { Profile } from "~/api/records";
import { enumI18n, NOT_SET } from "~/member/labels/labels";
import type { IconName } from "~/ui/icons/iconNames";
import { getCompanyNameValue } from "../model/companyName";
import {
  checkNullOrUndefinedOrEmpty,
  checkScreeningForPrefecture,
  checkScreeningForQualification,
  isSetItem,
} from "../model/displayChecks";

/**
 * `value` is a string even when nothing is set: the not-set text stands in until the filter has
 * run. `label` doubles as the React key, so it must be unique within its section.
 */
export type ProfileRow = { icon: IconName; iconSize?: number; label: string; value: string; isCertified?: boolean };
type RowSection = { title: string; rows: ProfileRow[] };

/**
 * `isJobCertified` is already false where the mark is not wanted, so there a job without a text
 * loses its row like any other.
 */
type Particulars = { jobText: string; isJobCertified: boolean; isMatched: boolean };

/** Only what the member has given: rows that are not set are left out, and so are sections without rows. */
export function rowSectionsOf(profile: Partial<Profile>, particulars: Particulars): RowSection[] {
  // `isCertified` outranks the text, so a certified job without a category stays as 未設定. Sections
  // are filtered after their rows, since before that none of them is empty. For a profile with
  // just a height of 172, 基本情報 keeps one row of six and the other four sections go.
  return allSectionsOf(profile, particulars)
    .map(({ title, rows }) => ({ title, rows: rows.filter((row) => row.isCertified || isSetItem(row.value)) }))
    .filter(({ rows }) => rows.length > 0);
}

function allSectionsOf(profile: Partial<Profile>, { jobText, isJobCertified, isMatched }: Particulars): RowSection[] {
  // Turns a missing or blank text into the not-set one and passes others on unchanged.
  const text = checkNullOrUndefinedOrEmpty;
  // Prefecture and detail become one text: Kyoto with 左京区 gives 京都府 左京区. A detail without its
  // prefecture counts as not set.
  const residence = checkScreeningForPrefecture(profile.residencePrefecture, profile.residencePrefectureDetail);
  const birthplace = checkScreeningForPrefecture(profile.birthPrefecture, profile.birthPrefectureDetail);
  const firstDatePayment = enumI18n("FirstDatePaymentPreference", profile.firstDatePaymentPreference);

  // The order of sections and rows is the order on screen. A height of 0 counts as not given, like
  // null, because the test is for truth. The company's value depends on the match as well as on
  // the profile, and a hidden name still has a row, reading 非公開.
  return [
    {
      title: "近況",
      rows: [
        { label: "行った街", icon: "recentVisitedTown", value: text(profile.recentVisitedTown) },
        { label: "食事", icon: "recentDeliciousFood", value: text(profile.recentDeliciousFood) },
        { label: "映画/ドラマ", icon: "recentViewedMovie", value: text(profile.recentViewedMovie) },
        { label: "購入したもの", icon: "recentPurchasedItem", value: text(profile.recentPurchasedItem) },
        { label: "推し", icon: "recentFavorite", value: text(profile.recentFavorite) },
      ],
    },
    {
      title: "基本情報",
      rows: [
        { label: "身長", icon: "height", value: profile.height ? `${profile.height}cm` : NOT_SET },
        { label: "体型", icon: "weight", value: enumI18n("BodyShape", profile.bodyShape) },
        { label: "血液型", icon: "blood", value: enumI18n("BloodType", profile.bloodType) },
        { label: "居住地", icon: "residencePrefecture", iconSize: 16, value: residence },
        { label: "出身地", icon: "birthPrefecture", value: birthplace },
        { label: "兄弟・姉妹", icon: "sibling", value: enumI18n("Sibling", profile.sibling) },
      ],
    },
    {
      title: "仕事・学歴",
      rows: [
        { label: "職業", icon: "company", value: text(jobText), isCertified: isJobCertified },
        { label: "会社名", icon: "company", value: getCompanyNameValue({ ...profile, isMatched }) },
        { label: "年収", icon: "income", value: enumI18n("Income", profile.income) },
        { label: "資格", icon: "qualification", value: checkScreeningForQualification(profile.qualification) },
        { label: "最終学歴", icon: "graduation", value: enumI18n("Graduation", profile.graduation) },
        { label: "学校名", icon: "school", value: text(profile.universityName) },
      ],
    },
    {
      title: "ライフスタイル",
      rows: [
        { label: "16タイプ", icon: "mbti", value: enumI18n("Mbti", profile.mbti) },
        { label: "同居人", icon: "housemate", value: enumI18n("Housemate", profile.housemate) },
        { label: "休日", icon: "holiday", value: enumI18n("Holiday", profile.holiday) },
        { label: "お酒", icon: "drinking", value: enumI18n("Drinking", profile.drinking) },
        { label: "タバコ", icon: "smoking", value: enumI18n("Smoking", profile.smoking) },
      ],
    },
    {
      title: "恋愛・結婚",
      rows: [
        { label: "結婚歴", icon: "marriageHistory", value: enumI18n("MarriageHistory", profile.marriageHistory) },
        { label: "結婚への意思", icon: "marriageView", value: enumI18n("MarriageView", profile.marriageView) },
        { label: "子どもの有無", icon: "childrenExist", value: enumI18n("ChildrenExist", profile.childrenExist) },
        { label: "子どもの希望", icon: "wantChild", value: enumI18n("WantChild", profile.wantChild) },
        { label: "家事・育児", icon: "houseWork", value: enumI18n("HouseWork", profile.houseWork) },
        { label: "初回デート費用", icon: "wallet", iconSize: 16, value: firstDatePayment },
      ],
    },
  ];
}
