/*
 * Draws the basic part of the profile: picker rows, two place details that go through screening,
 * and the height. The picker rows take their value from the form through `control`, while the
 * detail boxes are also given the screened item from the record. Height has a row of its own
 * because its values are numbers and its empty choice needs a detour.
 */
import { useController } from "react-hook-form";
import { BloodType, BodyShape, Prefecture, Sibling } from "~/api/generated";
import { NOT_SET } from "~/member/labels/labels";
import { enumToOptions, heightOptions } from "~/member/master/options";
import { Picker } from "~/ui/forms/Picker";
import { Layout } from "~/ui/layout/Layout";
import { ProfileItemWithScreeningInputBox } from "../rows/ProfileItemWithScreeningInputBox";
import { ProfileSectionLabel } from "../rows/ProfileSectionLabel";
import { rowLook } from "../rows/rowLook";
import { getProfileItemWithScreeningTypeLabel } from "../texts/profileItemTypes";
import { ChoiceRow, RequiredChoiceRow, type SectionProps } from "./fieldRows";
import { firstFillBadge } from "./firstFill";
import { useProfileMasterOptions } from "./profileMasterOptions";

/**
 * These lists are built once, when the module loads, since they depend on nothing from the member.
 * The communication types come from master data and so have to be read through a hook.
 */
const bodyShapes = enumToOptions(BodyShape, "BodyShape");
const bloodTypes = enumToOptions(BloodType, "BloodType");
const prefectures = enumToOptions(Prefecture, "Prefecture");
const siblings = enumToOptions(Sibling, "Sibling");

export function BasicInfoForm(section: SectionProps) {
  // The whole `section` is kept as well, because the rows and the badges need its `currentUser`
  // and `isFromRegistration`.
  const { control, currentUser } = section;
  const { communicationTypeOptions } = useProfileMasterOptions();
  return (
    <Layout>
      <ProfileSectionLabel>基本情報</ProfileSectionLabel>
      <ChoiceRow
        {...section}
        name="communicationType"
        label="希望のやりとり"
        icon="communicationType"
        items={communicationTypeOptions}
      />
      <HeightRow {...section} />
      <ChoiceRow {...section} name="bodyShape" label="体型" icon="weight" items={bodyShapes} />
      <ChoiceRow {...section} name="bloodType" label="血液型" icon="blood" items={bloodTypes} />
      <RequiredChoiceRow
        {...section}
        name="residencePrefecture"
        label="居住地"
        icon="residencePrefecture"
        items={prefectures}
      />
      <ProfileItemWithScreeningInputBox
        control={control}
        name="residencePrefectureDetail"
        title={getProfileItemWithScreeningTypeLabel("ResidencePrefectureDetail")}
        titleIcon="residencePrefecture"
        profileItemWithScreening={currentUser.profile.residencePrefectureDetailForMe}
        badge={firstFillBadge(section, "residencePrefectureDetail")}
      />
      <ChoiceRow {...section} name="birthPrefecture" label="出身地" icon="birthPrefecture" items={prefectures} />
      <ProfileItemWithScreeningInputBox
        control={control}
        name="birthPrefectureDetail"
        title={getProfileItemWithScreeningTypeLabel("BirthPrefectureDetail")}
        titleIcon="birthPrefecture"
        profileItemWithScreening={currentUser.profile.birthPrefectureDetailForMe}
        badge={firstFillBadge(section, "birthPrefectureDetail")}
      />
      <ChoiceRow {...section} name="sibling" label="兄弟・姉妹" icon="sibling" items={siblings} />
    </Layout>
  );
}

/** The picker never commits an empty choice, so "未設定" travels as this. */
const NO_HEIGHT = -1;
/**
 * An option of 170 keeps its value, and only the one without a height becomes -1. `??` is used so
 * that nothing but null or undefined is replaced.
 */
const heights = heightOptions().map(({ label, value }) => ({ label, value: value ?? NO_HEIGHT }));

/**
 * Binds the field a second time, beside the picker, to be able to write null to it. When the empty
 * choice is made, the picker finishes with -1 and `onComplete` puts null in its place; without
 * that step -1 would be sent as a height. The form then holds null, as it does for a record
 * without a height. No option has the value null, so the picker is given a placeholder for that
 * state.
 */
function HeightRow(section: SectionProps) {
  const { control } = section;
  const { field } = useController({ control, name: "height" });
  return (
    <Picker
      {...rowLook("身長", "height")}
      control={control}
      name="height"
      items={heights}
      placeholder={NOT_SET}
      renderLabel={firstFillBadge(section, "height")}
      onComplete={(height) => height === NO_HEIGHT && field.onChange(null)}
    />
  );
}
