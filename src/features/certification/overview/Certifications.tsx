/*
 * Lays out the overview of a member's certifications: a row each for identity, job and income, and
 * below them the celebrity box when it is offered. The statuses, permissions and press handlers
 * come from one hook, so this component only pairs them with titles and badges. A row is told
 * separately whether it can be pressed and whether a better picture would help, since a refusal
 * does not settle either by itself.
 */
import type { RootRouteProp } from "~/core/navigation/routes";
import { IdentifyBadgeIcon, IncomeConfirmBadgeIcon, JobCertifyBadgeIcon } from "~/ui/icons/drawn/badges";
import { IdentifyNotYetBadgeIcon, IncomeConfirmNotYetBadgeIcon, JobCertifyNotYetBadgeIcon } from "~/ui/icons/plain";
import { ScreenTemplate } from "~/ui/layout/ScreenTemplate";
import { CelebrityCertificationBox } from "./CelebrityCertificationBox";
import { CertificationRow } from "./CertificationRow";
import { useCertifications } from "./useCertifications";

export function Certifications({ route }: { route: RootRouteProp<"MemberStatus"> }) {
  // The route may come without params. The flag is then undefined, the hook's default of false
  // applies, and the opening is no occasion for a rating prompt. Only a route that carries a true
  // flag can lead to one.
  const screen = useCertifications(route.params?.isFirstIdentificationImageSubmitted);

  return (
    // With three notes under its rows, the box no longer fits on a small phone.
    <ScreenTemplate enableScrollView enableScroll>
      <CertificationRow
        title="本人確認"
        content="利用するには本人確認が必要です"
        PassedIcon={IdentifyBadgeIcon}
        NotYetIcon={IdentifyNotYetBadgeIcon}
        status={screen.identificationStatus}
        canSubmit={screen.canSubmitIdentification}
        isMendable={screen.showAlertLabelForIdentification}
        onPress={screen.toIdentification}
        renderBorder
      />
      <CertificationRow
        title="職業証明"
        content={"希望職業の追加紹介3名に加え、\n信頼性向上でマッチング率がアップ"}
        PassedIcon={JobCertifyBadgeIcon}
        NotYetIcon={JobCertifyNotYetBadgeIcon}
        status={screen.jobCertificationStatus}
        canSubmit={screen.canSubmitJobCertification}
        isMendable={screen.showAlertLabelForJobCertification}
        onPress={screen.toJobCertification}
        renderBorder
      />
      <CertificationRow
        title="年収証明"
        content={"希望職業の追加紹介2名に加え、\n信頼性向上でマッチング率がアップ"}
        PassedIcon={IncomeConfirmBadgeIcon}
        NotYetIcon={IncomeConfirmNotYetBadgeIcon}
        status={screen.incomeConfirmationStatus}
        canSubmit={screen.canSubmitIncomeConfirmation}
        isMendable={screen.showAlertLabelForIncomeConfirmation}
        onPress={screen.toIncomeConfirmation}
      />
      {screen.offersCelebrity && <CelebrityCertificationBox onPress={screen.toCelebrity} />}
    </ScreenTemplate>
  );
}
