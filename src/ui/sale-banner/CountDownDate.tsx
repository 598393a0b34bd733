/*
 * Writes a deadline on one line and sets its digits a size larger than the characters between
 * them.
 */
import { DateUtils } from "~/core/dates/dates";
import { Layout } from "../layout/Layout";
import { Text } from "../layout/Text";
import { theme } from "../theme/colors";

/** A deadline in the phone's own time, such as "3月14日(金) 23:59まで". */
export function CountDownDate({ endDate }: { endDate: Date }) {
  // A full hour drops its minutes, so midnight ends in "0時まで".
  const text = DateUtils.format(endDate, endDate.getMinutes() === 0 ? "M月d日(E) H時まで" : "M月d日(E) H:mmまで");
  // The capturing group keeps the digits when splitting: "3月14日" gives "", "3", "月", "14", "日".
  return (
    <Layout
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      px={8}
      py={2}
      backgroundColor={theme.colors.background.light}
    >
      <Text fontSize={11} fontWeight={600} numberOfLines={1}>
        {text.split(/(\d+)/).map((run, position) => (
          <Text key={position} fontSize={/\d/.test(run) ? 12 : 11} fontWeight={600}>
            {run}
          </Text>
        ))}
      </Text>
    </Layout>
  );
}
