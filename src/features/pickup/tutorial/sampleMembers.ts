// The made-up member whom the deck shows until the tutorial is done.
import { getProfileImageFromImageSource } from "~/features/profile/photos/photoChoice";
import manPhoto from "../../../../assets/images/pickupTutorial/pickup_image_man.webp";
import womanPhoto from "../../../../assets/images/pickupTutorial/pickup_image_woman.webp";
import type { PickupCard } from "../day/model/day";

/**
 * Holds only what differs between the two samples; getFixedUser adds the rest. The keys double as
 * the gender of the finished card. The const assertion keeps values such as "Free" and "Slim" as
 * literal types, where plain strings would be too wide for a card type built on unions.
 */
const samples = {
  Woman: {
    memberStatus: "Free",
    age: 24,
    photo: womanPhoto,
    profile: { nickname: "あおい", income: "Lt1000", jobCategoryId: 23, bodyShape: "Slim" },
    tags: [
      { hobbyTagCategoryId: 3, name: "海外旅行" },
      { hobbyTagCategoryId: 4, name: "マルタ島" },
      { hobbyTagCategoryId: 5, name: "マラソン" },
    ],
  },
  Man: {
    memberStatus: "Platinum",
    age: 28,
    photo: manPhoto,
    profile: { nickname: "はやと", income: "Lt4000", jobCategoryId: 1, bodyShape: "Normal" },
    tags: [
      { hobbyTagCategoryId: 1, name: "ハムサンド" },
      { hobbyTagCategoryId: 11, name: "ドライブ" },
      { hobbyTagCategoryId: 3, name: "海外旅行" },
    ],
  },
} as const;

/** A man is shown the woman, a woman the man. */
export function getFixedUser(isCurrentUserMan: boolean): PickupCard {
  // One value picks the sample and also becomes the card's gender, so the two cannot disagree:
  // true gives "Woman", the entry aged 24.
  const gender = isCurrentUserMan ? "Woman" : "Man";
  // The photo, profile and tags are taken out because they are reshaped below. What remains in
  // person, the status and the age, goes onto the card unchanged.
  const { photo, profile, tags, ...person } = samples[gender];
  // Each call builds a new object, so a caller may spread and override it, as the daily cards page
  // does. The id is 1 for both samples. The tags are numbered by their place, so three tags get
  // the ids 1, 2 and 3, and the photo becomes a list of one.
  return {
    ...person,
    id: 1,
    gender,
    status: "Passed",
    fiveLevelRank: "Star3",
    isTopVelmoria: true,
    isNewUser: false,
    isProfileImagePrivate: false,
    resizedProfileImages: [getProfileImageFromImageSource(photo)],
    profile: {
      ...profile,
      residencePrefecture: "Tokyo",
      birthPrefecture: "Tokyo",
      graduation: "University",
      bloodType: "A",
      companyNamePublicSetting: "Public",
      qualification: [],
      favoriteFood: [],
      favoriteAlcohol: [],
      favoriteLuxuryItem: [],
      hobby: [],
      goodStore: [],
      goodCountry: [],
      favoriteBrand: [],
      ownedVehicle: [],
      collectedWork: [],
      profileTraits: [],
    },
    userHobbyTags: tags.map((tag, place) => ({ hobbyTag: { ...tag, id: place + 1, status: "Passed" } })),

    identificationStatus: "Passed",
    incomeConfirmationStatus: "Passed",
    jobCertificationStatus: "Passed",
    isTrustMode: true,
    isAllCertified: true,
    celebrityCertifications: [],
    passedSomeoneIds: [1],
    receivedAmbassadorReferralComments: [],
    visibleReceivedAmbassadorReferralComments: [],

    isTrustModePick: false,
    isPreloadContinuousPickup: false,
  };
}
