/*
 * Asks for a rating through the provider's hook and notes which of the two ways out was taken.
 */
import { InternalReviewProvider, useInternalReview } from "~/member/rating/InternalReviewProvider";
import { Bench, note, Opener } from "../Bench";

/**
 * A component of its own because the hook has to be called below the provider that `RatingSection`
 * draws.
 */
function RatingOpener() {
  const { openInternalReview } = useInternalReview();
  const request = {
    triggerEvent: "FirstMatch",
    onStoreReview: () => note("ストア"),
    onPressInquiry: () => note("お問い合わせ"),
  } as const;
  return <Opener label="評価をお願いする" onPress={() => openInternalReview(request)} />;
}

export function RatingSection() {
  return (
    <InternalReviewProvider>
      <Bench title="評価のお願い">
        <RatingOpener />
      </Bench>
    </InternalReviewProvider>
  );
}
