import { useEffect, useEffectEvent, useRef, useState } from "react";
import { Layout } from "../layout/Layout";
import { Text, type TextProps } from "../layout/Text";
import { theme } from "../theme/colors";
import { type DisplayFormat, formatTimeLeft } from "./timeLeft";

type Props = {
  /** In milliseconds since the epoch. */
  endTime: number;
  /** Called once when the time has run out, and again only for a later `endTime`. */
  onTimerEnd?(): void;
  displayFormat?: DisplayFormat;
  /** It never shows more time than this. */
  atMostMs?: number;
  /** The chip grows beyond it only when its text would not fit. */
  width?: number;
  prefixProps?: { text: string; textStyle?: TextProps["style"] };
  timerTextStyle?: TextProps["style"];
  backgroundColor?: string;
  px?: number;
};

const minWidths: Record<DisplayFormat, number> = { DHMS: 90, HMS: 66, HM: 48, MS: 48, H: 20 };

export function CountDownTimer(props: Props) {
  const { endTime, onTimerEnd } = props;
  const lastToldEnd = useRef(-Infinity);

  function tellEnd() {
    if (endTime <= lastToldEnd.current) return;
    lastToldEnd.current = endTime;
    onTimerEnd?.();
  }
  // A new end starts from the clock of that moment; the old chip's may have stood still for long.
  return <TickingChip key={endTime} {...props} onTimerEnd={tellEnd} />;
}

function TickingChip(props: Props) {
  const { endTime, onTimerEnd, displayFormat = "HMS", atMostMs, prefixProps, timerTextStyle } = props;
  const { width, backgroundColor = theme.colors.background.light, px = 12 } = props;
  const [now, setNow] = useState(Date.now);
  const tellEnd = useEffectEvent(() => onTimerEnd?.());

  useEffect(() => {
    const timer = setInterval(() => {
      const moment = Date.now();
      setNow(moment);
      if (moment < endTime) return;
      clearInterval(timer);
      tellEnd();
    }, 1000);
    return () => clearInterval(timer);
  }, [endTime]);

  return (
    <Layout
      role="timer"
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      px={px}
      backgroundColor={backgroundColor}
      style={{ minWidth: width }}
    >
      {prefixProps && (
        <Text fontSize={12} numberOfLines={1} style={prefixProps.textStyle}>
          {prefixProps.text}
        </Text>
      )}
      <Text
        bold
        align="center"
        fontSize={14}
        numberOfLines={1}
        style={[{ minWidth: minWidths[displayFormat], fontVariant: ["tabular-nums"] }, timerTextStyle]}
      >
        {formatTimeLeft(Math.min(endTime - now, atMostMs ?? Infinity), displayFormat)}
      </Text>
    </Layout>
  );
}
