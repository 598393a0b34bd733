/*
 * Shows the form controls on one shared form, in their plain, required, disabled and refused
 * states. The fields write into the form through its control, and the figure at the end prints
 * what it holds, so the effect of each touch can be read at once. Switches, tags and one checkbox
 * stay outside the form and keep local state or merely report to the notes. Submitting, resetting
 * and setting an error by hand are done with buttons.
 */
import { useRef, useState } from "react";
import { type Control, useForm, useWatch } from "react-hook-form";
import { CheckBox, type CheckBoxHandle, CheckBoxWithLabel } from "~/ui/forms/CheckBox";
import { Picker } from "~/ui/forms/Picker";
import { PressableTag } from "~/ui/forms/PressableTag";
import { RadioSelect } from "~/ui/forms/RadioSelect";
import { SectionedTagList } from "~/ui/forms/SectionedTagList";
import { SplitTextInput } from "~/ui/forms/SplitTextInput";
import { Switch } from "~/ui/forms/Switch";
import { TextInput } from "~/ui/forms/TextInput";
import { TicketIcon } from "~/ui/icons/drawn/marks";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { StatusLabel } from "~/ui/notices/StatusLabel";
import { showConfirm } from "~/ui/overlays/alerts";
import { PrimaryButton } from "~/ui/press/Button";
import { Link } from "~/ui/press/Link";
import { ListItem } from "~/ui/press/ListItem";
import { Bench, Caption, note, noting, Opener, Row, Wrap } from "../Bench";

/**
 * The values that the form begins with and that a reset brings back. Those of the pickers are
 * values of the option lists below, such as "Middle" for the income. The birthday has six of its
 * eight digits, so that field starts out partly filled.
 */
const start = {
  nickname: "",
  story: { detail: "" },
  town: "",
  area: "港区",
  height: null as number | null,
  blood: "None",
  holiday: "",
  income: "Middle",
  reason: "",
  code: "",
  birthday: "199504",
  agreed: false,
  notify: true,
  period: "",
};
/**
 * Taken from the start values, so a new field needs only an entry there. This is why height is
 * cast: a bare null would give a type that admits no number.
 */
type Values = typeof start;
type Fields = { control: Control<Values> };

/**
 * Turns { A: "A型" } into [{ label: "A型", value: "A" }], in the order written. The values come out
 * as strings, since they are the keys of an object.
 */
const optionsOf = (labels: Record<string, string>) =>
  Object.entries(labels).map(([value, label]) => ({ label, value }));
/**
 * Written without optionsOf because these values are numbers and null, which object keys cannot
 * be.
 */
const heights = [
  { label: "未設定", value: null },
  ...[150, 160, 170, 180].map((cm) => ({ label: `${cm}cm`, value: cm })),
];
const bloodTypes = optionsOf({ None: "未設定", A: "A型", B: "B型" });
const holidays = optionsOf({ Weekend: "土日", Weekday: "平日" });
const incomes = optionsOf({ None: "未設定", Middle: "500~750万", High: "750~1000万" });
const reasons = optionsOf({
  Fake: "プロフィールの詐称",
  Sales: "ほかのサービスや商品、宗教、投資などへの勧誘を受けた",
});
const periods = optionsOf({ Week: "1週間以内", Month: "1ヶ月以内" });
const jobs = [
  {
    label: "医療",
    options: optionsOf({ doctor: "医師", dentist: "歯科医師", nurse: "看護師", vet: "獣医師", care: "介護・福祉" }),
  },
  { label: "専門職", options: optionsOf({ lawyer: "弁護士", pilot: "パイロット" }) },
];
/**
 * One element used in two rows: beside the placeholder of the town and beside the label of the
 * holiday.
 */
const bonusMark = <TicketIcon size={20} />;

/**
 * With the mode "onChange" a field is checked at each change and not first at submit. The rule for
 * the nickname has two parts because a few spaces satisfy "required"; the pattern asks for at
 * least one character that is not a space.
 */
export function FormsSection() {
  const { control, formState, handleSubmit, reset, setError } = useForm({ defaultValues: start, mode: "onChange" });
  // Spread into the text fields that show their errors. Reading formState.errors here is also what
  // makes the section draw again when an error comes or goes.
  const shownErrors = { control, errors: formState.errors, showErrorMessages: true };
  // Goes from false to true and never back, so the code field is asked to take the focus once per
  // load of the section.
  const [asksForCode, setAsksForCode] = useState(false);
  // "送信" is noted only if all the rules hold; with an empty nickname, story or reason the press
  // yields errors and no note. The code field has no rule of its own, so its error comes only from
  // setError, as a refusal by a server would.
  return (
    <Bench title="入力">
      <TextInput
        {...shownErrors}
        name="nickname"
        rules={{
          required: "表示名を入力してください",
          pattern: { value: /\S/, message: "空白だけの表示名は使えません" },
        }}
        label="表示名"
        required
        placeholder="ヴェルモリア"
        maxLength={10}
      />
      <TextInput
        {...shownErrors}
        name="story.detail"
        rules={{ required: "内容を入力してください" }}
        label="お問い合わせ内容"
        renderDescription={() => <Caption>できるだけ詳しくお書きください</Caption>}
        placeholder="内容を入力"
        multiline
      />
      <ProfileRows control={control} />
      <Picker
        control={control}
        name="reason"
        rules={{ required: "通報理由を選択してください" }}
        label="通報理由"
        required
        items={reasons}
        showErrorMessages
      />
      <Row>
        <PrimaryButton buttonLabel="送信" onPress={handleSubmit(() => note("送信"))} />
        <Opener label="やり直す" onPress={() => reset()} />
      </Row>
      <SplitTextInput {...shownErrors} name="code" length={6} accessibilityLabel="認証コード" autoFocus={asksForCode} />
      <Row>
        <Opener label="コードを求める" onPress={() => setAsksForCode(true)} />
        <Opener label="コードを断る" onPress={() => setError("code", { message: "認証コードが違います" })} />
      </Row>
      <SplitTextInput
        control={control}
        name="birthday"
        length={8}
        accessibilityLabel="生年月日"
        separators={{ 4: "/", 6: "/" }}
      />
      <Choices control={control} />
      <Switches />
      <Tags />
      <HeldValues control={control} />
    </Bench>
  );
}

