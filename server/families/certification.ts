import type { Family } from "./family";

export const certification: Family = {
  forMembers: {
    latestIdentificationImage: (_, { me }) => me.latestIdentificationImage,
    latestIncomeConfirmationImage: (_, { me }) => me.latestIncomeConfirmationImage,
    latestJobCertificationImage: (_, { me }) => me.latestJobCertificationImage,
    userInfoForIdentify: (_, { me }) => ({ birthday: me.birthday, ...me.realName }),
  },
};
