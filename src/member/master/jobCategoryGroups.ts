export type JobCategoryGroup = { name: string; jobCategoryIds: readonly number[] };

/** The sections of the job picker, by the server's ids. A category that stands in none is shown in the last. */
export const JOB_CATEGORY_GROUPS: readonly JobCategoryGroup[] = [
  { name: "経営者・役員", jobCategoryIds: [1, 2] },
  { name: "企業規模", jobCategoryIds: [6, 52] },
  { name: "外資", jobCategoryIds: [8, 9, 10, 51] },
  { name: "商社・金融・コンサル", jobCategoryIds: [49, 54, 14, 53] },
  { name: "IT・テクノロジー", jobCategoryIds: [28, 27] },
  { name: "マーケティング・セールス", jobCategoryIds: [77, 78, 25, 58, 79] },
  { name: "一般職・コーポレート", jobCategoryIds: [80, 81, 34, 33, 82] },
  { name: "士業・法律・会計", jobCategoryIds: [15, 16, 50, 17, 18, 72, 74, 73, 19] },
  { name: "医療", jobCategoryIds: [4, 20, 75, 38, 39, 40, 83, 84, 85, 86] },
  { name: "公務員・自衛隊", jobCategoryIds: [11, 12, 13] },
  { name: "製薬・研究", jobCategoryIds: [71, 55, 87] },
  { name: "クリエイティブ", jobCategoryIds: [66, 26, 65, 64] },
  { name: "エンタメ・芸能", jobCategoryIds: [60, 61, 62, 63, 88, 31, 76, 24, 23] },
  { name: "不動産・建築", jobCategoryIds: [56, 57, 59] },
  { name: "教育", jobCategoryIds: [30, 43, 67] },
  { name: "航空・旅行・ホスピタリティ", jobCategoryIds: [21, 22, 89, 44, 69, 90] },
  { name: "美容・ファッション・フィットネス", jobCategoryIds: [37, 91, 35, 36] },
  { name: "飲食・サービス", jobCategoryIds: [42, 68, 92, 93] },
  { name: "福祉・介護", jobCategoryIds: [41] },
  { name: "一次産業", jobCategoryIds: [70] },
  { name: "学生", jobCategoryIds: [47] },
  { name: "その他", jobCategoryIds: [48] },
];
