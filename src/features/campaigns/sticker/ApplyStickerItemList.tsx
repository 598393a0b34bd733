/*
 * Lists the member's profile and certification items, each with its state and a way to the
 * matching screen. The statuses come from one hook, are turned into row data, and are then drawn
 * by a single `map`. Everybody gets the profile and identity rows; men also get job and income.
 */
import type { ComponentType } from "react";
import { ScreeningStatus } from "~/api/generated";
import type { PlainRouteName } from "~/core/navigation/routes";
import { useOpenRoute } from "~/core/navigation/useOpenRoute";
import { documentRoad } from "~/member/model/certificationRoads";
import { useMemberStatus } from "~/member/status/useMemberStatus";
import { IdentifyBadgeIcon, IncomeConfirmBadgeIcon, JobCertifyBadgeIcon } from "~/ui/icons/drawn/badges";
import { IdentifyNotYetBadgeIcon, RightIcon } from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { ListItem } from "~/ui/press/ListItem";
import { theme } from "~/ui/theme/colors";

const { colors } = theme;

/**
 * `name` is also the React key and must be unique. A row without `disabled` can be pressed.
 */
type Row = {
  name: string;
  Icon: ComponentType<{ size?: number }>;
  to: PlainRouteName;
  state: string;
  disabled?: boolean;
};

/**
 * `Passed` gives "済" and a locked row. `Screening` still reads "未" but is locked too, as there is
 * nothing to hand in meanwhile. Any other status gives "未" and a row that opens its screen.
 */
const standing = (status: ScreeningStatus) => ({
  state: status === ScreeningStatus.Passed ? "済" : "未",
  disabled: status === ScreeningStatus.Screening || status === ScreeningStatus.Passed,
});

/** Only informs and leads on: whether the member may apply is the server's to say. */
export function ApplyStickerItemList() {
  const open = useOpenRoute();
  const { isMan, isIdentified, identificationStatus, jobCertificationStatus, incomeConfirmationStatus } =
    useMemberStatus();
  // The profile row has no screening status: its state is a fixed label and it stays pressable.
  const forEverybody: Row[] = [
    { name: "プロフィール編集", Icon: IdentifyNotYetBadgeIcon, to: "MyProfileEdit", state: "編集" },
    { name: "本人確認", Icon: IdentifyBadgeIcon, to: "MemberStatus", ...standing(identificationStatus) },
  ];
  // Built for every member but added to the list only when `isMan` is true. `documentRoad` picks
  // the destination from the intro route, the identity check and the item's own status, so the
  // target need not be the intro itself.
  const forMen: Row[] = [
    {
      name: "職業証明",
      Icon: JobCertifyBadgeIcon,
      to: documentRoad("JobCertificationIntro", { isIdentified, status: jobCertificationStatus }),
      ...standing(jobCertificationStatus),
    },
    {
      name: "年収証明",
      Icon: IncomeConfirmBadgeIcon,
      to: documentRoad("IncomeCertificationIntro", { isIdentified, status: incomeConfirmationStatus }),
      ...standing(incomeConfirmationStatus),
    },
  ];

  // Only the first row draws a top border, as each row draws its bottom one: four rows give five
  // lines, two rows give three. A locked row loses both its touch effect and its handler, and its
  // text and arrow turn to the muted colours.
  return (
    <Layout>
      {[...forEverybody, ...(isMan ? forMen : [])].map(({ name, Icon, to, state, disabled }, place) => (
        <ListItem
          key={name}
          subText={name}
          height={54}
          showBorderTop={place === 0}
          showBorderBottom
          effectDisabled={disabled}
          onPress={disabled ? undefined : () => open(to)}
          renderLeftSide={() => <Icon size={20} />}
          renderRightSide={() => (
            <Layout flexDirection="row" alignItems="center" gap={4}>
              <Text fontSize={14} color={disabled ? colors.text.disable : colors.text.primary}>
                {state}
              </Text>
              <RightIcon size={16} color={disabled ? colors.icon.secondary : colors.icon.active} />
            </Layout>
          )}
        />
      ))}
    </Layout>
  );
}
