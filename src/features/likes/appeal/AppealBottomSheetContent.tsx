/*
 * Draws the inside of the sheet from which a member starts an appeal: an explanation that scrolls,
 * and under it a button that stays in place. It reads no data and starts nothing by itself.
 * useOpenAppeal asks the server before it opens the sheet and hands the answers in as props, so
 * the content shows the state of that moment, and a press goes back to it through onPressStart.
 * One free count feeds both the price line and the label of the button, so the two agree.
 */
import { NUMBER_OF_TICKET_CONSUMED_FOR_TICKET_ITEM as costs } from "~/member/tickets/ticketConstants";
import { AppealIcon } from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { SheetScrollView } from "~/ui/overlays/sheet/SheetScrollView";
import { SheetTitle } from "~/ui/overlays/sheet/SheetTitle";
import { Image } from "~/ui/pictures/Image";
import { PrimaryButton } from "~/ui/press/Button";
import { theme } from "~/ui/theme/colors";
import { isLowPhone, SCREEN_PADDING_PX, viewportHeight } from "~/ui/theme/sizes";
import { countOf, type FreeAppeals } from "./appealReads";
import { APPEAL_DURATION_MS, appealSamplePicture } from "./appealTerms";

const { colors } = theme;

/**
 * useOpenAppeal gives this to the sheet as its snap point, and the content takes it as its
 * greatest height. They must stay the same value, or the button at the foot could end up below the
 * visible part. A viewport 800 high gives 640.
 */
export const APPEAL_SHEET_HEIGHT = 0.8 * viewportHeight;

/**
 * A low phone gets 80 percent: the picture goes from 250 to 200 high, and 20 of padding to 16.
 */
const scaled = (size: number) => size * (isLowPhone ? 0.8 : 1);
const preparations = ["・各種認証を完了する", "・写真を公開状態にする", "・プロフィールを充実させる"];

type Props = {
  isAppealRunning: boolean;
  freeAppeals: FreeAppeals;
  onPressStart(): void;
};

export function AppealBottomSheetContent({ isAppealRunning, freeAppeals, onPressStart }: Props) {
  const freeCount = countOf(freeAppeals);
  return (
    <Layout style={{ maxHeight: APPEAL_SHEET_HEIGHT, flexShrink: 1 }}>
      <SheetScrollView
        contentContainerStyle={{ padding: SCREEN_PADDING_PX, paddingTop: scaled(20), paddingBottom: 0, gap: scaled(8) }}
      >
        <Explanation isFree={freeCount > 0} />
      </SheetScrollView>
      <Layout px={SCREEN_PADDING_PX} pt={8} pb={16}>
        {isAppealRunning ? (
          <PrimaryButton disabled borderRadius={25} buttonLabel="アピール中です" />
        ) : (
          <PrimaryButton borderRadius={25} onPress={onPressStart}>
            <StartLabel freeCount={freeCount} />
          </PrimaryButton>
        )}
      </Layout>
    </Layout>
  );
}

function Explanation({ isFree }: { isFree: boolean }) {
  // The ticket price is the same constant that useOpenAppeal checks with canPay before a paid
  // start. In the text below, 3,600,000 ms divided by 60,000 gives 60 minutes.
  const price = isFree ? "プラン特典として、無料で" : `チケット${costs.APPEAL}枚で`;
  return (
    <>
      <SheetTitle fontSize={scaled(18)} lineHeight={scaled(26)}>
        {" アピールを使って\nいいねを増やしましょう"}
      </SheetTitle>
      <Text align="center" fontSize={scaled(14)} lineHeight={scaled(21)} color={colors.text.secondary}>
        {`${price}\nさがす画面に${APPEAL_DURATION_MS / 60_000}分間優先表示されます`}
      </Text>
      <Layout gap={scaled(4)}>
        <Image source={appealSamplePicture()} width="100%" height={scaled(250)} contentFit="contain" />
        <Text bold align="center" fontSize={scaled(13)}>
          お相手からの見え方
        </Text>
      </Layout>
      <Layout p={scaled(12)} gap={scaled(4)} borderRadius={8} backgroundColor={colors.background.secondary}>
        <Text bold fontSize={scaled(14)}>
          以下を準備すると優先的にアピールされます
        </Text>
        <Text fontSize={scaled(14)} lineHeight={scaled(21)}>
          {preparations.join("\n")}
        </Text>
      </Layout>
      <Text align="center" fontSize={scaled(12)} color={colors.text.secondary}>
        本機能はマッチングを保証するものではありません
      </Text>
    </>
  );
}

/**
 * The badge is tied to a comparison, not to the bare count: a bare 0 would be drawn as a text of
 * its own, outside any Text.
 */
function StartLabel({ freeCount }: { freeCount: number }) {
  return (
    <Layout flexDirection="row" alignItems="center" justifyContent="center" gap={8}>
      <AppealIcon size={20} color={colors.white} />
      <Text bold color={colors.white}>
        アピールをはじめる
      </Text>
      {freeCount > 0 && (
        <Layout px={8} py={2} borderRadius={12} backgroundColor={colors.white}>
          <Text bold fontSize={12}>{`無料×${freeCount}`}</Text>
        </Layout>
      )}
    </Layout>
  );
}
