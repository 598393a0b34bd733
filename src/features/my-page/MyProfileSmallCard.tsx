/*
 * Shows the member's own picture with its completion ring beside the nickname, age and place, and
 * a button that leads to the detail page. The ring and the button share one press handler, so both
 * open the same screen. The card also renders while `user` is still undefined, with an empty name,
 * a rate of 0 and no navigation on press.
 */
import { useNavigation } from "@react-navigation/native";
import type { CurrentUser } from "~/api/records";
import { AgeAndPlace } from "~/features/profile/body/AgeAndPlace";
import { TopVelmoriaBadge } from "~/features/profile/body/TopVelmoriaBadge";
import { getMainProfileImageForDisplay } from "~/features/profile/photos/photoChoice";
import { InfoIcon } from "~/ui/icons/plain";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Button } from "~/ui/press/Button";
import { theme } from "~/ui/theme/colors";
import { ProfileIconWithProfileInputRate } from "./ProfileIconWithProfileInputRate";

export function MyProfileSmallCard({ user }: { user: CurrentUser | undefined }) {
  const navigation = useNavigation();
  // Empty rather than undefined until there is a user, because its length is read below to choose
  // the font size.
  const nickname = user?.profile.nickname ?? "";

  function openProfile() {
    // Without a user both press targets stay on the screen but do nothing.
    if (user) navigation.navigate("MyProfileDetail", {});
  }

  // A nickname of 7 characters is set at 18 and one of 8 at 14. The text may also shrink and is
  // held to one line, so a longer name is cut instead of pushing the badge out of the row.
  return (
    <Layout flexDirection="row" alignItems="center" gap={20}>
      <ProfileIconWithProfileInputRate
        profileIconProps={{
          profileImage: getMainProfileImageForDisplay(user?.resizedProfileImages, true),
          isPrivate: !!user?.isProfileImagePrivate,
        }}
        profileInputRate={user?.profileInputRate ?? 0}
        onPress={openProfile}
      />
      <Layout flex={1} gap={4} alignItems="flex-start">
        <Layout w="100%" flexDirection="row" alignItems="center" gap={4}>
          <TopVelmoriaBadge isTopVelmoria={user?.isTopVelmoria} badgeType="small" />
          <Text bold fontSize={nickname.length >= 8 ? 14 : 18} numberOfLines={1} style={{ flexShrink: 1 }}>
            {nickname}
          </Text>
        </Layout>
        <AgeAndPlace user={user} />
        <Button
          width="auto"
          padding="4px 14px"
          borderRadius={16}
          borderWidth={1}
          borderColor={theme.colors.border.primary}
          hitSlop={6}
          onPress={openProfile}
          style={{ height: "auto", minHeight: 32, maxWidth: "100%", marginTop: 4 }}
        >
          <Layout flexDirection="row" alignItems="center" gap={4}>
            <InfoIcon size={14} />
            <Text fontSize={12} style={[brokenByPhrase, { flexShrink: 1, includeFontPadding: false }]}>
              プロフィールを確認・編集
            </Text>
          </Layout>
        </Button>
      </Layout>
    </Layout>
  );
}
