/*
 * The last form step of the celebrity application: it collects the activity texts and an official
 * document, then submits. What is typed lives twice, in react-hook-form for validation and in the
 * shared record, which outlasts the screen. The fields begin with what the record holds and write
 * every change back to it. The document's picture is kept in the record alone.
 */
import { useState } from "react";
import { useForm, useFormState } from "react-hook-form";
import { StyleSheet } from "react-native";
import { Plus } from "~/features/profile-edit/photos/photoIcons";
import { TextInput } from "~/ui/forms/TextInput";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { theme } from "~/ui/theme/colors";
import { FormEnd, FormPage, Heading, Note } from "../documents/formPieces";
import { notBlank } from "../documents/NameFields";
import { SLOT_WIDTH } from "../documents/pictures/PictureSlot";
import { PreviewImagePicker } from "../documents/pictures/PreviewImagePicker";
import { type ActivityTexts, celebrityFormVar, updateFormData, useFormPicture } from "./celebrityForm";
import { useSubmitCelebrityCertification } from "./useSubmitCelebrityCertification";

const { colors } = theme;

/**
 * Gives a function that renders the note, since `renderDescription` is passed a function and not
 * an element.
 */
const note = (text: string) => () => <Note style={{ marginVertical: 4 }}>{text}</Note>;

export function CelebrityAdditionalInfo() {
  // Reads the record once, as the step opens. Later changes come from the fields themselves, so
  // this component does not subscribe to it.
  const [{ stageName, snsAccountUrl, invitationCode, remarks }] = useState(() => celebrityFormVar());
  const defaultValues = { stageName, snsAccountUrl, invitationCode, remarks };
  // Validating at every change keeps `isValid` in step with the typing, and with it the button at
  // the end.
  const { control } = useForm<ActivityTexts>({ mode: "onChange", defaultValues });
  const { isValid } = useFormState({ control });
  const submission = useSubmitCelebrityCertification();

  // Ties an input to both stores: `control` and `name` to the form, `onChange` to the record. The
  // name serves as the key in both, so the two must use the same field names.
  const field = (name: keyof ActivityTexts) => ({
    control,
    name,
    onChange: (text: string) => updateFormData({ [name]: text }),
  });

  // The button waits for the stage name and the account URL, the two fields with rules, and is
  // locked while a submission runs. The code, the remarks and the official document do not hold it
  // back.
  return (
    <FormPage>
      <Heading fontWeight="bold">著名人認証のため、以下の項目をご入力ください</Heading>
      <Layout gap={32}>
        <TextInput
          {...field("stageName")}
          label="活動名"
          required
          rules={notBlank}
          renderDescription={note("本名で活動されている方は本名をご入力ください")}
        />
        <OfficialDocumentImageForm />
        <TextInput
          {...field("snsAccountUrl")}
          label="SNSアカウントのURL"
          required
          rules={notBlank}
          placeholder="XやInstagramのURL"
          autoCapitalize="none"
          keyboardType="url"
        />
        <TextInput
          {...field("invitationCode")}
          label="招待コード"
          renderDescription={note("招待コードをお持ちの方はご入力ください")}
        />
        <TextInput
          {...field("remarks")}
          label="備考"
          placeholder="ご入力ください"
          multiline
          numberOfLines={4}
          style={{ minHeight: 80, maxHeight: 120 }}
          renderDescription={note("活動の実績や経歴などについて補足がある場合は記載ください")}
        />
      </Layout>
      <FormEnd label="著名人認証を申請する" disabled={!isValid || submission.busy} onPress={submission.run} />
    </FormPage>
  );
}

const officialDocuments = [
  "・所属事務所/チーム契約書 (芸能、アスリートなど)",
  "・広告代理店契約書 (インフルエンサーなど)",
  "・その他の活動名と本名が照合できる書類",
];

function OfficialDocumentImageForm() {
  // Subscribes to the record, so a picture that is chosen or removed redraws this part.
  const slot = useFormPicture("officialDocument");
  // The placeholder is drawn only while there is no picture, and lets touches through so that a
  // press on it reaches the picker. The empty slot is 16:9.
  return (
    <Layout>
      <Text bold fontSize={14}>
        活動名とご本人を確認できる公式書類
      </Text>
      <Note style={{ marginTop: 4, marginBottom: 12 }}>活動名と本名が異なる方は、必ずご提出ください</Note>
      <PreviewImagePicker
        {...slot}
        allowsEditing
        emptySize={{ width: SLOT_WIDTH, height: (SLOT_WIDTH * 9) / 16 }}
        isFixed
      >
        {!slot.picture && (
          <Layout pointerEvents="none" style={styles.placeholder}>
            <Plus size={48} />
            <Text fontSize={12} lineHeight={18} color={colors.text.secondary}>
              {officialDocuments.join("\n")}
            </Text>
          </Layout>
        )}
      </PreviewImagePicker>
    </Layout>
  );
}

/**
 * Stretched over the whole empty slot, so its dashed border follows the size given to the picker.
 */
const styles = StyleSheet.create({
  placeholder: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    borderWidth: 1,
    borderStyle: "dashed",
    borderRadius: 8,
    borderColor: colors.border.primary,
    backgroundColor: colors.white,
  },
});