/**
 * The same controls in their row form, with an inner label and icon. The height notes its value on
 * completion, so 170 gives "完了(170)" and the unset choice "完了(null)". The income hands its
 * startEdit to a confirmation, so editing begins only after OK.
 */
function ProfileRows({ control }: Fields) {
  return (
    <Layout>
      <TextInput
        control={control}
        name="town"
        innerLabel="行った街"
        innerIcon="recentVisitedTown"
        placeholder="未設定"
        renderPlaceHolder={bonusMark}
      />
      <TextInput
        control={control}
        name="area"
        defaultValue={start.area}
        innerLabel="居住地(詳細)"
        innerIcon="residencePrefecture"
        statusLabelProps={{ type: "Waiting", text: "確認中" }}
      />
      <Picker
        control={control}
        name="height"
        innerLabel="身長"
        innerIcon="height"
        items={heights}
        placeholder="未設定"
        onComplete={(height) => note(`完了(${height})`)}
      />
      <Picker control={control} name="blood" innerLabel="血液型" innerIcon="blood" items={bloodTypes} />
      <Picker
        control={control}
        name="holiday"
        innerLabel="休日"
        innerIcon="holiday"
        items={holidays}
        renderLabel={bonusMark}
      />
      <Picker
        control={control}
        name="income"
        defaultValue={start.income}
        innerLabel="年収"
        innerIcon="income"
        items={incomes}
        excludeNone
        renderLeftValue={<StatusLabel type="Waiting" text="確認中" />}
        onBeforeStartEdit={(startEdit) => showConfirm({ title: "年収を変更しますか？", onOk: startEdit })}
      />
    </Layout>
  );
}

function Choices({ control }: Fields) {
  // Lets the link beside the box press it from outside. It is null until the box is mounted, hence
  // the optional call.
  const box = useRef<CheckBoxHandle>(null);
  // Held here and not in the form, so it does not appear among the printed values and a reset
  // leaves it alone.
  const [isPrivate, setPrivate] = useState(false);
  return (
    <>
      <CheckBox control={control} name="agreed">
        <Text fontSize={14}>
          <Link inline text="利用規約" fontSize={14} {...noting("利用規約")} />
          に同意する
        </Text>
      </CheckBox>
      <CheckBox control={control} name="notify" label="重要なお知らせを受け取る" fontSize={14} disabled />
      <Row>
        <CheckBoxWithLabel ref={box} label="非公開にする" value={isPrivate} onChange={setPrivate} />
        <Link text="外から切り替える" fontSize={14} onPress={() => box.current?.handlePress()} />
      </Row>
      <RadioSelect
        control={control}
        name="period"
        label="会うまでの期間"
        required
        options={periods}
        onChange={() => note("期間")}
      />
    </>
  );
}

/**
 * The first switch gets no value and so looks after its own state. The second is given a fixed
 * true, and its callback only writes a note, so nothing here ever turns it off.
 */
function Switches() {
  const report = (isOn: boolean) => note(isOn ? "オン" : "オフ");
  return (
    <Layout>
      <ListItem
        subText="足あとを残す"
        renderRightSide={() => <Switch accessibilityLabel="足あとを残す" onChange={report} />}
        effectDisabled
        showBorderBottom
      />
      <ListItem
        subText="オンのまま"
        renderRightSide={() => <Switch accessibilityLabel="オンのまま" value onChange={report} />}
        effectDisabled
      />
    </Layout>
  );
}

function Tags() {
  // A single id, put into an array for the list. A press replaces it, so there is always exactly
  // one job chosen, at first "nurse".
  const [job, setJob] = useState("nurse");
  // The three loose tags have a fixed state: a press reports to the notes but does not change
  // which of them are active.
  return (
    <>
      <Wrap>
        <PressableTag label="東京" value="東京" active onPress={note} />
        <PressableTag label="神奈川" value="神奈川" onPress={note} />
        <PressableTag label="千葉" value="千葉" active disabled onPress={note} />
      </Wrap>
      <SectionedTagList sections={jobs} selectedIds={[job]} onPressTag={setJob} showRadio />
    </>
  );
}

/**
 * Watches without a name and so follows every field. The hook sits in this small component so that
 * typing redraws the printed values and not the whole section. The role and the label let the text
 * be found as one figure.
 */
function HeldValues({ control }: Fields) {
  return (
    <Layout role="figure" aria-label="フォームの値">
      <Caption>{JSON.stringify(useWatch({ control }))}</Caption>
    </Layout>
  );
}
