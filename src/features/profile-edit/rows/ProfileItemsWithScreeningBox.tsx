import { useNavigation } from "@react-navigation/native";
import type { ReactNode } from "react";
import type { ProfileItemWithScreening } from "~/api/records";
import type { RootNavigationProp } from "~/core/navigation/routes";
import { getStatusLabelProps } from "~/features/profile/model/profileTexts";
import { NOT_SET } from "~/member/labels/labels";
import type { IconName } from "~/ui/icons/iconNames";
import { PressableRow, RowChevron, RowValue } from "./PressableRow";
import { showUnderCheckAlert } from "./screeningAlerts";

type Props = {
  title: string;
  titleIcon: IconName;
  profileItemWithScreening: ProfileItemWithScreening | null | undefined;
  inputScreenName: "QualificationInput";
  /** An applicant is not told about the screening, and may go on changing the item. */
  isFromRegistration?: boolean;
  /** Takes the place of the chevron and of "未設定". */
  badge?: ReactNode;
};

/** The row of a screened list, which is edited on a screen of its own. */
export function ProfileItemsWithScreeningBox(props: Props) {
  const { profileItemWithScreening: item, isFromRegistration, badge } = props;
  const navigation = useNavigation<RootNavigationProp>();

  function open() {
    if (!isFromRegistration && item?.status === "Screening") showUnderCheckAlert();
    else navigation.navigate(props.inputScreenName);
  }

  return (
    <PressableRow
      title={props.title}
      icon={props.titleIcon}
      status={isFromRegistration ? undefined : getStatusLabelProps(item)}
      onPress={open}
    >
      <RowValue text={item?.values.join(",")} placeholder={badge ? "" : NOT_SET} lines={2} />
      {badge ?? <RowChevron />}
    </PressableRow>
  );
}
