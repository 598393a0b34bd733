/*
 * Lists the ways to earn tickets without paying, as a scrolling page of offer boxes. The member's
 * record and feature flags decide which boxes appear, and each box brings its own button and
 * action.
 */
import { useBonusTicketToast } from "~/features/profile-edit/editor/useSaveAnnouncements";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { TicketIcon } from "~/ui/icons/drawn/marks";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { ScrollPage } from "../pieces/ScrollPage";
import { AmbassadorReferralSection, LineLinkSection, ProfileCompletionSection } from "./offerBoxes";

export function FreeTicket() {
  // While currentUser is missing, the profile box shows, because a missing flag counts as not
  // completed. The LINE box needs the campaign on and no link yet; the referral box has no
  // condition.
  const { currentUser, featureFlags } = useCurrentUser();
  useBonusTicketToast();

  return (
    <ScrollPage pt={24} pb={24}>
      <Layout flexDirection="row" alignItems="center" justifyContent="center" gap={4}>
        <Text bold fontSize={18}>
          無料でチケットを増やすには
        </Text>
        <TicketIcon size={20} />
      </Layout>
      <Text fontSize={14} lineHeight={22} style={{ marginTop: 8 }}>
        チケットを利用すると、ピックアップで確認できるお相手の人数を増やせるほか、お相手に特別ないいねを送ることができます
      </Text>
      <Layout mt={24} gap={16}>
        {!currentUser?.isCompletedOnboardingBonusTicket && <ProfileCompletionSection />}
        {featureFlags.featureFlagLineLinkCampaign && !featureFlags.featureFlagIsLineLinked && <LineLinkSection />}
        <AmbassadorReferralSection />
      </Layout>
    </ScrollPage>
  );
}
