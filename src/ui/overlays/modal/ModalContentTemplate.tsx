import type { ReactNode } from "react";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout, type LayoutProps } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { useLayout } from "~/ui/layout/useLayout";
import { CloseButton } from "~/ui/press/CloseButton";
import { theme } from "~/ui/theme/colors";

type Props = {
  title?: string;
  showCloseButton?: boolean;
  /** `width` is the card's, and 0 until that has been measured. */
  renderImage(size: { width: number }): ReactNode;
  renderDescription(): ReactNode;
  renderSubmitButton(): ReactNode;
  onPressClose?(): void;
  /** For the block of texts and buttons. */
  wrapProps?: LayoutProps;
};

/** The usual card for `openModal`. It neither opens nor closes the modal. */
export function ModalContentTemplate(props: Props) {
  const { title, showCloseButton = true, onPressClose, wrapProps } = props;
  const { renderImage, renderDescription, renderSubmitButton } = props;
  const { width, onLayout } = useLayout();
  return (
    <Layout gap={4}>
      {showCloseButton && (
        // Raised, or the card would cover the lower part of the mark's touch margin.
        <Layout flexDirection="row" justifyContent="flex-end" style={{ zIndex: 1 }}>
          <CloseButton iconSize={20} iconColor={theme.colors.white} testID="CloseButton" onPress={onPressClose} />
        </Layout>
      )}
      <Layout
        w="100%"
        alignItems="center"
        borderRadius={8}
        backgroundColor={theme.colors.background.base}
        style={{ overflow: "hidden" }}
      >
        <Layout w="100%" onLayout={onLayout}>
          {renderImage({ width })}
        </Layout>
        <Layout w="100%" px={32} py={24} rowGap={24} {...wrapProps}>
          <Layout rowGap={12}>
            {!!title && (
              <Text bold align="center" fontSize={18} lineHeight={24} style={brokenByPhrase}>
                {title}
              </Text>
            )}
            {renderDescription()}
          </Layout>
          <Layout w="100%" alignItems="center" rowGap={16}>
            {renderSubmitButton()}
          </Layout>
        </Layout>
      </Layout>
    </Layout>
  );
}
