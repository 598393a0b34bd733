/*
 * Wraps a screen's submit function with what both reward-code screens need: one submission at a
 * time, a lock after repeated failures, a loading state and an alert for whatever is thrown. The
 * failures live in this hook's state and are judged by the rules in attempts.
 */
import { ApolloError } from "@apollo/client";
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { navigateWithReset } from "~/core/navigation/go";
import { showAlert, showAlertDialogWithError } from "~/ui/overlays/alerts";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { withLoadingAndBackIgnored } from "~/ui/waiting/loading";
import { isLocked, noFailures, withFailure } from "./attempts";

export type CodeValues = { code: string };

/** Checks or applies the code and confirms it. What it throws is shown, and counts as a failure. */
export type SubmitCode = (values: CodeValues) => Promise<void>;

/**
 * ApolloError is tested first because it is an Error as well. A thrown value that is no Error, or
 * one with an empty message, gets the general text.
 */
function tellFailure(error: unknown) {
  if (error instanceof ApolloError) showAlertDialogWithError(error);
  else showAlert({ title: (error instanceof Error && error.message) || "エラーが発生しました" });
}

/** The submissions of the reward-code form, on both of its screens. */
export function useRegistrationReferralCodeInputScreen({ onSubmit }: { onSubmit: SubmitCode }) {
  const navigation = useNavigation();
  const [autoFocus, setAutoFocus] = useState(true);
  const [failures, setFailures] = useState(noFailures);

  const submission = useOneAtATime(async (values: CodeValues) => {
    setAutoFocus(false);
    // After five failures with less than ten minutes between them, the sixth try ends here. It
    // never reaches onSubmit and is not counted, so trying during the lock does not lengthen the
    // wait.
    if (isLocked(failures, Date.now())) {
      return showAlert({ title: "複数回入力に失敗しました", message: "しばらくしてから再度お試しください" });
    }
    try {
      await withLoadingAndBackIgnored(() => onSubmit(values));
    } catch (error) {
      // Whatever onSubmit throws counts, a lost connection as much as an unknown code. If the last
      // failure is ten minutes old or more, the count restarts at 1.
      setFailures(withFailure(failures, Date.now()));
      tellFailure(error);
    }
  });

  return { autoFocus, onSubmit: submission.run, onPressNext: () => navigateWithReset(navigation, "Welcome") };
}
