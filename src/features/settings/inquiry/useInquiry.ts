/*
 * Holds the inquiry form and sends it. A valid submit goes through `handleSubmit` to the
 * one-at-a-time sender and on to the mutation. After a success a notice is shown, and once its
 * promise resolves `isTold` turns true, which is what `useLeaveWhen` is given. A failed send shows
 * the error and keeps the entries for another press.
 */
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { useForm } from "react-hook-form";
import { InquiryCategoryEnum, useCreateInquiryMutation } from "~/api/generated";
import { useLeaveWhen } from "~/core/navigation/useLeaveWhen";
import { enumToOptions } from "~/member/master/options";
import { showAlertDialogWithError, showConfirm, tellUntilRead } from "~/ui/overlays/alerts";
import { useOneAtATime } from "~/ui/press/useOneAtATime";

type Values = { category: InquiryCategoryEnum | null; content: string; email: string };

const { All, Withdraw } = InquiryCategoryEnum;

export function useInquiry({ excludeWithdrawalOption = false } = {}) {
  const navigation = useNavigation();
  const [createInquiry] = useCreateInquiryMutation();
  const [isTold, setTold] = useState(false);
  useLeaveWhen(isTold);
  const { control, formState, handleSubmit, setValue } = useForm<Values>({
    mode: "onChange",
    defaultValues: { category: null, content: "", email: "" },
  });

  /** The withdrawal is a door, not a category: it never stays chosen. */
  function completeCategory(category: InquiryCategoryEnum | null | undefined) {
    if (category !== Withdraw) return;
    // Validated at once: null breaks the field's `required` rule, so `canSubmit` turns false even
    // when the member declines the question that follows.
    setValue("category", null, { shouldValidate: true });
    showConfirm({ title: "退会手続きへ進みますか？", onOk: () => navigation.navigate("WithdrawStep1") });
  }

  const sending = useOneAtATime(async ({ category, content, email }: Values) => {
    // Narrows the type for the mutation; the field's rule already stops a null category.
    if (!category) return;
    try {
      await createInquiry({ variables: { inquiryCreateInput: { category, content, email } } });
    } catch (error) {
      // Returns before the notice, so `isTold` stays false.
      return showAlertDialogWithError(error);
    }
    void tellUntilRead({ title: "お問い合わせを受け付けました" }).then(() => setTold(true));
  });

  const offered: Record<string, InquiryCategoryEnum> = excludeWithdrawalOption ? { All } : { All, Withdraw };
  return {
    control,
    categories: enumToOptions(offered, "InquiryCategoryEnum", { includeNone: true }),
    completeCategory,
    canSubmit: formState.isValid && !sending.busy,
    submit: handleSubmit(sending.run),
    openHelp: () => navigation.navigate("Help"),
  };
}
