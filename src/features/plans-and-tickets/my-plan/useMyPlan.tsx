/*
 * Gives a screen the member's plan status, the plan change open to them, and the actions that
 * follow from it. Both values are worked out from the current user on each render, and stay empty
 * while there is none. The plan change also steers where an upgrade leads: to a modal offering an
 * e-mail, to the in-app upgrade screen, or to the list of plans.
 */
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { useOnEachLook } from "~/core/foreground/useOnEachLook";
import { PaidPlanTabs } from "~/core/navigation/paidPlanTabs";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { openCardModal } from "~/ui/overlays/modal/openCardModal";
import { NoticeCard } from "../modals/NoticeCard";
import { useUpgradeEmail } from "../purchase/guidanceEmails";
import { useEmailSendWithModal } from "../purchase/useEmailSendWithModal";
import { planChangeOf } from "./planChange";
import { subscriptionStatusOf } from "./planStatus";

export function useMyPlan() {
  const navigation = useNavigation();
  const { currentUser } = useCurrentUser();
  const { sendEmailWithModal } = useEmailSendWithModal(useUpgradeEmail());
  // Kept in state so that the status is judged at one fixed moment, which moves on with each look.
  const [currentTime, setCurrentTime] = useState(Date.now);
  useOnEachLook(() => setCurrentTime(Date.now()));

  const planChange = currentUser && planChangeOf(currentUser);

  function openWebUpgradeGuidanceModal() {
    openCardModal({
      id: "WebUpgradeGuidanceModal",
      renderContent: () => (
        <NoticeCard
          title="アップグレードのご案内"
          description="詳細をメールでお送りします"
          buttonLabel="メールを送信する"
          onConfirmed={sendEmailWithModal}
        />
      ),
    });
  }

  // Without a user, or with any other plan change, this falls through to the Platinum tab.
  function upgrade() {
    if (planChange === "upgradeByEmail") openWebUpgradeGuidanceModal();
    else if (planChange === "upgradeInApp") navigation.navigate("UpgradePlatinum");
    else navigation.navigate("PaidPlan", { defaultTabName: PaidPlanTabs.PlatinumMember });
  }

  return {
    status: currentUser && subscriptionStatusOf(currentUser, currentTime),
    planChange,
    upgrade,
    openFeeHelp: () => navigation.navigate("Help", { page: "/sections/100000000001-利用料について" }),
    openRenewalHelp: () => navigation.navigate("Help", { page: "/sections/100000000001" }),
  };
}
