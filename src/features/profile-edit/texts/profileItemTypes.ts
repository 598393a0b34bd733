// The free texts of a profile that the operator screens before other members see them.
import type { ProfileItemWithScreeningType } from "~/api/generated";
import type { CurrentUser, CurrentUserProfile, ProfileItemWithScreening } from "~/api/records";

type Item = Pick<ProfileItemWithScreening, "values"> | null | undefined;

const itemTypes = {
  ResidencePrefectureDetail: { label: "居住地(詳細)", field: "residencePrefectureDetailForMe" },
  BirthPrefectureDetail: { label: "出身地(詳細)", field: "birthPrefectureDetailForMe" },
  JobDetail: { label: "職業詳細", field: "jobDetailForMe" },
  CompanyName: { label: "会社名", field: "companyNameForMe" },
  Qualification: { label: "資格", field: "qualificationForMe" },
  FavoriteFood: { label: "好きなごはん", field: "favoriteFoodForMe" },
  FavoriteAlcohol: { label: "好きなお酒", field: "favoriteAlcoholForMe" },
  FavoriteLuxuryItem: { label: "好きな嗜好品", field: "favoriteLuxuryItemForMe" },
  Hobby: { label: "趣味", field: "hobbyForMe" },
  GoodStore: { label: "素敵だったお店", field: "goodStoreForMe" },
  GoodCountry: { label: "行ってよかった国", field: "goodCountryForMe" },
  FavoriteBrand: { label: "好きなブランド", field: "favoriteBrandForMe" },
  OwnedVehicle: { label: "保有している乗り物", field: "ownedVehicleForMe" },
  CollectedWork: { label: "コレクションしている作品", field: "collectedWorkForMe" },
} as const satisfies Record<ProfileItemWithScreeningType, { label: string; field: keyof CurrentUserProfile }>;

/** Of each text of an item. */
export const SCREENED_TEXT_MAX_LENGTH = 20;

export const getProfileItemWithScreeningTypeLabel = (type: ProfileItemWithScreeningType) => itemTypes[type].label;

/** The item as its owner sees it, whether it has passed or not. */
export const ownItemOf = ({ profile }: CurrentUser, type: ProfileItemWithScreeningType) =>
  profile[itemTypes[type].field];

export const getProfileItemWithScreeningFirstValue = (item: Item) => item?.values[0] ?? "";

/** The member's own item once the server has taken `texts`: an emptied one is gone, a new one waits for the operator. */
export function withSubmittedItem(
  profile: CurrentUserProfile,
  type: ProfileItemWithScreeningType,
  texts: string[],
): Partial<CurrentUserProfile> {
  const { field } = itemTypes[type];
  const held = profile[field];
  const values = texts.filter((text) => text.trim() !== "");
  if (values.join("\n") === (held?.values ?? []).join("\n")) return {};
  if (values.length === 0) return { [field]: null };
  // The next reading brings a new item's id. Until then it needs one of its own.
  const id = held?.id ?? -Date.now();
  return { [field]: { __typename: "ProfileItemWithScreening", id, type, status: "Screening", values } };
}
