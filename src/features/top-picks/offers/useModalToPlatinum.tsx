/*
 * Offers the Platinum plan in a card modal whose button leads on to the screen of the paid plan.
 */
import { useToPaidPlanScreen } from "~/member/status/useToPaidPlanScreen";
import { closeModal } from "~/ui/overlays/modal/modalHost";
import { openCardModal } from "~/ui/overlays/modal/openCardModal";
import picture from "../../../../assets/images/topPicks/topPicksModal/illust_top_picks_detail.webp";
import { TopPicksModalContentTemplate } from "./TopPicksModalContentTemplate";

/** For a man without Platinum who has pressed a top pick. */
export function useModalToPlatinum() {
  const { directToPaidPlatinumPlan } = useToPaidPlanScreen();

  function showModalToPlatinum() {
    // The way to the plan is handed to `closeModal` as `onClosed` instead of being called on the
    // press, which ties it to the end of the modal. The close button passes no such step, so the
    // member stays on the grid.
    openCardModal({
      id: "TopPicksModalForUnavailable",
      renderContent: () => (
        <TopPicksModalContentTemplate
          title="プラチナプラン"
          picture={picture}
          description={"お相手のプロフィールを\n確認することができます"}
          buttonLabel="詳細を見る"
          onPress={() => closeModal({ onClosed: directToPaidPlatinumPlan })}
          onPressClose={() => closeModal()}
        />
      ),
    });
  }

  return { showModalToPlatinum };
}
