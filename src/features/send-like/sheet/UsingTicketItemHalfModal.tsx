/*
 * Lays out a ticket sheet: a strip across the top, the member's round photo half above the sheet's
 * edge, then title, description and buttons. It holds no state and closes nothing; the buttons
 * passed as `children` do the work. The photo needs a sheet that lets content stick out, which
 * `openTicketSheet` asks for with `overhangs`.
 */
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import type { ResizedProfileImage } from "~/api/records";
import { SecureView } from "~/features/profile/capture/SecureView";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { SheetTitle } from "~/ui/overlays/sheet/SheetTitle";
import { Image, type PictureSource } from "~/ui/pictures/Image";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import defaultAvatar from "../../../../assets/default-avatar.webp";

type Props = {
  /**
   * A missing image, or one with an empty medium URL, falls back to the default avatar.
   */
  profileImage?: ResizedProfileImage | null;
  backgroundImage: PictureSource;
  /**
   * Sits as a badge on the lower right of the photo; without it no badge is drawn, and
   * `iconBackgroundColor` has no effect.
   */
  icon?: ReactNode;
  iconBackgroundColor?: string;
  title: string;
  description: string;
  /** The buttons. */
  children: ReactNode;
};

/** The frame of every sheet that spends tickets on one member. Open it with `openTicketSheet`. */
export function UsingTicketItemHalfModal(props: Props) {
  const { profileImage, backgroundImage, icon, iconBackgroundColor, title, description, children } = props;
  return (
    <Layout>
      <Image source={backgroundImage} width="100%" height={60} hideLoading style={styles.strip} />
      <Layout position="absolute" top={-50} left={0} right={0} alignItems="center">
        <Layout>
          <SecureView style={styles.photo}>
            <Image
              source={profileImage?.imageUrlMedium || defaultAvatar}
              width={92}
              height={92}
              hideLoading
              style={{ borderRadius: 46, backgroundColor: theme.colors.lightGray }}
            />
          </SecureView>
          {icon && (
            <Layout backgroundColor={iconBackgroundColor} style={styles.badge}>
              {icon}
            </Layout>
          )}
        </Layout>
      </Layout>
      <Layout px={SCREEN_PADDING_PX} pt={16} pb={32} gap={24}>
        <Layout gap={12}>
          <SheetTitle fontSize={18} lineHeight={27}>
            {title}
          </SheetTitle>
          <Text fontSize={14} lineHeight={21} align="center">
            {description}
          </Text>
        </Layout>
        <Layout gap={8}>{children}</Layout>
      </Layout>
    </Layout>
  );
}

/**
 * The sizes depend on each other. The photo is 92 wide with 4 of padding on each side, which makes
 * 100, so a radius of 50 gives a circle with a white rim, and `top={-50}` lifts exactly half of it
 * above the strip. Change one and the others must follow.
 */
const styles = StyleSheet.create({
  strip: { borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  photo: { padding: 4, borderRadius: 50, backgroundColor: theme.colors.white },
  badge: {
    position: "absolute",
    right: 2,
    bottom: 2,
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: "center",
    justifyContent: "center",
  },
});
