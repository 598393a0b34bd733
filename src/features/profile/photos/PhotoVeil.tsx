import type { ReactNode } from "react";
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
  const { photo, isHidden, showStatusText, showPrivateIcon = true, showPrivateText = true } = props;
  const hasPassed = photo.status === "Passed";
  return (
    <>
      {isHidden && (
        <Tint>
          {hasPassed && showPrivateIcon && (
            <EyeCloseIcon size={props.privateIconSize ?? 48} color={theme.colors.white} />
          )}
          {hasPassed && showPrivateText && <PrivacyTexts {...props} />}
        </Tint>
      )}
      {!hasPassed && showStatusText && (
        <Tint>
          <TextOverPhoto fontSize={18}>
            {photo.status === "Screening" ? "審査中" : "画像が否認されました"}
          </TextOverPhoto>
        </Tint>
      )}
    </>
  );
}

function PrivacyTexts({ photo, isMyProfile = false, isMatchedUser = false }: Props) {
  const { isIdentified } = useCurrentUser();
  const { message, subMessage } = veilTexts({
    publicSetting: photo.publicSetting,
    isMyProfile,
    isMatchedUser,
    isViewerIdentified: isIdentified,
  });
  return (
    <>
      {!!message && (
        <TextOverPhoto fontSize={14} lineHeight={21} letterSpacing={0.64}>
          {message}
        </TextOverPhoto>
      )}
      {!!subMessage && (
        <TextOverPhoto fontSize={12} lineHeight={18} letterSpacing={0.32}>
          {subMessage}
        </TextOverPhoto>
      )}
    </>
  );
}

function Tint({ children }: { children: ReactNode }) {
  return <View style={styles.tint}>{children}</View>;
}

function TextOverPhoto(props: TextProps) {
  return <Text bold align="center" color={theme.colors.white} style={styles.legible} {...props} />;
}

const styles = StyleSheet.create({
  tint: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    padding: 10,
    backgroundColor: "rgba(62, 58, 57, 0.1)",
    // On the phone a press counts its position from the view that it hit, which must be the whole photo.
    pointerEvents: "none",
  },
  // White on a light photo could not be read.
  legible: {
    textShadowColor: theme.colors.background.overlay,
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 4,
  },
});
