/*
 * Draws the promotion box for the referral programme, or nothing, depending on a feature flag that
 * it queries itself. It takes no props, so a form can place it without knowing whether the
 * programme runs.
 */
import { useFeatureFlagsQuery } from "~/api/generated";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Image } from "~/ui/pictures/Image";
import { theme } from "~/ui/theme/colors";
import decoration from "../../../../assets/images/register/decoration.webp";

const { colors } = theme;

/**
 * Shared by two corners: the picture stands upright at the top left and turned by 180 degrees at
 * the bottom right. Both are positioned absolutely, so they take no room from the text.
 */
const ornament = { source: decoration, width: 64, height: 64, hideLoading: true };

/** Stays away until the server has said that the programme is running. */
export function ReferralPromotion() {
  const { data } = useFeatureFlagsQuery();
  // A query that is loading or has failed without data ends here too, just like a flag that is
  // off.
  if (!data?.featureFlags?.featureFlagAmbassadorCampaign) return null;

  return (
    <Layout px={24} py={32} gap={8} borderRadius={4} backgroundColor={colors.background.light}>
      <Image {...ornament} layoutProps={{ position: "absolute", top: 4, left: 4 }} />
      <Image
        {...ornament}
        layoutProps={{ position: "absolute", right: 4, bottom: 4, style: { transform: [{ rotate: "180deg" }] } }}
      />
      <Text bold align="center" color={colors.primaryHard}>
        特別推薦プログラム
      </Text>
      <Text align="center" fontSize={14} lineHeight={21}>
        {"今だけ！有料会員プラン購入で\n3,000円分のギフト券をプレゼント"}
      </Text>
    </Layout>
  );
}
