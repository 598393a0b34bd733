/*
 * Lays out a modal card from top to bottom: title, picture row, description with an optional note,
 * then the caller's buttons. All text and pictures go through the template's description slot and
 * its image slot stays empty, which keeps the title above the picture.
 */
import type { ReactNode } from "react";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { ModalContentTemplate } from "~/ui/overlays/modal/ModalContentTemplate";
import { closeModal } from "~/ui/overlays/modal/modalHost";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";

type Props = {
  title: string;
  picture: ReactNode;
  description: string;
  note?: string;
  /**
   * Tightens the spacing and limits the button column to a width of 216.
   */
  isCompact?: boolean;
  /** The buttons. */
  children: ReactNode;
};

/** The card of the modals that stand between a press and a like. Its close button only closes it. */
export function LikeModalCard({ title, picture, description, note, isCompact, children }: Props) {
  // Used twice, between the template's rows and between the parts of the description, so that both
  // keep one rhythm: 16 when compact, otherwise 24.
  const gap = isCompact ? 16 : 24;
  // The buttons have to close the modal themselves, since the card closes it only through its
  // close button.
  return (
    <ModalContentTemplate
      wrapProps={{ px: SCREEN_PADDING_PX, py: isCompact ? SCREEN_PADDING_PX : 32, rowGap: gap }}
      onPressClose={() => closeModal()}
      renderImage={() => null}
      renderDescription={() => (
        <Layout gap={gap}>
          <Text bold lineHeight={24} align="center" style={brokenByPhrase}>
            {title}
          </Text>
          <Layout flexDirection="row" alignItems="center" justifyContent="center" gap={12}>
            {picture}
          </Layout>
          <Layout gap={8}>
            <Text fontSize={14} lineHeight={21} align="center" style={brokenByPhrase}>
              {description}
            </Text>
            {!!note && (
              <Text fontSize={12} align="center">
                {note}
              </Text>
            )}
          </Layout>
        </Layout>
      )}
      renderSubmitButton={() => (
        <Layout w="100%" gap={8} style={isCompact && { maxWidth: 216 }}>
          {children}
        </Layout>
      )}
    />
  );
}
