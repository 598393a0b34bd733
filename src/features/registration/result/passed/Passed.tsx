/*
 * Congratulates a person who has passed and offers the way into the app. `usePassedScreen`
 * supplies the data and the two ways on: straight to the start if an address is held, or by
 * registering one first. `useShareCard` owns the ref through which the card is captured, so the
 * same card is both shown and shared.
 */
import { ScrollView, StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { ShareIcon } from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Image } from "~/ui/pictures/Image";
import { PrimaryButton } from "~/ui/press/Button";
import { Link } from "~/ui/press/Link";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import background from "../../../../../assets/images/register/passed_background.webp";
import { PassedCard } from "./PassedCard";
import { usePassedScreen } from "./usePassedScreen";
import { useShareCard } from "./useShareCard";

const { secondary } = theme.colors.text;

export function Passed() {
  const { isUserLoaded, rate, hasEmail, getStart, registerEmail } = usePassedScreen();
  // The order matters for sharing: the card reports through `onCardLoaded` that its pictures are
  // in, and only then does `canShare` enable the link. Captured earlier, the card could lack some
  // of them.
  const { cardRef, canShare, onCardLoaded, shareCard } = useShareCard();
  // The scroll view reaches the screen's lower edge, so the inset is added to the usual padding to
  // keep the link clear of the system's bar.
  const { bottom } = useSafeAreaInsets();
  // Before the user is loaded `hasEmail` would be false, and a member with an address would be
  // asked to register one. The return stands after the hooks, which must run in the same order on
  // each render.
  if (!isUserLoaded) return null;

  return (
    <ScrollView bounces={false} contentContainerStyle={{ flexGrow: 1, justifyContent: "space-between" }}>
      {/* It scrolls along, to stay in line with the part of it that the card carries. */}
      <Image
        source={background}
        hideLoading
        width="100%"
        height="100%"
        contentPosition="top"
        layoutProps={{ style: StyleSheet.absoluteFill }}
      />
      <PassedCard ref={cardRef} rate={rate} onLoaded={onCardLoaded} />

      <Layout px={SCREEN_PADDING_PX} pb={SCREEN_PADDING_PX + bottom} gap={12}>
        {hasEmail ? (
          <PrimaryButton buttonLabel="早速はじめる" onPress={getStart} />
        ) : (
          <>
            <PrimaryButton buttonLabel="メールアドレスを登録してはじめる" onPress={registerEmail} />
            <Text fontSize={12} lineHeight={18} align="center" color={secondary}>
              安全にご利用いただくため、メール認証が必要です
            </Text>
          </>
        )}
        <Layout h={48} flexDirection="row" alignItems="center" justifyContent="center" gap={6}>
          <ShareIcon size={18} color={secondary} />
          <Link
            text="シェアする"
            fontSize={14}
            hitSlop={{ top: 14, bottom: 14, left: 32, right: 14 }}
            disabled={!canShare}
            onPress={shareCard}
          />
        </Layout>
      </Layout>
    </ScrollView>
  );
}
