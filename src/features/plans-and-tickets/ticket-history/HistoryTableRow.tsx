/*
 * Lays out the ticket history as a table of five columns. The heading and the records both go
 * through HistoryTableRow, which takes width and alignment from `columns`, so that they line up.
 */
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { theme } from "~/ui/theme/colors";
import { isNarrowPhone } from "~/ui/theme/sizes";

const { border, text } = theme.colors;

// A date keeps the room for its ten characters also on a narrow phone; the label gives way.
const columns = [
  { title: "日付", flex: 20, minWidth: 60, textAlign: "left" },
  { title: "項目", flex: 33, minWidth: 101, textAlign: "left" },
  { title: "購入", flex: 12, textAlign: "right" },
  { title: "ボーナス", flex: 15, minWidth: 42, textAlign: "right" },
  { title: "有効期限", flex: 20, minWidth: 60, textAlign: "right" },
] as const;

/**
 * `cells` must follow the order of `columns`, since they are matched by position: the fifth text
 * lands under 有効期限. The heading gets no test ID, so looking up "HistoryRow" finds records only.
 */
export function HistoryTableRow({ cells, isHeader }: { cells: string[]; isHeader?: boolean }) {
  return (
    <Layout
      testID={isHeader ? undefined : "HistoryRow"}
      py={8}
      flexDirection="row"
      alignItems="center"
      gap={isNarrowPhone ? 2 : 8}
      borderBottomWidth={0.5}
      borderColor={isHeader ? border.primary : border.secondary}
    >
      {columns.map(({ title, ...style }, place) => (
        <Text
          key={title}
          bold={isHeader}
          fontSize={10}
          lineHeight={15}
          color={isHeader ? text.secondary : text.primary}
          style={style}
        >
          {cells[place]}
        </Text>
      ))}
    </Layout>
  );
}

export function HistoryTableHeader() {
  return <HistoryTableRow isHeader cells={columns.map(({ title }) => title)} />;
}
