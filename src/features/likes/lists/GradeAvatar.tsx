/*
 * Draws a member's photo with a small badge over its lower right corner. The badge's icon and its
 * spoken label come from the same entry of `gradeLooks`, so they cannot disagree.
 */
import { StyleSheet } from "react-native";
import type { AnyUser } from "~/api/records";
import { getMainProfileImageForDisplay } from "~/features/profile/photos/photoChoice";
import { ProfileIcon } from "~/features/profile/photos/ProfileIcon";
import type { HigherGrade } from "~/features/send-like/model/approachTypes";
import { gradeLooks } from "~/features/send-like/model/gradeLooks";
import { AppIcon } from "~/ui/icons/AppIcon";
import { Layout } from "~/ui/layout/Layout";
import { theme } from "~/ui/theme/colors";

/** A member's round photo, with the badge of a higher like. */
export function GradeAvatar({ user, grade }: { user: AnyUser; grade: HigherGrade }) {
  const { icon, label } = gradeLooks[grade];
  // The badge takes the role of an image with the grade's label, since the icon alone would tell a
  // screen reader nothing about the grade.
  return (
    <Layout>
      <ProfileIcon
        size={64}
        profileImage={getMainProfileImageForDisplay(user.resizedProfileImages)}
        isPrivate={user.isProfileImagePrivate}
      />
      <Layout role="img" aria-label={label} style={styles.badge}>
        <AppIcon icon={icon} size={12} />
      </Layout>
    </Layout>
  );
}

/**
 * The radius of 8 is half the side of 16, which makes the badge a circle. Its background keeps the
 * photo from showing through around the icon of 12.
 */
const styles = StyleSheet.create({
  badge: {
    position: "absolute",
    right: 0,
    bottom: 0,
    width: 16,
    height: 16,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 8,
    borderWidth: 0.5,
    borderColor: theme.colors.border.secondary,
    backgroundColor: theme.colors.background.base,
  },
});
