/*
 * Chooses between two rows for one screened text by the status of its item. While that is
 * "Screening", the row shows the stored text and a tap brings up an alert. Otherwise it is a text
 * field, tied to the form by `control` and `name` and starting from the stored text.
 */
import type { ReactNode } from "react";
import type { Control } from "react-hook-form";
import type { UpdateProfileInput } from "~/api/generated";
import type { ProfileItemWithScreening } from "~/api/records";
import { getStatusLabelProps } from "~/features/profile/model/profileTexts";
import { TextInput } from "~/ui/forms/TextInput";
import type { IconName } from "~/ui/icons/iconNames";
import { getProfileItemWithScreeningFirstValue, SCREENED_TEXT_MAX_LENGTH } from "../texts/profileItemTypes";
import { PressableRow, RowValue } from "./PressableRow";
import { textRowLook } from "./rowLook";
import { showUnderCheckAlert } from "./screeningAlerts";
import { TicketBonusIcon } from "./TicketBonusIcon";

type Props = {
  title: string;
  titleIcon: IconName;
  control: Control<UpdateProfileInput>;
  /**
   * Both are fields of `UpdateProfileInput`, so what is typed goes into the form under the name
   * that the save sends.
   */
  name: "residencePrefectureDetail" | "birthPrefectureDetail";
  profileItemWithScreening: ProfileItemWithScreening | null | undefined;
  /** Takes the placeholder's place. */
  badge?: ReactNode;
};

/** The row of one screened text, which is typed in place unless it is being screened. */
export function ProfileItemWithScreeningInputBox(props: Props) {
  // `badge` goes to the text field alone; the row under screening has its own mark, "+1".
  const { title, titleIcon, profileItemWithScreening: item } = props;
  const storedText = getProfileItemWithScreeningFirstValue(item);
  const status = getStatusLabelProps(item);

  // An item that is null or undefined has no status, and so gets the text field, with the
  // placeholder if there is no stored text.
  if (item?.status === "Screening") {
    return (
      <PressableRow title={title} icon={titleIcon} status={status} onPress={showUnderCheckAlert}>
        <RowValue text={storedText} />
        <TicketBonusIcon value={1} />
      </PressableRow>
    );
  }
  return (
    <TextInput
      {...textRowLook(title, titleIcon)}
      control={props.control}
      name={props.name}
      defaultValue={storedText}
      maxLength={SCREENED_TEXT_MAX_LENGTH}
      placeholder="未入力"
      statusLabelProps={status}
      renderPlaceHolder={props.badge}
    />
  );
}
