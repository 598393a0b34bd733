import { StyleSheet, View } from "react-native";
import type { ResizedProfileImage } from "~/api/records";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { EyeCloseIcon } from "~/ui/icons/plain";
import { Text, type TextProps } from "~/ui/layout/Text";
import { theme } from "~/ui/theme/colors";
import { veilTexts } from "./veilTexts";

export type VeilOptions = {
  isMyProfile?: boolean;
  isMatchedUser?: boolean;
  /** Says so over a photo that has not passed screening. */
  showStatusText?: boolean;
  showPrivateIcon?: boolean;
  showPrivateText?: boolean;
  privateIconSize?: number;
};

type Props = VeilOptions & { photo: ResizedProfileImage; isHidden: boolean };

/** Only explains. What hides a face is the blurred picture that the server puts behind the address. */
export function PhotoVeil(props: Props) {
  const { photo, isHidden, showStatusText } = props;
  const hasPassed = photo.status === "Passed";
  return (
    <>
      {isHidden && <View style={styles.tint}>{hasPassed && <PrivacyNotice {...props} />}</View>}
      {!hasPassed && showStatusText && (
        <View style={styles.tint}>
          <View style={[styles.plate, { padding: 10 }]}>
            <WhiteText fontSize={18}>{photo.status === "Screening" ? "審査中" : "画像が否認されました"}</WhiteText>
          </View>
        </View>
      )}
    </>
  );
}

function PrivacyNotice(props: Props) {
  const { photo, isMyProfile = false, isMatchedUser = false } = props;
  const { showPrivateIcon = true, showPrivateText = true, privateIconSize = 48 } = props;
  const { isIdentified } = useCurrentUser();
  const { message, subMessage } = veilTexts({
    publicSetting: photo.publicSetting,
    isMyProfile,
    isMatchedUser,
    isViewerIdentified: isIdentified,
  });

  const eye = showPrivateIcon && <EyeCloseIcon size={privateIconSize} color={theme.colors.white} />;
  if (!showPrivateText || !message) return eye;
  return (
    <View style={[styles.plate, { padding: 16, gap: 8 }]}>
      {eye}
      <WhiteText fontSize={14} lineHeight={21} letterSpacing={0.64}>
        {message}
      </WhiteText>
      {!!subMessage && (
        <WhiteText fontSize={12} lineHeight={18} letterSpacing={0.32}>
          {subMessage}
        </WhiteText>
      )}
    </View>
  );
}

function WhiteText(props: TextProps) {
  return <Text bold align="center" color={theme.colors.white} {...props} />;
}

const styles = StyleSheet.create({
  tint: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "rgba(62, 58, 57, 0.1)",
    // On the phone a press counts its position from the view that it hit, which must be the whole photo.
    pointerEvents: "none",
  },
  // The tint alone is too faint: white on a light photo could not be read.
  plate: { maxWidth: "100%", alignItems: "center", borderRadius: 12, backgroundColor: "rgba(62, 58, 57, 0.65)" },
});
