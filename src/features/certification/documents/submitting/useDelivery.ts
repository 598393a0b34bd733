import { useApolloClient } from "@apollo/client";
import { useRef } from "react";
import { crashReporter, reportError } from "~/core/crash/crashReporter";
import { isRefusal } from "~/core/serverErrors";
import { changeHeldMember } from "~/member/current/changeHeldMember";
import { type Client, heldMember, readChangedCurrentUser } from "~/member/current/serverReads";
import { showFailureAlert } from "~/ui/overlays/alerts";
import { withLoadingAndBackIgnored } from "~/ui/waiting/loading";
import { UploadFailure } from "./uploads";

/** The field of the member's record that says how a certification stands. */
export type StatusField =
  "identificationStatus" | "incomeConfirmationStatus" | "jobCertificationStatus" | "celebrityCertificationStatus";

export type Outcome = { isAccepted: true } | { isAccepted: false; error: unknown };

export const outcomeOf = (request: Promise<unknown>) =>
  request.then(
    (): Outcome => ({ isAccepted: true }),
    (error): Outcome => ({ isAccepted: false, error }),
  );

const isCertainFailure = (error: unknown) => error instanceof UploadFailure || isRefusal(error);

async function isUnderReview(client: Client, field: StatusField) {
  return (await readChangedCurrentUser(client).catch(reportError))?.[field] === "Screening";
}

/** `doubt` remembers that an earlier attempt may have arrived. */
async function deliver(client: Client, field: StatusField, doubt: { current: boolean }, send: () => Promise<unknown>) {
  if (doubt.current && (await isUnderReview(client, field))) return;

  const wasUnderReview = heldMember(client)?.[field] === "Screening";
  try {
    await send();
  } catch (error) {
    if (isCertainFailure(error) || wasUnderReview) throw error;
    doubt.current = true;
    if (!(await isUnderReview(client, field))) throw error;
  }
}

/** Gets a submission to the operator once: a second one counts against the member, so a lost answer is looked into. */
export function useDelivery(field: StatusField) {
  const client = useApolloClient();
  const doubt = useRef(false);

  return {
    /** Runs `send` under the loading overlay. */
    deliver: (send: () => Promise<unknown>) =>
      outcomeOf(withLoadingAndBackIgnored(() => deliver(client, field, doubt, send))),

    /** Shows the review as under way, also if the record cannot be read again. */
    noteUnderReview: (alsoChanged?: { status: "Screening" }) =>
      changeHeldMember(client, () => ({ [field]: "Screening", ...alsoChanged })),
  };
}

/** Reports are made of fixed texts: the failure itself could quote what the member sent. */
export const reportText = (message: string) => crashReporter.notify({ name: "Certification", message });

export function tellFailure(error: unknown, { told, reported }: { told: string; reported: string }) {
  showFailureAlert(error, told);
  reportText(reported);
}
