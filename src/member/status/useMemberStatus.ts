/*
 * Combines the member's three review statuses with isIdentified into what a certification screen
 * needs: flags for what may be submitted, alert labels and the steps that open the next screen.
 * The values come from the current user's provider and this hook holds no state of its own, so
 * what it reads at each look shows up through that provider.
 */
import { useNavigation } from "@react-navigation/native";
import { IncomeEnum, ScreeningStatus } from "~/api/generated";
import { useOnEachLook } from "~/core/foreground/useOnEachLook";
import { showAlertDialog } from "~/ui/overlays/alerts";
import { identityCheckRoute } from "../model/identityCheckRoute";
import { isResubmittableReason } from "../model/screening";
import { useCurrentUser } from "../current/CurrentUserProvider";

/**
 * None, Failed and Rescreening leave a certification open to a new submission.
 */
const isOpen = (status: ScreeningStatus) => status !== ScreeningStatus.Screening && status !== ScreeningStatus.Passed;

/** Where the member stands in the three certifications, read again at each look. */
export function useMemberStatus() {
  const navigation = useNavigation();
  const member = useCurrentUser();
  const { currentUser, isMan, isIdentified, featureFlags } = member;

  // The verdicts are asked for only after the record has been read, and a failed record read skips
  // them.
  useOnEachLook(() => {
    member
      .refetchCurrentUser()
      .then(member.refetchLatestScreeningImage)
      .catch(() => {}); // What is held stays on screen.
  });

  // Until the record has come the status counts as None, so canSubmitIdentification is true.
  const identificationStatus = currentUser?.identificationStatus ?? ScreeningStatus.None;
  const incomeConfirmationStatus = currentUser?.incomeConfirmationStatus ?? ScreeningStatus.None;
  const jobCertificationStatus = currentUser?.jobCertificationStatus ?? ScreeningStatus.None;

  function toIdentification() {
    navigation.navigate(identityCheckRoute(featureFlags));
  }

  function toIncomeConfirmation() {
    // Identification comes first: without it the press does nothing, not even the alert about a
    // missing income.
    if (!isIdentified) return;
    const income = currentUser?.profile.income;
    if (income && income !== IncomeEnum.None) navigation.navigate("IncomeCertificationIntro");
    else showAlertDialog("年収を設定してください", "年収はプロフィール編集から設定できます");
  }

  function toJobCertification() {
    if (isIdentified) navigation.navigate("JobCertificationIntro");
  }

  return {
    isMan,
    isIdentified,
    identificationStatus,
    incomeConfirmationStatus,
    jobCertificationStatus,
    canSubmitIdentification: isOpen(identificationStatus),
    canSubmitIncomeConfirmation: isIdentified && isOpen(incomeConfirmationStatus),
    canSubmitJobCertification: isIdentified && isOpen(jobCertificationStatus),
    showAlertLabelForIdentification: isResubmittableReason(member.failedReasonForIdentification),
    showAlertLabelForIncomeConfirmation: isResubmittableReason(member.failedReasonForIncomeConfirmation),
    showAlertLabelForJobCertification: isResubmittableReason(member.failedReasonForJobCertification),
    toIdentification,
    toIncomeConfirmation,
    toJobCertification,
    toPaidPlan: () => navigation.navigate("PaidPlan"),
  };
}
