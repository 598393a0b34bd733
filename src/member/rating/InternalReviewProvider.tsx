import { useReactiveVar } from "@apollo/client";
import { createContext, type ReactNode, useContext } from "react";
import { type AppReviewTriggerEventType, useCreateAppReviewMutation } from "~/api/generated";
import { memberVar } from "~/core/signIn/memberVar";
import { Modal } from "~/ui/overlays/modal/Modal";
import { RatingCard } from "./RatingCard";

type ReviewRequest = { triggerEvent: AppReviewTriggerEventType; onStoreReview(): void; onPressInquiry(): void };

// The dialog is up while there is a request. The rate outlasts it, so that the card does not change as it fades.
const dialogVar = memberVar<{ request?: ReviewRequest; rate?: number }>({});

const inside = {
  openInternalReview(request: ReviewRequest) {
    const open = dialogVar();
    dialogVar({ request, rate: open.request && open.rate });
  },
};

const InternalReviewContext = createContext<typeof inside>({ openInternalReview() {} });

function RatingDialog() {
  const { request, rate } = useReactiveVar(dialogVar);
  const [createAppReview] = useCreateAppReviewMutation();

  function finish(choice?: "onStoreReview" | "onPressInquiry") {
    const { request, rate } = dialogVar();
    if (!request || !rate) return;
    dialogVar({ rate });
    if (choice) request[choice]();
    const appReviewCreateInput = { rate, triggerEvent: request.triggerEvent };
    createAppReview({ variables: { appReviewCreateInput } }).catch(() => {});
  }

  // On purpose without a close action: the only way out is through a star.
  return (
    <Modal isVisible={!!request}>
      <RatingCard
        rate={rate}
        onRate={(rate) => dialogVar({ ...dialogVar(), rate })}
        onLater={() => finish()}
        onReview={() => finish("onStoreReview")}
        onInquiry={() => finish("onPressInquiry")}
      />
    </Modal>
  );
}

export function InternalReviewProvider({ children }: { children: ReactNode }) {
  return (
    <InternalReviewContext value={inside}>
      {children}
      <RatingDialog />
    </InternalReviewContext>
  );
}

/** The app's own five-star dialog. Screens ask through `useReview`, which knows when it may be shown. */
export const useInternalReview = () => useContext(InternalReviewContext);
