/*
 * Shows the form for ordering a sticker: the illustrator's credit, postcode and address fields,
 * some small print and a button that floats over the page. Typed values live in the hook's form. A
 * press on the button hands over to the hook, which either returns messages in `problems`, shown
 * beside the labels, or goes on to confirm and send.
 */
import type { ReactNode } from "react";
import { TextInput } from "~/ui/forms/TextInput";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { FloatingBand } from "~/ui/layout/FloatingBand";
import { Layout } from "~/ui/layout/Layout";
import { ScreenTemplate } from "~/ui/layout/ScreenTemplate";
import { Text } from "~/ui/layout/Text";
import { Image } from "~/ui/pictures/Image";
import { PrimaryButton } from "~/ui/press/Button";
import { theme } from "~/ui/theme/colors";
import { Bullet } from "../Bullet";
import { illustrator } from "./illustrator";
import { useApplyStickerInputScreen } from "./useApplyStickerInputScreen";

/**
 * Spread into both `Bullet` and `Text`, so it may only hold props that both accept.
 */
const smallPrint = { fontSize: 12, lineHeight: 18, color: theme.colors.text.secondary };

/**
 * The band with the button stands outside the scrolling template and so stays put. The bottom
 * padding of 90 leaves room to scroll the last lines clear of it; a taller band needs more. The
 * keys in `problems` are the same as the field names, which ties each message to its input.
 */
export function ApplyStickerInputScreen() {
  const { control, problems, submit, isSending } = useApplyStickerInputScreen();
  return (
    <Layout flex={1}>
      <ScreenTemplate enableScrollView enableScroll enableKeyboardAvoidingView>
        <Layout pt={16} pb={90} gap={16}>
          <Credit />
          <Field label="郵便番号" problem={problems.shippmentZipCode}>
            <TextInput
              control={control}
              name="shippmentZipCode"
              accessibilityLabel="郵便番号"
              placeholder="郵便番号を入力してください"
              keyboardType="number-pad"
            />
          </Field>
          <Field label="住所" problem={problems.shippmentAddress}>
            <TextInput
              control={control}
              name="shippmentAddress"
              accessibilityLabel="住所"
              placeholder="住所を入力してください"
            />
          </Field>
          <Layout gap={2}>
            <Bullet {...smallPrint}>発送するステッカー種類は、ランダムに選ばれます</Bullet>
            <Bullet {...smallPrint}>住所情報は本ステッカーの配布目的にのみ使用します</Bullet>
            <Bullet {...smallPrint}>発送には10営業日程度のお時間をいただきます</Bullet>
          </Layout>
        </Layout>
      </ScreenTemplate>
      <FloatingBand>
        <PrimaryButton buttonLabel="申し込む" disabled={isSending} onPress={submit} />
      </FloatingBand>
    </Layout>
  );
}

/**
 * The profile is stored as separate lines and joined with line breaks into one `Text`, so it reads
 * as a single paragraph block.
 */
function Credit() {
  return (
    <Layout gap={8}>
      <Text bold fontSize={14} style={brokenByPhrase}>
        {illustrator.title}
      </Text>
      <Image source={illustrator.photoUrl} width="100%" height={160} contentFit="cover" />
      <Layout>
        <Text bold fontSize={12} lineHeight={18}>
          {illustrator.profileHeading}
        </Text>
        <Text {...smallPrint}>{illustrator.profile.join("\n")}</Text>
      </Layout>
    </Layout>
  );
}

/**
 * The label row is a polite live region that is present from the start. A message that appears in
 * it later can therefore be announced by a screen reader without moving the focus. The visible
 * label is not linked to the input, which is why each input carries its own `accessibilityLabel`.
 */
function Field({ label, problem, children }: { label: string; problem?: string; children: ReactNode }) {
  return (
    <Layout>
      <Layout aria-live="polite" flexDirection="row" alignItems="center" gap={12}>
        <Text bold fontSize={14}>
          {label}
        </Text>
        {!!problem && (
          <Text role="alert" fontSize={12} color={theme.colors.text.error}>
            {problem}
          </Text>
        )}
      </Layout>
      {children}
    </Layout>
  );
}
