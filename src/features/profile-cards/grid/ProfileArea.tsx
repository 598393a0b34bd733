/*
 * Renders the text under a small card's photo: a row with age, prefecture and up to three badges,
 * then the job name if there is one. The badges follow marks on the member, and the celebrity
 * badge also depends on feature flags and a visibility check.
 */
import type { ReactNode } from "react";
import type { AnyUser } from "~/api/records";
import { getIsCelebrityBadgeVisible } from "~/features/profile/model/celebrityBadge";
import { getPrefectureLabelWithoutSuffix } from "~/features/profile/model/prefecture";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { CertifiedBadgeIcon, TopVelmoriaBadgeIcon } from "~/ui/icons/drawn/badges";
import { CelebrityIcon } from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { theme } from "~/ui/theme/colors";

const markSize = 14;

/** The two lines under a small card's photo. */
export function ProfileArea({ user, jobName }: { user: AnyUser; jobName?: string | null }) {
  const { featureFlags } = useCurrentUser();
  // The feature, the certificate and the visibility helper must all agree. `!!` hands the helper a
  // plain boolean even when the flag is absent.
  const showsCelebrity =
    featureFlags.featureFlagCelebrityCertification &&
    user.isCelebrityCertified &&
    getIsCelebrityBadgeVisible(user, !!featureFlags.featureFlagCelebrityBadgeVisibleSetting);

  // The prefecture takes the spare width and is cut to one line, which keeps the badges at the
  // right end. `!!jobName` stops an empty string from being rendered outside a `Text`.
  return (
    <>
      <Layout flexDirection="row" alignItems="center" gap={4} pb={2}>
        <Text bold fontSize={14} lineHeight={18}>
          {user.age}歳
        </Text>
        <Text bold fontSize={14} lineHeight={18} numberOfLines={1} style={{ flex: 1 }}>
          {getPrefectureLabelWithoutSuffix(user.profile?.residencePrefecture)}
        </Text>
        {user.isTrustMode && (
          <Mark name="証明済み">
            <CertifiedBadgeIcon size={markSize} />
          </Mark>
        )}
        {user.isTopVelmoria && (
          <Mark name="トップヴェルモリア">
            <TopVelmoriaBadgeIcon size={markSize} />
          </Mark>
        )}
        {showsCelebrity && (
          <Mark name="著名人">
            <CelebrityIcon size={markSize} color={theme.colors.red} />
          </Mark>
        )}
      </Layout>
      {!!jobName && (
        <Text fontSize={12} lineHeight={16} numberOfLines={1}>
          {jobName}
        </Text>
      )}
    </>
  );
}

/**
 * Gives an icon a name that a screen reader can read out, since the drawing itself carries no
 * text.
 */
function Mark({ name, children }: { name: string; children: ReactNode }) {
  return (
    <Layout role="img" aria-label={name}>
      {children}
    </Layout>
  );
}
