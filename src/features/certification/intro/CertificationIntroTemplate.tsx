/*
 * Lays out an introduction page: a title, numbered benefit cards, the privacy notice and, if
 * given, a button at the end. Callers supply only the contents.
 */
import { Layout } from "~/ui/layout/Layout";
import { ScreenTemplate } from "~/ui/layout/ScreenTemplate";
import { Text } from "~/ui/layout/Text";
import { PrimaryButton } from "~/ui/press/Button";
import { type Benefit, BenefitCard } from "./BenefitCard";
import { PrivacyNotice } from "./PrivacyNotice";

type Props = { title: string; benefits: Benefit[]; button?: Benefit["button"]; descriptionMaxWidth?: number };

export function CertificationIntroTemplate({ title, benefits, button, descriptionMaxWidth }: Props) {
  // Numbers follow the array order from one, so the first card is tagged "特典1" and reordering
  // benefits renumbers them. Titles are the keys and must differ within a page.
  return (
    <ScreenTemplate enableScrollView enableScroll>
      <Layout pt={16} pb={20} gap={16}>
        <Text fontSize={18} fontWeight="600" lineHeight={28} align="center">
          {title}
        </Text>
        {benefits.map((benefit, position) => (
          <BenefitCard
            key={benefit.title}
            {...benefit}
            tag={`特典${position + 1}`}
            descriptionMaxWidth={descriptionMaxWidth}
          />
        ))}
        <PrivacyNotice />
        {button && (
          <Layout mt={48}>
            <PrimaryButton buttonLabel={button.label} onPress={() => button.onPress()} />
          </Layout>
        )}
      </Layout>
    </ScreenTemplate>
  );
}
