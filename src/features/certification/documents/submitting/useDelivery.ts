import { useApolloClient } from "@apollo/client";
import type { ScreeningStatus } from "~/api/generated";
import { crashReporter } from "~/core/crash/crashReporter";
import { sendOnce } from "~/core/requests/sendOnce";
import { changeHeldMember } from "~/member/current/changeHeldMember";
import { heldMember, readChangedCurrentUser } from "~/member/current/serverReads";
import { showFailureAlert } from "~/ui/overlays/alerts";
import { withLoadingAndBackIgnored } from "~/ui/waiting/loading";

/** The field of the member's record that says how a certification stands. */
export type StatusField =
  "identificationStatus" | "incomeConfirmationStatus" | "jobCertificationStatus" | "celebrityCertificationStatus";

/** The operator has the documents, or has accepted them already: there is nothing to hand in. */
export const isHandedIn = (status: ScreeningStatus | null | undefined) => status === "Screening" || status === "Passed";

/** Gets a submission to the operator once: a second one counts against the member. */
export function useDelivery(field: StatusField) {
  const client = useApolloClient();
  // A celebrity may have to apply again although this field still says "Passed".
  const isCelebrity = field === "celebrityCertificationStatus";
  const isThere = (status: ScreeningStatus | null | undefined) =>
    isCelebrity ? status === "Screening" : isHandedIn(status);
  const hasArrived = async () => isThere((await readChangedCurrentUser(client))?.[field]);

  // Another phone may have sent them, or the operator just accepted them: a second set would open the review anew.
  const sendUnlessThere = async (send: () => Promise<unknown>) => (await hasArrived()) || send();

  /** Runs `send`, and `leave` once the documents have arrived, under the loading overlay. */
  return (send: () => Promise<unknown>, leave: () => unknown) =>
    withLoadingAndBackIgnored(async () => {
      const outcome = await sendOnce({
        name: field,
        send: isCelebrity ? send : () => sendUnlessThere(send),
        hasArrived,
      });
      if (outcome.kind !== "done") return outcome;

      // The review shows as under way, also if the record cannot be read again.
      if (!isThere(heldMember(client)?.[field])) changeHeldMember(client, () => ({ [field]: "Screening" }));
      await leave();
      return outcome;
    });
}

/** Reports are made of fixed texts: the failure itself could quote what the member sent. */
export const reportText = (message: string) => crashReporter.notify({ name: "Certification", message });

export function tellFailure(error: unknown, { told, reported }: { told: string; reported: string }) {
  showFailureAlert(error, told);
  reportText(reported);
}
