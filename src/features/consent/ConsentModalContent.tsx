/*
 * Shows the dialog that asks a member to agree to an updated document, and swaps it for a refusal
 * view when they decline. Agreeing runs the request's own agree function, and the modal closes
 * only once that has succeeded. Reading the document or writing to the support navigates first and
 * then closes the modal. Both ways out depend on one busy flag, so that leaving cannot overlap an
 * answer that is still being sent.
 */
import { useState } from "react";
import type { LegalDocumentTypeEnum } from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import { CheckBoxWithLabel } from "~/ui/forms/CheckBox";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { showFailureAlert } from "~/ui/overlays/alerts";
import { closeModal } from "~/ui/overlays/modal/modalHost";
import { PrimaryButton } from "~/ui/press/Button";
import { ArrivalCover } from "~/ui/press/covers/ArrivalCover";
import { Link } from "~/ui/press/Link";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";

const { colors } = theme;

type Page = "Terms" | "Privacy" | "Inquiry";
type Document = { label: string; page?: Page };

/**
 * The satisfies clause makes the compiler demand an entry for every known kind, while the wider
 * declared type admits that a lookup by an unknown kind can give undefined.
 */
const documents: Partial<Record<string, Document>> = {
  PrivacyPolicy: { label: "プライバシーポリシー", page: "Privacy" },
  TermsOfService: { label: "利用規約", page: "Terms" },
} satisfies Record<LegalDocumentTypeEnum, Document>;

/** A kind that is newer than this app. */
const otherDocument: Document = { label: "規約" };

export type ConsentRequest = {
  documentType: LegalDocumentTypeEnum;
  /**
   * A rejection keeps the modal open, so this must settle only when the agreement is really
   * accepted or has failed.
   */
  agree(): Promise<void>;
  navigation: { navigate(page: Page): void };
};

/** It has no way to close it: the member agrees, reads the document or writes to the support. */
export function ConsentModalContent({ documentType, agree, navigation }: ConsentRequest) {
  // Declining sends nothing to the server; it only changes the view.
  const [isRefusing, setRefusing] = useState(false);

  const agreement = useOneAtATime(async () => {
    try {
      await agree();
    } catch (error) {
      reportError(error);
      // Returning here skips the closing below, so the member can try again from the same view.
      return showFailureAlert(error, "エラーが発生しました");
    }
    closeModal();
  });

  // A document without a page, such as one of an unknown kind, makes this do nothing, and the
  // modal stays.
  function leaveFor(page: Page | undefined) {
    // The answer closes a modal, which by then could be another one.
    if (!page || agreement.busy) return;
    // The other way round, the screen underneath would be in front for a moment and ask again.
    navigation.navigate(page);
    closeModal();
  }

  // An unknown kind gets the general label and no page, so it can still be agreed to although its
  // link leads nowhere.
  const { label, page } = documents[documentType] ?? otherDocument;
  return (
    <Layout mx={SCREEN_PADDING_PX} p={24} gap={16} borderRadius={8} backgroundColor={colors.background.base}>
      {isRefusing ? (
        <Refusal onBack={() => setRefusing(false)} onInquire={() => leaveFor("Inquiry")} />
      ) : (
        <Agreement
          label={label}
          isSending={agreement.busy}
          onRead={() => leaveFor(page)}
          onAgree={() => void agreement.run()}
          onRefuse={() => setRefusing(true)}
        />
      )}
      {/* Each view brings its buttons to where the other's were. */}
      <ArrivalCover key={String(isRefusing)} />
    </Layout>
  );
}

type AgreementProps = { label: string; isSending: boolean; onRead(): void; onAgree(): void; onRefuse(): void };

function Agreement({ label, isSending, onRead, onAgree, onRefuse }: AgreementProps) {
  // The tick lives in this view, which is unmounted during a refusal, so coming back starts with
  // an empty box.
  const [isChecked, setChecked] = useState(false);
  return (
    <>
      <Title text={`${label}が更新されました`} />
      <Text fontSize={14} lineHeight={21} style={brokenByPhrase}>
        更新内容をご確認のうえ、ヴェルモリアをご利用ください。
      </Text>
      <Layout gap={8}>
        <CheckBoxWithLabel value={isChecked} onChange={setChecked}>
          <Text fontSize={14} lineHeight={21} style={brokenByPhrase}>
            ヴェルモリアの
            <Link inline text={label} color={colors.text.primary} fontSize={14} lineHeight={21} onPress={onRead} />
            を確認しました。
          </Text>
        </CheckBoxWithLabel>
        <Text fontSize={12} lineHeight={18} color={colors.text.secondary} style={brokenByPhrase}>
          {`※${label}をタップすると内容をご確認いただけます。`}
        </Text>
      </Layout>
      <PrimaryButton buttonLabel="同意する" disabled={!isChecked || isSending} onPress={onAgree} />
      <TextButton text="同意しない" disabled={isSending} onPress={onRefuse} />
    </>
  );
}

/**
 * No busy flag is needed here, because the way to this view is disabled while an answer is being
 * sent.
 */
function Refusal({ onBack, onInquire }: { onBack(): void; onInquire(): void }) {
  return (
    <>
      <Title text="ヴェルモリアを利用するには同意が必要です" />
      <PrimaryButton buttonLabel="もどる" onPress={onBack} />
      <TextButton text="お問い合わせ" onPress={onInquire} />
    </>
  );
}

function Title({ text }: { text: string }) {
  return (
    <Text role="heading" bold align="center" fontSize={18} lineHeight={26} style={brokenByPhrase}>
      {text}
    </Text>
  );
}

/**
 * The optional disabled flag passes through to the link with the other props.
 */
function TextButton(props: { text: string; disabled?: boolean; onPress(): void }) {
  return <Link {...props} fontSize={14} hitSlop={8} touchableOpacityStyleProps={{ alignSelf: "center" }} />;
}
