/*
 * Explains the certification badges in a bottom sheet and, where it fits, leads the viewer on to
 * getting certified. The hook gathers what is known of the viewer and of a running call, and
 * returns the function that opens the sheet; the help button is a ready-made way to call it. The
 * sheet's content only draws what it is given, so the decision to offer certification and the way
 * to the next screen both stay in the hook.
 */
import { useNavigation } from "@react-navigation/native";
import { createContext, Fragment, useContext } from "react";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { IdentifyBadgeIcon, IncomeConfirmBadgeIcon, JobCertifyBadgeIcon } from "~/ui/icons/drawn/badges";
import { CelebrityIcon, QuestionIcon } from "~/ui/icons/plain";
import { Divider } from "~/ui/layout/Divider";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { useBottomSheet } from "~/ui/overlays/sheet/bottomSheetHost";
import { SheetScrollView } from "~/ui/overlays/sheet/SheetScrollView";
import { SheetTitle } from "~/ui/overlays/sheet/SheetTitle";
import { Button } from "~/ui/press/Button";
import { CloseButton } from "~/ui/press/CloseButton";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";
import { viewportHeight } from "~/ui/theme/sizes";

const { colors } = theme;

/** A call would go on under any other screen, with the microphone on. */
export const IsInCallContext = createContext(false);

/**
 * The icon is 20 wide and the slop adds 10 on each side, so about 40 can be touched.
 */
export function CertificationHelpButton() {
  const { openCertificationDescriptionBottomSheet } = useOpenCertificationDescriptionBottomSheet();
  return (
    <Touchable aria-label="認証について" hitSlop={10} onPress={openCertificationDescriptionBottomSheet}>
      <QuestionIcon size={20} color={colors.text.secondary} />
    </Touchable>
  );
}

export function useOpenCertificationDescriptionBottomSheet() {
  const navigation = useNavigation();
  const { openBottomSheet, closeBottomSheet } = useBottomSheet();
  const { isMan, isIdentified, isJobCertified, isIncomeConfirmed } = useCurrentUser();
  // A man needs all three certifications, anyone else only the identification. A man who is
  // identified and has his job but not his income certified gives false || (true && !(true &&
  // false)), which is true.
  const hasAnyUncertifiedItem = !isIdentified || (isMan && !(isJobCertified && isIncomeConfirmed));
  // Read where the hook is used and passed on as a prop, so the content does not depend on where
  // the sheet is rendered.
  const isInCall = useContext(IsInCallContext);

  const openCertificationDescriptionBottomSheet = () =>
    openBottomSheet({
      snapPoints: [0.8 * viewportHeight],
      // These props are fixed by the render in which the sheet was opened. The move to
      // MemberStatus waits in `onClosed`, so the sheet is gone before the screen changes, while
      // the close button closes without going anywhere.
      renderContent: () => (
        <CertificationDescriptionBottomSheetContent
          offersCertification={hasAnyUncertifiedItem && !isInCall}
          toMemberStatus={() => closeBottomSheet({ onClosed: () => navigation.navigate("MemberStatus") })}
          onPressClose={() => closeBottomSheet()}
        />
      ),
    });
  return { openCertificationDescriptionBottomSheet };
}

/**
 * Shown in this order. The titles also serve as React keys, so no two may be the same.
 */
const entries = [
  {
    title: "著名人認証",
    icon: <CelebrityIcon size={18} color={colors.icon.active} />,
    description: "著名人認証が完了しているお相手に表示されます",
  },
  { title: "本人確認", icon: <IdentifyBadgeIcon size={18} />, description: "実在の人物であることが確認されています" },
  {
    title: "職業証明",
    icon: <JobCertifyBadgeIcon size={16} />,
    description: "会社名と所属先の一致、または資格が証明されています",
  },
  { title: "年収証明", icon: <IncomeConfirmBadgeIcon size={18} />, description: "年収が証明されています" },
];

/**
 * `toMemberStatus` is reached only through the button that `offersCertification` shows, so false
 * leaves an explanation without a way on.
 */
type Props = { offersCertification: boolean; toMemberStatus(): void; onPressClose(): void };

function CertificationDescriptionBottomSheetContent({ offersCertification, toMemberStatus, onPressClose }: Props) {
  // The sheet has a fixed height, so this column may shrink and the entries scroll below the
  // title. Each divider stands above its entry: with four entries the first three are 0.7 thick
  // and the last 0.5.
  return (
    <Layout style={{ flexShrink: 1 }}>
      <Layout justifyContent="center">
        <SheetTitle>認証について</SheetTitle>
        <CloseButton iconSize={16} onPress={onPressClose} style={{ position: "absolute", left: 0 }} />
      </Layout>
      <SheetScrollView contentContainerStyle={{ paddingTop: 24, paddingBottom: 32, gap: 8 }}>
        <Layout gap={4}>
          <Text bold fontSize={14}>
            身分証明
          </Text>
          <Text fontSize={14} lineHeight={21} style={brokenByPhrase}>
            認証された会員様は信頼度が高く、いいねをされやすくなります
          </Text>
        </Layout>
        {entries.map(({ title, icon, description }, place) => (
          <Fragment key={title}>
            <Divider thickness={place < entries.length - 1 ? 0.7 : 0.5} />
            <Layout py={10} gap={8}>
              <Layout flexDirection="row" alignItems="center" gap={4}>
                {icon}
                <Text>{title}</Text>
              </Layout>
              <Text fontSize={14} style={brokenByPhrase}>
                {description}
              </Text>
            </Layout>
          </Fragment>
        ))}
        {offersCertification && (
          <Button
            width="auto"
            padding="8px 20px"
            borderRadius={20}
            borderWidth={0.5}
            borderColor={colors.border.primary}
            style={{ height: "auto", alignSelf: "flex-end" }}
            onPress={toMemberStatus}
          >
            <Text fontSize={14}>あなたも認証する</Text>
          </Button>
        )}
      </SheetScrollView>
    </Layout>
  );
}
