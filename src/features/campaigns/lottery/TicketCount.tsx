/*
 * Draws one row of label, ticket icon and number, used on the lottery page and in the ticket
 * modal.
 */
import { Path } from "react-native-svg";
import { Drawing } from "~/ui/icons/drawn/Drawing";
import { Layout } from "~/ui/layout/Layout";
import { Text, type TextProps } from "~/ui/layout/Text";

/**
 * A gold ticket with a notch in each side and a white star on it.
 */
function VelmoriaJumboTicketIcon() {
  return (
    <Drawing box={[20, 20]} size={20}>
      <Path
        d="M2 4h16a1.5 1.5 0 0 1 1.5 1.5V8a2 2 0 0 0 0 4v2.5A1.5 1.5 0 0 1 18 16H2a1.5 1.5 0 0 1-1.5-1.5V12a2 2 0 0 0 0-4V5.5A1.5 1.5 0 0 1 2 4z"
        fill="#E9A803"
      />
      <Path d="M10 6.2l1.2 2.5 2.7.4-2 1.9.5 2.7L10 12.4l-2.4 1.3.5-2.7-2-1.9 2.7-.4z" fill="#FFFFFF" />
    </Drawing>
  );
}

/** Without a number while `count` is not known. */
export function TicketCount({ count, ...look }: { count: number | undefined } & Pick<TextProps, "fontSize" | "color">) {
  // An undefined count leaves the label and icon in place, while 0 is shown as "0". Both texts
  // take the same `look`.
  return (
    <Layout testID="LotteryTickets" flexDirection="row" justifyContent="center" alignItems="center" gap={6}>
      <Text bold {...look}>
        獲得した抽選券
      </Text>
      <VelmoriaJumboTicketIcon />
      <Text bold {...look}>
        {count}
      </Text>
    </Layout>
  );
}
