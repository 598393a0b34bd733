/*
 * First step of a withdrawal: shows what the member would lose and what must be stopped
 * beforehand, and lets them go on once they have ticked the box. The current user goes through
 * whatStillRuns, whose three results choose the plan box, the notices and whether the step can be
 * passed at all. The ticket count comes separately from the ticket provider. Entering the screen
 * may also bring up the offer of a suspension.
 */
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { reportError } from "~/core/crash/crashReporter";
import { useDrawnAt } from "~/core/dates/useDrawnAt";
import { openURL } from "~/core/links/openURL";
import { useOnFocus } from "~/core/navigation/useOnFocus";
import { getAppEnv } from "~/core/settings/environment";
import { isIos } from "~/core/settings/phone";
import { WEB_APP_URLS_BY_ENV } from "~/core/settings/webAddresses";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { useTicket } from "~/member/tickets/TicketProvider";
import { useRefreshBalance } from "~/member/tickets/useRefreshBalance";
import { CheckBoxWithLabel } from "~/ui/forms/CheckBox";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { TertiaryButton } from "~/ui/press/Button";
import { Link } from "~/ui/press/Link";
import { LeavingPage, letters, Point, Section, Strong } from "../../LeavingPage";
import { StepButtons } from "../StepButtons";
import { PlanBox, TicketBox } from "./LossBoxes";
import { useRecommendSuspendModal } from "./useRecommendSuspendModal";
import { whatStillRuns } from "./whatStillRuns";

export function WithdrawStep1Screen() {
  const navigation = useNavigation();
  const { currentUser } = useCurrentUser();
  // An unknown count is treated as 0, which keeps the ticket box hidden until there is a number to
  // show.
  const { totalTicketCount = 0 } = useTicket();
  useOnFocus(useRefreshBalance());
  // The three values are independent of one another. A store platform sets isPaidInStore even when
  // no plan end lies ahead, so the store notice can appear without a plan box.
  const { planEnd, isPaidInStore, isWebRenewalPending } = whatStillRuns(currentUser, useDrawnAt(currentUser));
  const [isChecked, setChecked] = useState(false);
  useRecommendSuspendModal();

  // A pending web renewal both hides the checkbox and disables the button. The second test is
  // needed because isChecked may already be true when the renewal state changes, and a hidden tick
  // must not let the member through.
  return (
    <LeavingPage
      title={"退会する前に\n以下の内容をご確認ください"}
      foot={
        <>
          {!isWebRenewalPending && (
            <Layout mb={8} alignItems="center">
              <CheckBoxWithLabel
                label={planEnd ? "確認・注意事項を確認しました" : "確認しました"}
                value={isChecked}
                onChange={setChecked}
              />
            </Layout>
          )}
          <StepButtons
            StayButton={TertiaryButton}
            disabled={!isChecked || isWebRenewalPending}
            onPress={() => navigation.navigate("WithdrawStep2")}
          />
        </>
      }
    >
      {!!planEnd && <PlanBox end={planEnd} />}
      {totalTicketCount > 0 && <TicketBox count={totalTicketCount} />}
      <Section heading="確認事項">
        <Point>
          マッチングやメッセージ等の
          <Strong text="全データが消去され、" />
          再登録しても復元はできません
        </Point>
        <Point>
          再登録には改めて審査が必要です。
          <Strong text="通過のお約束はできません" />
        </Point>
      </Section>
      {isPaidInStore && <StoreNotice />}
      {isWebRenewalPending && <WebNotice />}
    </LeavingPage>
  );
}

/**
 * Warns but does not block, unlike the web notice: a store subscription is ended by its owner in
 * the store, and payments go on after the withdrawal if that is not done.
 */
function StoreNotice() {
  return (
    <Section heading="注意事項">
      <Text {...letters}>
        {isIos
          ? "退会される前にご自身のApple IDに紐づく「サブスクリプションのキャンセル」を必ず行ってください。"
          : "退会される前にご自身で「Google Playの定期購入の解約手続き」を必ず行ってください。"}
        <Strong isWarning text="手続きをしないと、退会後も決済が続きます" />
      </Text>
    </Section>
  );
}

/**
 * The address is put together at the press, from the environment the app runs in. A failure to
 * open it goes to the crash reporter, as nothing awaits the promise.
 */
const openMembershipPage = () => openURL(`${WEB_APP_URLS_BY_ENV[getAppEnv()]}/purchase/membership`).catch(reportError);

function WebNotice() {
  return (
    <Section heading="注意事項">
      <Text {...letters}>
        退会される前に
        <Link {...letters} inline text="Webページ" onPress={openMembershipPage} />
        から自動更新の停止を必ず行ってください。
        <Strong isWarning text="手続きをしないと、退会できません" />
      </Text>
    </Section>
  );
}
