/*
 * Third step of a withdrawal: a survey whose length depends on the reason chosen before. A single
 * hook holds the form, the partner list and the notes of answered questions, and the screen hands
 * that whole object to its parts. Each change goes into the form and is also noted for analytics.
 * The hook builds the record from the answers, and the button works as soon as there is one.
 */
import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import { PeriodFromMatchingToFirstMeeting, PeriodFromMatchingToRelationship } from "~/api/generated";
import type { RootStackParamList } from "~/core/navigation/routes";
import { enumToOptions } from "~/member/master/options";
import { Picker } from "~/ui/forms/Picker";
import { RadioSelect } from "~/ui/forms/RadioSelect";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { LeavingPage } from "../../LeavingPage";
import { StepButtons } from "../StepButtons";
import { RadioSelectLover } from "./RadioSelectLover";
import { Note, questionStyle, SurveyText } from "./SurveyText";
import { useWithdrawSurvey } from "./useWithdrawSurvey";
import { generalQuestions } from "./withdrawalRecord";

const lead =
  "ヴェルモリアがより素敵な出会いをご提供していくために、下記のアンケートにお答えいただけると幸いです。\n" +
  "会員様からの貴重なご意見は、ひとつひとつ確認をした上で、今後の参考にさせていただきます。";

const whyUsNote = "数あるマッチングアプリの中から、ヴェルモリアを選ばれた理由を教えてください。";

export function WithdrawStep3Screen({ route }: NativeStackScreenProps<RootStackParamList, "WithdrawStep3">) {
  const survey = useWithdrawSurvey(route.params.inputData.reason);
  const { control, hasFoundLover, noteAnswer, canGoOn, goOn } = survey;
  // The general questions are shown for every reason and are optional, so with a reason other than
  // "LoverByVelmoria" the button is enabled from the start. The partner questions come before them
  // and the report question after them, and these two parts appear together or not at all.
  return (
    <LeavingPage
      title={"退会する前にアンケートの\nご協力をお願いします"}
      lead={lead}
      foot={<StepButtons disabled={!canGoOn} onPress={goOn} />}
    >
      {hasFoundLover && <PartnerQuestions {...survey} />}
      {generalQuestions.map(({ name, label }) => (
        <SurveyText
          key={name}
          control={control}
          name={name}
          label={label}
          note={name === "reasonForUsingVelmoria" ? whyUsNote : undefined}
          onChange={() => noteAnswer(name)}
        />
      ))}
      {hasFoundLover && <ReportQuestion {...survey} />}
    </LeavingPage>
  );
}

/**
 * Taken from the hook's return value, so the parts below follow any change to it and the screen
 * can spread the object into them.
 */
type Survey = ReturnType<typeof useWithdrawSurvey>;

/**
 * The pickers note an answer when they are completed, the text field at each change. Repeated
 * notes do no harm, since they are gathered in a set and count once.
 */
function PartnerQuestions({ control, partners, noteAnswer }: Survey) {
  // Both pickers get a row for no choice. A period left empty yields no record, so the button
  // stays disabled until both are filled.
  const withEmptyRow = { includeNone: true };
  return (
    <>
      <RadioSelectLover control={control} partners={partners} onValueChange={() => noteAnswer("loverId")} />
      <Picker
        control={control}
        name="periodFromMatchingToFirstMeeting"
        items={enumToOptions(PeriodFromMatchingToFirstMeeting, "PeriodFromMatchingToFirstMeeting", withEmptyRow)}
        label="マッチングしてから初めて会うまでの期間"
        labelStyle={questionStyle}
        required
        onComplete={() => noteAnswer("periodFromMatchingToFirstMeeting")}
      />
      <Picker
        control={control}
        name="periodFromMatchingToRelationship"
        items={enumToOptions(PeriodFromMatchingToRelationship, "PeriodFromMatchingToRelationship", withEmptyRow)}
        label="マッチングしてから交際までの期間"
        labelStyle={questionStyle}
        required
        onComplete={() => noteAnswer("periodFromMatchingToRelationship")}
      />
      <SurveyText
        control={control}
        name="reasonForRelationship"
        label="お相手との交際の決め手を教えてください"
        onChange={() => noteAnswer("reasonForRelationship")}
      />
    </>
  );
}

const reportLabel =
  "【抽選で著名人からお祝いメッセージ】\n" +
  "今後、ヴェルモリアで交際された方限定の特別なご案内や、最大5万円のAmazonギフトカードがもらえる「ヴェルモリアレポート」に関するお知らせをお送りしてもよろしいでしょうか？";

const reportNote =
  "※ ヴェルモリアがきっかけで交際・結婚された方々のエピソードを募集しています(ヴェルモリアストーリー)。ぜひ、あなたの素敵な出会いをお聞かせください。\n" +
  "※ 報酬は変更する可能性があります。";

/**
 * The answer is a boolean with three states: true, false and not yet given. いいえ stores false,
 * which counts as an answer and lets the member go on, while undefined holds the button back.
 */
function ReportQuestion({ control, noteAnswer }: Survey) {
  return (
    <RadioSelect
      control={control}
      name="isInterestedInVelmoriaReport"
      options={[
        { label: "はい", value: true },
        { label: "いいえ", value: false },
      ]}
      label={reportLabel}
      labelStyle={[questionStyle, brokenByPhrase]}
      required
      renderDescription={() => <Note text={reportNote} />}
      onChange={() => noteAnswer("isInterestedInVelmoriaReport")}
    />
  );
}
