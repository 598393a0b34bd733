/*
 * Draws the entry to the celebrity certification, with its current state and a press that the
 * parent handles. The state is worked out from the current member on each render, and it decides
 * the word, its colour, the waiting note and whether the box can be pressed.
 */
import type { ScreeningStatus } from "~/api/generated";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";
import { StateWord } from "./CertificationRow";

const { background, border, text } = theme.colors;

/**
 * None and Failed have no word here, so the box then shows just the arrow.
 */
const stateWords: Partial<Record<ScreeningStatus, string>> = {
  Screening: "審査中",
  Passed: "証明済み",
  Rescreening: "再提出が必要",
};

export function CelebrityCertificationBox({ onPress }: { onPress(): void }) {
  // The empty object lets this be read before a member is held; the status then falls through to
  // "None" and the box can be pressed.
  const { celebrityCertificationStatus, celebrityCertifications } = useCurrentUser().currentUser ?? {};
  // An application that has just been accepted is not in the list until the record has been read again.
  const status =
    celebrityCertificationStatus === "Screening" ? "Screening" : (celebrityCertifications?.[0]?.status ?? "None");
  // Only a running or passed screening closes the box. If the member's status is "Screening" while
  // the first list entry still says "Rescreening", the result is "Screening" and a second
  // application is held back.
  const isDisabled = status === "Screening" || status === "Passed";

  return (
    <Touchable
      disabled={isDisabled}
      onPress={onPress}
      style={{ marginTop: 16, padding: 16, gap: 4, borderWidth: 1, borderRadius: 8, borderColor: border.secondary }}
    >
      {/* The state stands beside the title: beside the pitch it would break those lines on every phone. */}
      <Layout flexDirection="row" alignItems="center" gap={8}>
        <Text lineHeight={24}>著名人認証</Text>
        <Layout px={6} py={2} borderRadius={4} backgroundColor={background.light}>
          <Text bold fontSize={10}>
            審査制
          </Text>
        </Layout>
        <Layout flex={1} />
        <StateWord word={stateWords[status]} color={isDisabled ? text.disable : text.primary} />
      </Layout>
      <Text fontSize={14} lineHeight={21} color={text.secondary}>
        {"各業界で活躍する著名人向けの認証です。\n特別な認証バッジと専用特典がつきます"}
      </Text>
      <Text fontSize={12} color={text.secondary}>
        審査に数日いただく場合があります
      </Text>
      {status === "Screening" && (
        <Text fontSize={12} color={text.secondary}>
          審査が終わるまでお待ちください
        </Text>
      )}
    </Touchable>
  );
}
