/*
 * Shows recommendations as bordered cards in a row that scrolls sideways, each with its theme, if
 * it has a name, above the comment.
 */
import { ScrollView } from "react-native-gesture-handler";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX, viewportWidth } from "~/ui/theme/sizes";
import type { ProfileDetailInfo } from "./profileContent";

/** What friends say about the member. The row runs from one edge of the screen to the other, over the margins. */
export function Recommendations({ recommendations }: Pick<ProfileDetailInfo, "recommendations">) {
  // The negative margin cancels the page's padding and the content padding puts it back inside the
  // scroller, so the first card lines up with the text above while cards can slide to the screen's
  // edge. The two must change together. A card takes at most 70% of the width, 273 on a screen of
  // 390.
  return (
    <Layout mx={-SCREEN_PADDING_PX}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={{ paddingHorizontal: SCREEN_PADDING_PX, gap: 8 }}
      >
        {recommendations.map(({ id, themeName, comment }) => (
          <Layout
            key={id}
            p={12}
            gap={4}
            borderWidth={1}
            borderRadius={8}
            borderColor={theme.colors.border.secondary}
            style={{ maxWidth: 0.7 * viewportWidth }}
          >
            {!!themeName && (
              <Text bold fontSize={14}>
                {themeName}
              </Text>
            )}
            <Text lineHeight={20}>{comment}</Text>
          </Layout>
        ))}
      </ScrollView>
    </Layout>
  );
}
