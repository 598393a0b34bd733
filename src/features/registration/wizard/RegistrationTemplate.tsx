import type { ComponentProps } from "react";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { fittingFontSize } from "~/ui/layout/fitting/fittingFontSize";
import { Layout } from "~/ui/layout/Layout";
import { ScreenTemplate } from "~/ui/layout/ScreenTemplate";
import { Text } from "~/ui/layout/Text";
import { theme } from "~/ui/theme/colors";
import { viewportHeight } from "~/ui/theme/sizes";

type Props = Omit<ComponentProps<typeof ScreenTemplate>, "backgroundImageSourceProp"> & {
  title: string;
  notice?: string;
};

/** The frame of a screen that asks one thing. Its last child stands at the bottom. */
export function RegistrationTemplate({ title, notice, children, enableKeyboardAvoidingView = true, ...frame }: Props) {
  return (
    <ScreenTemplate {...frame} enableKeyboardAvoidingView={enableKeyboardAvoidingView}>
      {/* A least height: on a small phone, or with large letters, the texts need more. */}
      <Layout justifyContent="center" py={6} gap={8} style={{ minHeight: 0.18 * viewportHeight }}>
        <Text role="heading" fontSize={fittingFontSize(title, 26)} lineHeight={36}>
          {title}
        </Text>
        {!!notice && (
          <Text fontSize={14} lineHeight={20} color={theme.colors.text.secondary} style={brokenByPhrase}>
            {notice}
          </Text>
        )}
      </Layout>
      <Layout flex={1} justifyContent="space-between">
        {children}
      </Layout>
    </ScreenTemplate>
  );
}
