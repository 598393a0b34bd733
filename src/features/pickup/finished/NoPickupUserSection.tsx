/*
 * Closes the day's deck with a suggestion for the member, and puts a row of top picks under it
 * when there are any. Without picks the suggestion takes its larger size and is centred in the
 * height that is left. The list comes from a hook, so picks that arrive later switch the layout
 * while it is on screen.
 */
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useTopPicks } from "~/features/top-picks/TopPicksProvider";
import { Layout } from "~/ui/layout/Layout";
import { ArrivalCover } from "~/ui/press/covers/ArrivalCover";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import { RecommendTopPicksArea } from "./RecommendTopPicksArea";
import { SuggestPatternArea } from "./SuggestPatternArea";

/** The end of the day's cards. The deck scrolls it. */
export function NoPickupUserSection() {
  const { topPicksUsers } = useTopPicks();
  const { bottom } = useSafeAreaInsets();
  return (
    <Layout pb={bottom + SCREEN_PADDING_PX} gap={24} style={{ flexGrow: 1 }}>
      {topPicksUsers.length > 0 ? (
        <>
          <Layout
            mx={SCREEN_PADDING_PX}
            p={20}
            borderWidth={1}
            borderRadius={4}
            borderColor={theme.colors.border.secondary}
          >
            <SuggestPatternArea size="Small" />
          </Layout>
          <RecommendTopPicksArea />
        </>
      ) : (
        <Layout px={SCREEN_PADDING_PX} pb={40} justifyContent="center" style={{ flexGrow: 1 }}>
          <SuggestPatternArea size="Medium" />
        </Layout>
      )}
      <ArrivalCover />
    </Layout>
  );
}
