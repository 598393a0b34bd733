/*
 * Shows the survey's answers once more before the last step of a withdrawal. The answers and the
 * chosen partner arrive as route parameters, and the confirm hook turns them into a reason label
 * and a submit function. Each answer goes through one component that also marks blanks. Nothing is
 * edited here.
 */
import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import type { ReactNode } from "react";
import type { WithdrawalSurveyLoveStoryInput } from "~/api/generated";
import type { User } from "~/api/records";
import type { RootStackParamList } from "~/core/navigation/routes";
import { enumI18n } from "~/member/labels/labels";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { theme } from "~/ui/theme/colors";
import { LeavingPage, letters } from "../../LeavingPage";
import { Partner } from "../Partner";
import { StepButtons } from "../StepButtons";
import { generalQuestions } from "../survey/withdrawalRecord";
import { useWithdrawConfirm } from "./useWithdrawConfirm";

export function WithdrawStep4Screen({ route }: NativeStackScreenProps<RootStackParamList, "WithdrawStep4">) {
  const { inputData, selectedUser } = route.params;
  const { loading, reasonLabel, submit } = useWithdrawConfirm(inputData);
  // Present only when the survey holds a love story. Without it, both the story's answers and the
  // question about a further survey are left out.
  const story = inputData.withdrawalSurveyLoveStory;
  // The general questions come from the same list that names the record's fields, so each label is
  // paired with its answer by name.
  return (
    <LeavingPage
      title={"アンケートのご回答を\nありがとうございました"}
      lead="ヴェルモリアがより素敵な出会いをご提供していくために、アンケートにお答えいただきありがとうございます。"
      foot={<StepButtons label="退会する" disabled={loading} onPress={submit} />}
    >
      <Answer question="退会理由を教えてください" text={reasonLabel} />
      {story && <LoveStory story={story} lover={selectedUser} />}
      {generalQuestions.map(({ name, label }) => (
        <Answer key={name} question={label} text={inputData[name]} />
      ))}
      {story && (
        <Answer
          question="ヴェルモリアストーリーに関するアンケートをお送りしてもよろしいでしょうか？"
          text={story.isInterestedInVelmoriaReport ? "はい" : "いいえ"}
        />
      )}
    </LeavingPage>
  );
}

function LoveStory({ story, lover }: { story: WithdrawalSurveyLoveStoryInput; lover: User | undefined }) {
  // A chosen partner is shown as a row. Without one, the member's own description appears under a
  // line saying that the partner has left; if that is empty too, the answer reads as not given.
  // The reason for the relationship is dropped entirely when empty.
  return (
    <>
      <Answer question="お相手を選択してください" text={story.detailOfLover && `退会済み\n${story.detailOfLover}`}>
        {lover && <Partner user={lover} />}
      </Answer>
      <Answer
        question="マッチングしてから会うまでの期間"
        text={enumI18n("PeriodFromMatchingToFirstMeeting", story.periodFromMatchingToFirstMeeting)}
      />
      <Answer
        question="マッチングしてから交際までの期間"
        text={enumI18n("PeriodFromMatchingToRelationship", story.periodFromMatchingToRelationship)}
      />
      {!!story.reasonForRelationship && (
        <Answer question="お相手との交際の決め手を教えてください" text={story.reasonForRelationship} />
      )}
    </>
  );
}

/** `children` stand in the text's place. */
function Answer({ question, text, children }: { question: string; text?: string | null; children?: ReactNode }) {
  // The fallback to text works because an absent partner makes children undefined. An empty string
  // counts as unanswered, like null, and gets the paler colour.
  return (
    <Layout gap={6}>
      <Text {...letters} bold>
        {question}
      </Text>
      {children ?? (
        <Text {...letters} color={text ? undefined : theme.colors.text.secondary}>
          {text || "未回答"}
        </Text>
      )}
    </Layout>
  );
}
