/*
 * Lays out what is said about a member below the name. The texts arrive finished in the props, so
 * little is decided here beyond which sections appear and which tag list is used. Certifications
 * and self-introduction keep their place even with nothing to say and show a fallback text, while
 * recommendations and tags vanish when their lists are empty. Each block goes through the same
 * `Section`, which gives it a heading and room beside it.
 */
import type { ReactNode } from "react";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { AppIcon } from "~/ui/icons/AppIcon";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { theme } from "~/ui/theme/colors";
import { CertificationHelpButton } from "./CertificationHelpSheet";
import { HobbyTagList, HobbyTagListWithCommonHighlight } from "./HobbyTags";
import { PickupCardCertificationContent } from "./PickupCardCertificationContent";
import type { ProfileDetailInfo } from "./profileContent";
import type { ProfileRow } from "./profileRows";
import { Recommendations } from "./Recommendations";

const { text, border } = theme.colors;

/** The titled sections of a profile or a deck card. */
export function PickupCardContent(props: ProfileDetailInfo & { isMyProfile?: boolean }) {
  const { certification, selfIntroduction, communicationType, recommendations, hobbyTags, rowSections } = props;
  const { featureFlags } = useCurrentUser();
  // Both lists take the same `hobbyTags` prop, so the JSX below need not know which one it got.
  // The highlighting list needs the feature flag and a profile not marked as the member's own; an
  // absent `isMyProfile` counts as somebody else's.
  const Tags =
    featureFlags.featureFlagHobbyTagCommonHighlight && !props.isMyProfile
      ? HobbyTagListWithCommonHighlight
      : HobbyTagList;

  // Row sections are keyed by title and rows by label, so titles must be unique in the list and
  // labels within their section. The self-introduction arrives as undefined when it is blank,
  // which is why `??` is enough to bring in the fallback text.
  return (
    <Layout gap={24}>
      <Section title="認証" besideTitle={<CertificationHelpButton />}>
        <PickupCardCertificationContent {...certification} />
      </Section>
      <Section title="自己紹介" besideTitle={communicationType && <CommunicationTypeLabel value={communicationType} />}>
        <Text fontSize={14} lineHeight={22} color={selfIntroduction ? text.primary : text.placeholder}>
          {selfIntroduction ?? "未入力"}
        </Text>
      </Section>
      {recommendations.length > 0 && (
        <Section title="ご友人からの推薦">
          <Recommendations recommendations={recommendations} />
        </Section>
      )}
      {hobbyTags.length > 0 && (
        <Section title="趣味・興味">
          <Tags hobbyTags={hobbyTags} />
        </Section>
      )}
      {rowSections.map(({ title, rows }) => (
        <Section key={title} title={title}>
          <Layout role="list" aria-label={title}>
            {rows.map((row) => (
              <Row key={row.label} {...row} />
            ))}
          </Layout>
        </Section>
      ))}
    </Layout>
  );
}

/**
 * Draws its heading whatever the children are, so leaving out an empty section is up to the
 * caller.
 */
function Section({ title, besideTitle, children }: { title: string; besideTitle?: ReactNode; children: ReactNode }) {
  return (
    <Layout gap={8}>
      <Layout flexDirection="row" alignItems="center" gap={4}>
        <Text role="heading" aria-level={2} bold lineHeight={24} color={text.secondary}>
          {title}
        </Text>
        {besideTitle}
      </Layout>
      {children}
    </Layout>
  );
}

/**
 * The icon sits in a 20 by 20 box whatever its own size, so labels line up between rows with icons
 * of 16 and 18. The label keeps a width of 116, and the value takes the rest of the line.
 */
function Row({ icon, iconSize = 18, label, value, isCertified }: ProfileRow) {
  return (
    <Layout
      role="listitem"
      flexDirection="row"
      alignItems="center"
      gap={12}
      py={12}
      borderBottomWidth={0.5}
      borderColor={border.secondary}
    >
      <Layout flexDirection="row" alignItems="center" gap={4}>
        <Layout w={20} h={20} alignItems="center" justifyContent="center">
          <AppIcon icon={icon} size={iconSize} />
        </Layout>
        <Text color={text.secondary} style={{ width: 116 }}>
          {label}
        </Text>
      </Layout>
      <Layout flex={1} gap={6}>
        <Text>{value}</Text>
        {isCertified && <AppIcon icon="jobCertifyText" />}
      </Layout>
    </Layout>
  );
}

/** How the member would like to begin. */
function CommunicationTypeLabel({ value }: { value: string }) {
  return (
    <Layout
      flexDirection="row"
      alignItems="center"
      gap={4}
      px={8}
      borderWidth={0.5}
      borderRadius={99}
      borderColor={border.secondary}
    >
      <AppIcon icon="communicationType" size={16} color={text.secondary} />
      <Text fontSize={14} lineHeight={20} letterSpacing={0.28} color={text.secondary}>
        {value}から
      </Text>
    </Layout>
  );
}
