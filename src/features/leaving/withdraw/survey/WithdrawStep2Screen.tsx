/*
 * Second step of a withdrawal: asks for the reason and carries it to the third step as the start
 * of the input data. The choice is held by the screen, while the options are drawn from the master
 * data by an inner component.
 */
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import type { WithdrawalReasonEnum } from "~/api/generated";
import { enumMasterToOptions } from "~/member/master/options";
import { useMasterData } from "~/member/master/useMasterData";
import { WithMasterData } from "~/member/master/WithMasterData";
import { RadioSelectWithLabel } from "~/ui/forms/RadioSelect";
import { LeavingPage } from "../../LeavingPage";
import { StepButtons } from "../StepButtons";

export function WithdrawStep2Screen() {
  const navigation = useNavigation();
  // Undefined until a choice is made, which keeps the button disabled, so the next step is not
  // opened without a reason.
  const [reason, setReason] = useState<WithdrawalReasonEnum>();
  const goOn = () => navigation.navigate("WithdrawStep3", { inputData: { reason } });

  return (
    <LeavingPage title="退会理由" foot={<StepButtons disabled={!reason} onPress={goOn} />}>
      <WithMasterData>
        <Reasons chosen={reason} onChoose={setReason} />
      </WithMasterData>
    </LeavingPage>
  );
}

type Props = { chosen: WithdrawalReasonEnum | undefined; onChoose(reason: WithdrawalReasonEnum): void };

/**
 * A component of its own so that useMasterData is called beneath WithMasterData and not beside it.
 * The "None" entry is taken out, as it is no reason a member could give.
 */
function Reasons({ chosen, onChoose }: Props) {
  const { withdrawalReasons } = useMasterData().withdrawalReason;
  return (
    <RadioSelectWithLabel
      label="退会理由を教えてください"
      labelStyle={{ fontWeight: "bold" }}
      options={enumMasterToOptions(withdrawalReasons).filter(({ value }) => value !== "None")}
      selectedValue={chosen}
      onChange={onChoose}
    />
  );
}
