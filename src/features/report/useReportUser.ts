/*
 * Holds the report form and passes its values, with the reported member's id, to the report use
 * case. The form checks itself on each change, and submitting is possible only while it is valid
 * and no report is running.
 */
import { useForm } from "react-hook-form";
import { ReportUserReason } from "~/api/generated";
import type { RootStackParamList } from "~/core/navigation/routes";
import { enumToOptions } from "~/member/master/options";
import { requestPickupRefetch } from "~/member/pickup/pickupStore";
import { useAppLoading } from "~/ui/waiting/loading";
import { useReportUsecase } from "./useReportUsecase";

type Values = { reason: ReportUserReason | null; body: string };

export function useReportUser({ targetUser, from }: RootStackParamList["ReportUser"]) {
  const { reportUser, loading } = useReportUsecase();
  const { control, formState, handleSubmit } = useForm<Values>({
    mode: "onChange",
    defaultValues: { reason: null, body: "" },
  });
  useAppLoading(loading);

  async function report({ reason, body }: Values) {
    // The reason starts as null. This check stops such a submit and narrows the type for the input
    // below.
    if (!reason) return;
    await reportUser({ targetUserId: targetUser.id, reason, body });
    // Waits for the report to end, so the pickup is not read again while the report is still on
    // its way.
    if (from === "pickup") requestPickupRefetch();
  }

  return {
    control,
    reasons: enumToOptions(ReportUserReason, "ReportUserReason"),
    canSubmit: formState.isValid && !loading,
    submit: handleSubmit(report),
  };
}
