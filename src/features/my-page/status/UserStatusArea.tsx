/*
 * Lays out a row of status boxes: the ticket count, three certifications and, for certified
 * celebrities, one more. What the member already holds comes from the current user, while the
 * progress of each certification comes from the member status and only helps to choose where a
 * press leads. `CertificationBox` turns these into the label and the pressable state that
 * `StatusBox` draws, so the three certifications behave alike.
 */
import type { ComponentType } from "react";
import type { PlainRouteName } from "~/core/navigation/routes";
import { useOpenRoute } from "~/core/navigation/useOpenRoute";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { documentRoad, identityRoad } from "~/member/model/certificationRoads";
import { useMemberStatus } from "~/member/status/useMemberStatus";
import { useTicket } from "~/member/tickets/TicketProvider";
import {
  IdentifyBadgeIcon,
  IncomeConfirmBadgeIcon,
  JobCertifyBadgeIcon,
  NotYetIdentifiedIconWithAlert,
} from "~/ui/icons/drawn/badges";
import { TicketIcon } from "~/ui/icons/drawn/marks";
import type { IconProps } from "~/ui/icons/iconProps";
import { CelebrityIcon, IncomeConfirmNotYetBadgeIcon, JobCertifyNotYetBadgeIcon } from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { theme } from "~/ui/theme/colors";
import { StatusBox } from "./StatusBox";

const ICON_SIZE = 18;

export function UserStatusArea() {
  const open = useOpenRoute();
  const { totalTicketCount } = useTicket();
  // These flags decide the label, the icon and whether a box can be pressed. `isIdentified` also
  // goes into the road of both document certifications, so a change to it affects three boxes and
  // not just its own.
  const { currentUser, featureFlags, isIdentified, isJobCertified, isIncomeConfirmed } = useCurrentUser();
  const { identificationStatus, jobCertificationStatus, incomeConfirmationStatus } = useMemberStatus();

  // An unknown ticket count shows "-", but a count of 0 shows "0", because `??` replaces only null
  // and undefined. The celebrity box gets no handler, so it is drawn as plain information.
  return (
    <Layout flexDirection="row" gap={8}>
      <StatusBox
        title="チケット"
        variant="filled"
        icon={<TicketIcon size={ICON_SIZE} />}
        label={String(totalTicketCount ?? "-")}
        onPress={() => open("PaidTicket")}
      />
      <CertificationBox
        title="本人確認"
        isHeld={isIdentified}
        Icon={isIdentified ? IdentifyBadgeIcon : NotYetIdentifiedIconWithAlert}
        road={identityRoad(identificationStatus, featureFlags)}
      />
      <CertificationBox
        title="職業証明"
        isHeld={isJobCertified}
        Icon={isJobCertified ? JobCertifyBadgeIcon : JobCertifyNotYetBadgeIcon}
        road={documentRoad("JobCertificationIntro", { isIdentified, status: jobCertificationStatus })}
      />
      <CertificationBox
        title="年収証明"
        isHeld={isIncomeConfirmed}
        Icon={isIncomeConfirmed ? IncomeConfirmBadgeIcon : IncomeConfirmNotYetBadgeIcon}
        road={documentRoad("IncomeCertificationIntro", { isIdentified, status: incomeConfirmationStatus })}
      />
      {!!currentUser?.isCelebrityCertified && (
        <StatusBox title="著名人" icon={<CelebrityIcon size={ICON_SIZE} color={theme.colors.red} />} label="済" />
      )}
    </Layout>
  );
}

/**
 * `road` is worked out by the parent at each draw, also for a certification already held, where
 * the disabled box leaves it unused.
 */
type BoxProps = { title: string; isHeld: boolean; Icon: ComponentType<IconProps>; road: PlainRouteName };

/**
 * Passes the handler even when the certification is held and relies on `disabled` to stop the
 * press. `StatusBox` then drops the "+" and the outline, so "済" appears plain and "未" invites.
 */
function CertificationBox({ title, isHeld, Icon, road }: BoxProps) {
  const open = useOpenRoute();
  return (
    <StatusBox
      title={title}
      icon={<Icon size={ICON_SIZE} />}
      label={isHeld ? "済" : "未"}
      disabled={isHeld}
      onPress={() => open(road)}
    />
  );
}
