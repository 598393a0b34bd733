import { SecondaryButton, TertiaryButton } from "~/ui/press/Button";
import { useWithdrawCancel } from "./useWithdrawCancel";

type Props = { label?: string; disabled: boolean; onPress(): void; StayButton?: typeof SecondaryButton };

/** The end of each step: on with the withdrawal, or out of it. */
export function StepButtons({ label = "退会手続きを進める", disabled, onPress, StayButton = SecondaryButton }: Props) {
  const { continueVelmoria } = useWithdrawCancel();
  return (
    <>
      <TertiaryButton buttonLabel={label} disabled={disabled} onPress={onPress} />
      <StayButton buttonLabel="ヴェルモリアを続ける" onPress={continueVelmoria} />
    </>
  );
}
