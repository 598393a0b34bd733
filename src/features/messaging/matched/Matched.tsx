/*
 * Draws the announcement of a new match, with both faces, an invitation and the member's next
 * step. `useMatched` supplies the users and the actions; the page keeps the closing link for
 * itself and hands the actions on to `NextStep`, which picks between the greetings and a button
 * for what is still required. The background and the arrival cover are drawn at once, but the
 * content waits until both users are known.
 */
import { StyleSheet } from "react-native";
import { KeyboardAwareScrollView } from "react-native-keyboard-controller";
import type { AnyUser } from "~/api/records";
import { PartnerIcon } from "~/features/profile/photos/PartnerIcon";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { HeartIcon } from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { SafeAreaContainer } from "~/ui/layout/SafeAreaContainer";
import { Text } from "~/ui/layout/Text";
import { Image } from "~/ui/pictures/Image";
import { SecondaryButton } from "~/ui/press/Button";
import { ArrivalCover } from "~/ui/press/covers/ArrivalCover";
import { Link } from "~/ui/press/Link";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX, viewportHeight } from "~/ui/theme/sizes";
import background from "../../../../assets/images/matched/matched_background.webp";
import ribbon from "../../../../assets/images/matched/matching_label.webp";
import { nicknameOf } from "../model/matches";
import { MessageInputCarousel } from "./MessageInputCarousel";
import { useMatched } from "./useMatched";

const { colors } = theme;

// A card's button stands this far under its text, and has to stay above the keyboard.
const UNDER_TEXT_PX = 140;

/** Announces a new match, and lets the member write the first message at once. */
export function Matched() {
  // `actions` is spread whole into `NextStep`, so anything more that `useMatched` returns travels
  // down without a change here.
  const { currentUser, otherUser, ...actions } = useMatched();
  // The middle block sets `flexBasis` to "auto" because `flex={1}` alone would start it from a
  // height of zero; this way it starts from its content and grows into spare room.
  // `keyboardShouldPersistTaps` lets a press on a button count while the keyboard is open, instead
  // of only closing the keyboard.
  return (
    <Layout flex={1}>
      <Image
        source={background}
        width="100%"
        height="100%"
        hideLoading
        layoutProps={{ style: StyleSheet.absoluteFill }}
      />
      {currentUser && otherUser && (
        <SafeAreaContainer>
          <KeyboardAwareScrollView
            bottomOffset={UNDER_TEXT_PX}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.page}
          >
            <Layout alignItems="center" justifyContent="flex-end" gap={24} style={{ minHeight: 0.36 * viewportHeight }}>
              <TitleArea nickname={nicknameOf(otherUser)} />
              <Layout flexDirection="row" alignItems="center" gap={16}>
                <Face user={otherUser} />
                <HeartIcon size={24} color={colors.primary} fillColor={colors.primary} />
                <Face user={currentUser} />
              </Layout>
            </Layout>
            <Layout flex={1} justifyContent="center" gap={20} py={20} style={{ flexBasis: "auto" }}>
              <Invitation />
              <NextStep myNickname={nicknameOf(currentUser)} otherNickname={nicknameOf(otherUser)} {...actions} />
            </Layout>
            <Link
              text="続ける"
              hitSlop={8}
              onPress={actions.close}
              touchableOpacityStyleProps={{ alignSelf: "center" }}
            />
          </KeyboardAwareScrollView>
        </SafeAreaContainer>
      )}
      <ArrivalCover />
    </Layout>
  );
}

/**
 * The ribbon lies behind the text and is 330 by 90, so the box has to keep the same measures.
 * `length` counts UTF-16 units: a nickname of 8 is drawn at size 22, one of 9 at 19, and an emoji
 * may count as two or more.
 */
function TitleArea({ nickname }: { nickname: string }) {
  return (
    <Layout w={330} h={90} justifyContent="center" px={34} pb={7}>
      <Image source={ribbon} width={330} height={90} hideLoading layoutProps={{ style: StyleSheet.absoluteFill }} />
      {/* The longest nickname only fits on the ribbon in smaller letters. */}
      <Text role="heading" bold fontSize={nickname.length > 8 ? 19 : 22} lineHeight={30} align="center">
        {`${nickname}さんと\nマッチングしました`}
      </Text>
    </Layout>
  );
}

/**
 * Makes a thin white ring: the icon of 100 and a padding of 1 on each side come to 102, and the
 * radius of 51 is half of that, which gives a circle.
 */
function Face({ user }: { user: AnyUser }) {
  return (
    <Layout p={1} borderRadius={51} backgroundColor={colors.white}>
      <PartnerIcon user={user} size={100} />
    </Layout>
  );
}

function Invitation() {
  // Shared by the line and its bold part, so the stressed words keep the size of the text around
  // them.
  const small = { fontSize: 14, lineHeight: 21 };
  return (
    <Layout gap={8} px={4}>
      <Text bold fontSize={20} align="center">
        メッセージを送りましょう
      </Text>
      <Text {...small} align="center">
        どちらかが
        <Text {...small} bold>
          24時間以内に
        </Text>
        {"メッセージを送らないと、\nマッチングが解除されます"}
      </Text>
    </Layout>
  );
}

/**
 * Derived from the hook, so the two cannot drift apart. Only the users are left out, as the
 * nicknames stand in for them.
 */
type NextStepProps = Omit<ReturnType<typeof useMatched>, "currentUser" | "otherUser"> & {
  myNickname: string;
  otherNickname: string;
};

/** The greetings, or what the member lacks for sending one. */
function NextStep({ toIdentificationScreen, toPaidPlanScreen, ...greetings }: NextStepProps) {
  const { isIdentified, isMan, isPaidMember } = useCurrentUser();
  // Identity comes before payment. An unidentified man reads about both conditions in the note,
  // but the button leads to the identity check first; the paid plan is offered once he is
  // identified.
  if (!isIdentified) {
    const note = isMan
      ? "メッセージを送るには、本人確認と有料会員の登録が必要です"
      : "メッセージを送るには、本人確認が必要です";
    return <WideButton label="本人確認をする" note={note} onPress={toIdentificationScreen} />;
  }
  // Payment is asked of men only: for other members, being identified is enough to reach the
  // greetings.
  if (isMan && !isPaidMember) {
    return (
      <WideButton
        label="有料会員になる"
        note="メッセージを送るには、有料会員の登録が必要です"
        onPress={toPaidPlanScreen}
      />
    );
  }
  return <MessageInputCarousel {...greetings} />;
}

function WideButton({ label, note, onPress }: { label: string; note: string; onPress(): void }) {
  return (
    <Layout px={SCREEN_PADDING_PX} pt={12} gap={8}>
      <SecondaryButton buttonLabel={label} onPress={onPress} />
      <Text fontSize={12} lineHeight={18} align="center">
        {note}
      </Text>
    </Layout>
  );
}

/**
 * `flexGrow` stretches a short page to the height of the screen, which gives the middle block its
 * spare room, and still lets a long page scroll.
 */
const styles = StyleSheet.create({ page: { flexGrow: 1, paddingBottom: 32 } });
