/*
 * Lets a member suspend the account after two deliberate steps: ticking that the notes were read,
 * then confirming in a dialog. Only the dialog's OK starts the suspension, which the usecase
 * carries out together with its alerts and navigation. The screen itself keeps nothing but the
 * tick.
 */
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { goBackIfInFront } from "~/core/navigation/go";
import { isIos } from "~/core/settings/phone";
import { CheckBoxWithLabel } from "~/ui/forms/CheckBox";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { showConfirm } from "~/ui/overlays/alerts";
import { SecondaryButton, TertiaryButton } from "~/ui/press/Button";
import { LeavingPage, letters, Point, Section, Strong, Warning } from "../LeavingPage";
import { useSuspendUsecase } from "./useSuspendUsecase";

/**
 * Named in the note on subscriptions, since the member has to cancel in the store account of the
 * phone's own platform.
 */
const storeAccount = isIos ? "Apple ID" : "Googleアカウント";

export function SuspendScreen() {
  const navigation = useNavigation();
  // The loading flag disables the suspend button while a request is running.
  const { suspend, loading } = useSuspendUsecase();
  const [isChecked, setChecked] = useState(false);

  // Asks only. Dismissing the dialog leaves the account and the tick unchanged.
  function askToSuspend() {
    showConfirm({
      title: "休会処理を行いますか？",
      message: "休会すると、1週間以内は通常会員に戻ることができません",
      okText: "休会する",
      // The promise is dropped on purpose, as the usecase shows a failed request itself.
      onOk: () => void suspend(),
    });
  }

  return (
    <LeavingPage
      title={"休会する前に\n以下の内容をご確認ください"}
      foot={
        <>
          <Layout mb={8} alignItems="center">
            <CheckBoxWithLabel label="注意事項を確認しました" value={isChecked} onChange={setChecked} />
          </Layout>
          <TertiaryButton buttonLabel="休会する" disabled={!isChecked || loading} onPress={askToSuspend} />
          <SecondaryButton buttonLabel="ヴェルモリアを続ける" onPress={() => goBackIfInFront(navigation)} />
        </>
      }
    >
      <Section heading="ご確認事項">
        <Point>お相手のピックアップに表示されません</Point>
        <Point>ピックアップを利用できません</Point>
        <Point>やりとりができません</Point>
        <Point>
          一度休会すると
          <Strong text="1週間は再利用できません" />
        </Point>
        <Point>マイページの確認やプロフィール編集はできます</Point>
      </Section>
      <Section heading="注意事項">
        <Text {...letters}>
          {`アプリ内決済でお支払いしている有料会員様は、休会される前にご自身の${storeAccount}に紐づく「サブスクリプションのキャンセル」を行ってください。`}
        </Text>
        <Warning text="上記手続きを行わないまま休会すると、自動課金が継続されますのでご注意ください。" />
      </Section>
    </LeavingPage>
  );
}
