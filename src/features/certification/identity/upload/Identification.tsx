/*
 * Draws the form by which a member hands in identity papers: the reason of an earlier refusal, the
 * accepted certificates, the pictures, the name and the birthday. Identification reads the
 * birthday on record and passes it to Form, which gets its fields, picture slots and submission
 * from useIdentityForm. A member whose papers are under review or accepted is sent away by
 * useCheckStatus.
 */
import { useUserInfoForIdentifyQuery } from "~/api/generated";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { TextInput } from "~/ui/forms/TextInput";
import { IdentifyBadgeIcon } from "~/ui/icons/drawn/badges";
import { Divider } from "~/ui/layout/Divider";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Loading } from "~/ui/waiting/LoadingOverLay";
import {
  PreviewIdentityImageCapture,
  PreviewSelfieCapture,
  SELFIE_HINT,
  SELFIE_REQUEST,
} from "../../camera/cameraSlots";
import { AvailableOfficialCertificates } from "../../camera/papers";
import { FailedReasonBox, FormEnd, FormPage, Heading, Note } from "../../documents/formPieces";
import { NameFields } from "../../documents/NameFields";
import { useCheckStatus } from "../../documents/useCheckStatus";
import { birthdayOf } from "../identityBirthday";
import { IDENTITY_FAILED_REASON_MESSAGES } from "./identityTexts";
import { useIdentityForm } from "./useIdentityForm";

/**
 * The pattern asks for the form that birthdayOf gives, with leading zeros: "1990/12/01" passes and
 * "1990/1/2" does not. Its ten characters are also the input's maxLength, so the three have to
 * change together.
 */
const birthdayRules = {
  required: "生年月日を入力してください",
  pattern: { value: /^\d{4}\/\d{2}\/\d{2}$/, message: "生年月日は正しい形式で入力してください\n例: 1990/12/01" },
};

export function Identification() {
  useCheckStatus({ status: "identificationStatus" });
  const { failedReasonForIdentification } = useCurrentUser();
  const { data, loading } = useUserInfoForIdentifyQuery({ fetchPolicy: "no-cache" });

  // Form is mounted only once the query has ended, so that useIdentityForm has the birthday on its
  // first call. A record of 1990-12-01T00:00:00+09:00 arrives there as "1990/12/01". If the query
  // failed, birthdayOf gives an empty text and the member types the date.
  return (
    <FormPage>
      <Layout gap={16}>
        <FailedReasonBox reason={failedReasonForIdentification} messages={IDENTITY_FAILED_REASON_MESSAGES} />
        <Layout flexDirection="row" alignItems="center" gap={8}>
          <IdentifyBadgeIcon size={24} />
          <Text lineHeight={24} style={{ flexShrink: 1 }}>
            本人確認バッジを取得できます
          </Text>
        </Layout>
        <Divider />
        <AvailableOfficialCertificates />
      </Layout>
      {loading ? <Loading /> : <Form birthday={birthdayOf(data)} />}
    </FormPage>
  );
}

function Form({ birthday }: { birthday: string }) {
  // `selfie` can be missing, and then its request and hint go with it, so that the form does not
  // ask for a picture it has no slot for. `canSubmit` alone decides whether the button at the end
  // can be pressed.
  const { control, errors, paper, selfie, canSubmit, submit } = useIdentityForm(birthday);
  return (
    <>
      <Layout gap={32}>
        <PreviewIdentityImageCapture {...paper} />
        {selfie && (
          <Layout gap={8}>
            <PreviewSelfieCapture {...selfie} />
            <Heading fontWeight="bold" style={{ marginTop: 8 }}>
              {SELFIE_REQUEST}
            </Heading>
            <Note>{SELFIE_HINT}</Note>
          </Layout>
        )}
        <NameFields control={control} />
        <Layout gap={16}>
          <TextInput
            control={control}
            name="birthday"
            rules={birthdayRules}
            errors={errors}
            showErrorMessages
            label="生年月日"
            labelStyle={{ fontSize: 12 }}
            placeholder="1990/12/01"
            maxLength={10}
          />
          <Note>{"本人確認書類と異なる場合は審査に通過できません。\n正しい情報に修正してから提出してください"}</Note>
        </Layout>
      </Layout>
      <FormEnd label="本人確認書類を提出する" disabled={!canSubmit} onPress={submit} />
    </>
  );
}
