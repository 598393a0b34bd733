/*
 * Shows the form that proposes a new tag, with a name and a category. The route may bring a name,
 * such as the word just searched for, to start from. useHobbyTagCreateInput owns the form and its
 * save; the two fields only register with the control it returns, and their rules decide whether
 * the form is valid.
 */
import type { RootRouteProp } from "~/core/navigation/routes";
import { isEmptyStrAfterTrim } from "~/core/text/textChecks";
import { masterToOptions } from "~/member/master/options";
import { useMasterData } from "~/member/master/useMasterData";
import { WithMasterData } from "~/member/master/WithMasterData";
import { Picker } from "~/ui/forms/Picker";
import { TextInput } from "~/ui/forms/TextInput";
import { Layout } from "~/ui/layout/Layout";
import { BulletText } from "~/ui/notices/BulletText";
import { theme } from "~/ui/theme/colors";
import { InputPage } from "../input-page/InputPage";
import { useHobbyTagCreateInput } from "./useHobbyTagCreateInput";

/**
 * The note under the fields spells out 15 in its text, so a new limit has to be written there too.
 */
const NAME_MAX_LENGTH = 15;

// The field's own limit does not hold for a search word that is handed in.
const nameRules = { maxLength: NAME_MAX_LENGTH, validate: (name: string) => !isEmptyStrAfterTrim(name) };

const note = { fontSize: 12, lineHeight: 18, color: theme.colors.text.secondary };

/**
 * ProposalForm stands inside WithMasterData because it reads the categories as it draws.
 */
export function HobbyTagCreateInput({ route }: { route: RootRouteProp<"HobbyTagCreateInput"> }) {
  return (
    <WithMasterData>
      <ProposalForm startingName={route.params?.hobbyTagName ?? ""} />
    </WithMasterData>
  );
}

function ProposalForm({ startingName }: { startingName: string }) {
  // The starting name is only a default value: a later change of the prop would not replace what
  // the field holds.
  const control = useHobbyTagCreateInput(startingName);
  const { hobbyTagCategories } = useMasterData().hobbyTagCategory;
  return (
    <InputPage>
      <TextInput
        control={control}
        name="name"
        rules={nameRules}
        label="名称"
        placeholder="未入力"
        maxLength={NAME_MAX_LENGTH}
        h={42}
      />
      <Picker
        control={control}
        name="hobbyTagCategoryId"
        rules={{ required: true }}
        label="カテゴリ"
        labelStyle={{ fontWeight: "600" }}
        placeholder="選択する"
        items={masterToOptions(hobbyTagCategories, { label: "選択する" })}
      />
      <Layout gap={4}>
        <BulletText {...note}>タグの名称は15文字以内で入力してください</BulletText>
        <BulletText {...note}>カテゴリは名称を表すものを選択してください</BulletText>
      </Layout>
    </InputPage>
  );
}
