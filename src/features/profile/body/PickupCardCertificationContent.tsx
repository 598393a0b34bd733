/*
 * Draws a member's certifications as a wrapping row of chips, or a short text when nothing counts
 * as certified. One table drives the three ordinary proofs: each entry's flag is looked up in the
 * props, and the answer picks a certified chip or, where the caller asks for it, a dashed one. The
 * celebrity plate stands apart from the table, since it needs two flags and is a picture of fixed
 * size that other modules can draw as well.
 */
import { StyleSheet, View } from "react-native";
import { AppIcon } from "~/ui/icons/AppIcon";
import { IdentifyBadgeIcon, IncomeConfirmBadgeIcon, JobCertifyBadgeIcon } from "~/ui/icons/drawn/badges";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Image } from "~/ui/pictures/Image";
import { theme } from "~/ui/theme/colors";
import mediumPlate from "../../../../assets/images/celebrityCertification/celebrityCertificationBadgeMedium.webp";
import smallPlate from "../../../../assets/images/celebrityCertification/celebrityCertificationBadgeSmall.webp";
import { CertifiedChip } from "./CertifiedChip";
import type { ProfileDetailInfo } from "./profileContent";

const { colors } = theme;

/**
 * `as const` keeps each `flag` and `notYetIcon` a literal type, so lookups in the props and icon
 * names are checked by the compiler. The order here is the order on screen.
 */
const badges = [
  { flag: "isIdentified", label: "本人", Icon: IdentifyBadgeIcon, notYetIcon: "identifyNotYetBadge" },
  { flag: "isJobCertified", label: "職業", Icon: JobCertifyBadgeIcon, notYetIcon: "jobCertifyNotYetBadge" },
  { flag: "isIncomeConfirmed", label: "年収", Icon: IncomeConfirmBadgeIcon, notYetIcon: "incomeConfirmNotYetBadge" },
] as const;

/**
 * Longer names for screen readers: a dashed chip that shows 本人 is announced as 本人確認 未完了.
 */
const proofs = { isIdentified: "本人確認", isJobCertified: "職業証明", isIncomeConfirmed: "年収証明" };

type Badge = (typeof badges)[number];

/** The member's certifications. Their own profile also shows, dashed, those that are still to be had. */
export function PickupCardCertificationContent(certification: Partial<ProfileDetailInfo["certification"]>) {
  // Any field may be absent. A missing flag counts as not certified, and without
  // `showUnCertifiedBadge` no dashed chips are drawn.
  const { showUnCertifiedBadge, isCelebrityCertified, isCelebrityBadgeVisible, passedSomeoneIds } = certification;
  // Both must hold. A certificate whose plate is not visible does not keep the fallback text away
  // either.
  const showsCelebrity = isCelebrityCertified && isCelebrityBadgeVisible;
  const hasAny = badges.some(({ flag }) => certification[flag]) || showsCelebrity || !!passedSomeoneIds?.length;
  if (!hasAny) return <Text lineHeight={24}>まだありません</Text>;

  return (
    <Layout flexDirection="row" gap={8} style={{ flexWrap: "wrap" }}>
      {badges.map((badge) =>
        certification[badge.flag] ? (
          <Certified key={badge.flag} {...badge} />
        ) : (
          showUnCertifiedBadge && <NotYet key={badge.flag} {...badge} />
        ),
      )}
      {showsCelebrity && <CelebrityBadge size="medium" />}
    </Layout>
  );
}

function Certified({ label, Icon }: Badge) {
  return (
    <CertifiedChip style={styles.badge}>
      <Icon size={20} color={colors.icon.active} />
      <Text lineHeight={21}>{label}</Text>
    </CertifiedChip>
  );
}

function NotYet({ flag, label, notYetIcon }: Badge) {
  return (
    <View accessible role="img" aria-label={`${proofs[flag]} 未完了`} style={[styles.badge, styles.notYet]}>
      <AppIcon icon={notYetIcon} size={20} color={colors.text.disable} />
      <Text lineHeight={21} color={colors.text.disable}>
        {label}
      </Text>
    </View>
  );
}

/**
 * A size picks picture, measurements and corner radius together, and the whole entry is spread
 * into `Image`.
 */
const plates = {
  medium: { source: mediumPlate, width: 85, height: 28, style: { borderRadius: 4 } },
  small: { source: smallPlate, width: 52, height: 15, style: { borderRadius: 1.5 } },
};

export function CelebrityBadge({ size = "small" }: { size?: keyof typeof plates }) {
  return <Image {...plates[size]} accessibilityLabel="CelebrityCertification" hideLoading />;
}

const styles = StyleSheet.create({
  // The least size, not the size: the label grows with the phone's text size.
  badge: {
    minWidth: 71,
    minHeight: 28,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 3,
    paddingHorizontal: 7,
    borderRadius: 4,
  },
  notYet: { borderWidth: 1, borderStyle: "dashed", borderColor: colors.border.secondary },
});
