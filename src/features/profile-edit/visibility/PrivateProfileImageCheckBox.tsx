/*
 * Lets a member choose who sees their photos, through a check box and, for those who may use
 * Private, a pair of radio options that slides out below it. Both controls pass their choice to
 * `request` from usePhotoPrivacy, which either reports it to the caller or holds it until the
 * modal is answered. What they display comes from the caller's value.
 */
import { Gender, ProfileImagePublicSettingEnum } from "~/api/generated";
import { CheckBoxWithLabel } from "~/ui/forms/CheckBox";
import { RadioSelectWithLabel } from "~/ui/forms/RadioSelect";
import { InfoIcon } from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { AlertBoxContainer } from "~/ui/notices/AlertBox";
import { theme } from "~/ui/theme/colors";
import { ConfirmPrivateSettingChangeModal } from "./ConfirmPrivateSettingChangeModal";
import { SlidingSection } from "./SlidingSection";
import { type PhotoPrivacyOptions, usePhotoPrivacy } from "./usePhotoPrivacy";

const { All, Matched, Private } = ProfileImagePublicSettingEnum;

/** Where the check box's label begins. */
const INDENT_PX = 28;

/** Who sees the member's photos unblurred. It saves nothing: the choice goes to the caller's form. */
export function PrivateProfileImageCheckBox({ gender, ...options }: PhotoPrivacyOptions & { gender?: Gender }) {
  const { isCelebrityRegistration } = options;
  // While a request waits for its answer, `selected` stays as it was. If a member with only the
  // old right unticks the box, it remains ticked and the modal opens; confirming passes All to the
  // caller, declining leaves Private.
  const { selected, mayUsePrivate, request, isAsking, confirm, decline } = usePhotoPrivacy(options);

  // Ticking the box gives Matched, so Private is reached only through the radio options. Both
  // count as ticked.
  return (
    <Layout>
      <CheckBoxWithLabel
        size={20}
        label={mayUsePrivate ? "写真を秘密にする" : "マッチングするまで写真を秘密にする"}
        labelStyle={{ fontSize: 14 }}
        value={selected !== All}
        onChange={(isTicked) => request(isTicked ? Matched : All)}
      />
      <Layout mt={6} ml={INDENT_PX}>
        <Text fontSize={12} lineHeight={18} color={theme.colors.text.secondary}>
          {"アップロードした写真にはぼかしが入ります。\nただし、マッチング率が下がる可能性があります"}
        </Text>
      </Layout>
      {mayUsePrivate && (
        <>
          <SlidingSection isOpen={selected !== All}>
            <Layout p={6} pt={12} pl={INDENT_PX}>
              <RadioSelectWithLabel
                options={[
                  { label: "マッチングしたお相手には公開する", value: Matched },
                  {
                    label: isCelebrityRegistration ? "全員に秘密にする（著名人限定）" : "全員に秘密にする",
                    value: Private,
                  },
                ]}
                selectedValue={selected}
                onChange={request}
              />
            </Layout>
          </SlidingSection>
          {isCelebrityRegistration && gender && selected === Private && <IfPassedAsOrdinaryMember gender={gender} />}
          <ConfirmPrivateSettingChangeModal isVisible={isAsking} onPressConfirm={confirm} onPressClose={decline} />
        </>
      )}
    </Layout>
  );
}

/**
 * Appears only in a celebrity registration, once the gender is known and Private is selected,
 * because that choice depends on passing as a celebrity.
 */
function IfPassedAsOrdinaryMember({ gender }: { gender: Gender }) {
  // Any gender other than Man gets the name of the ladies' plan.
  const plan = gender === Gender.Man ? "プラチナプラン" : "レディースプラン";
  return (
    <AlertBoxContainer type="infoWithoutShadow" style={{ marginTop: 12, paddingHorizontal: 12, gap: 8 }}>
      <InfoIcon size={18} />
      <Text fontSize={12} lineHeight={18} style={{ flex: 1 }}>
        {`一般会員として審査通過した場合は「マッチングしたお相手には公開する」に設定されます。${plan}に加入で非公開も可能です`}
      </Text>
    </AlertBoxContainer>
  );
}
