import { useSendVerificationCodeMutation } from "~/api/generated";

/** Answers whether the SMS has gone out. A failure reaches the caller. */
export function useSendVerificationCode() {
  const [send] = useSendVerificationCodeMutation();
  return async (phoneNumber: string) => {
    const { data } = await send({ variables: { phoneNumberInput: { phoneNumber } } });
    return !!data?.sendVerificationCode;
  };
}
