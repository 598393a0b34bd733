import type { ReactNode } from "react";
import { PrimaryButton } from "~/ui/press/Button";
import { RegistrationTemplate } from "../RegistrationTemplate";

export const ANSWER_FONT_SIZE = 20;

type Props = {
  title: string;
  notice?: string;
  /** The answer is typed, so the button has to stay above the keyboard. */
  isTyped?: boolean;
  isAnswered: boolean;
  onNext(): void;
  children: ReactNode;
};

/** One question of the sign-up: its title, the control for the answer, and the button. */
export function Step({ title, notice, isTyped = false, isAnswered, onNext, children }: Props) {
  return (
    <RegistrationTemplate title={title} notice={notice} enableKeyboardAvoidingView={isTyped}>
      {children}
      <PrimaryButton buttonLabel="次へ進む" disabled={!isAnswered} onPress={() => onNext()} />
    </RegistrationTemplate>
  );
}
