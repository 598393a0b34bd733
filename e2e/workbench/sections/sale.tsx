/*
 * Draws sale banners and countdowns in several formats, with deadlines ahead and behind, and one
 * countdown that can be cut short to see its end.
 */
import { useState } from "react";
import { CountDownTimer } from "~/ui/sale-banner/CountDownTimer";
import { SaleBanner } from "~/ui/sale-banner/SaleBanner";
import { Bench, note, Opener, Wrap } from "../Bench";

const banner = { width: 350, imageUrl: "/workbench/pictures/wide" };
/**
 * 26 hours from the moment the module loads, more than a day on purpose of the formats: with days
 * it splits into 1 day and 2 hours.
 */
const tomorrow = Date.now() + 26 * 3_600_000;
/**
 * Months count from zero, so 2 is March. The time is that of the device's own zone.
 */
const deadline = new Date(2025, 2, 14, 23, 59);

export function SaleSection() {
  // Drives only the "MS" timer. The opener moves its end to 3 seconds from the press, after which
  // `onTimerEnd` should leave its note.
  const [endTime, setEndTime] = useState(tomorrow);
  return (
    <Bench title="セール">
      <SaleBanner {...banner} text="今だけ！メッセ付きいいねを使い放題" dueDate={tomorrow} />
      <SaleBanner {...banner} text="初月お試し価格" dueDate={tomorrow} displayFormat="DHMS" />
      <SaleBanner {...banner} text="春の特別セール" dueDate={deadline} />
      <SaleBanner
        {...banner}
        imageUrl="/workbench/pictures/gone?status=404"
        text="画像が届かず、説明も一行には収まらないほど長いセールのお知らせ"
        dueDate={deadline}
      />
      <SaleBanner {...banner} height={350} aspectRatio={41 / 256} />
      <Wrap>
        {(["DHMS", "HMS", "HM", "H"] as const).map((format) => (
          <CountDownTimer key={format} endTime={tomorrow} displayFormat={format} />
        ))}
        <CountDownTimer
          endTime={endTime}
          displayFormat="MS"
          prefixProps={{ text: "残り" }}
          onTimerEnd={() => note("onTimerEnd")}
        />
      </Wrap>
      <Opener label="残り3秒にする" onPress={() => setEndTime(Date.now() + 3000)} />
    </Bench>
  );
}
