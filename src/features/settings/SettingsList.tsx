/*
 * Draws settings rows in one shared style, and provides a row that carries a switch on its right
 * side.
 */
import type { ComponentProps, ReactNode } from "react";
import { Switch } from "~/ui/forms/Switch";
import { FlatListTemplate } from "~/ui/layout/FlatListTemplate";
import { ListItem } from "~/ui/press/ListItem";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";

type SettingsRow = ComponentProps<typeof ListItem>;

/** Only the switch takes a press, not the rest of its row. */
export const switchRow = (label: string, value: boolean, onChange: (value: boolean) => void): SettingsRow => ({
  subText: label,
  effectDisabled: true,
  // The switch repeats the row's label for screen readers, as it is a control of its own.
  renderRightSide: () => <Switch accessibilityLabel={label} value={value} onChange={onChange} />,
});

/** Rows that are `false` are left out. */
export function SettingsList({ rows, renderTop }: { rows: (SettingsRow | false)[]; renderTop?(): ReactNode }) {
  // The label doubles as the item's id, so two rows in one list must not share a `subText`.
  return (
    <FlatListTemplate
      data={rows.filter((row) => row !== false).map((row) => ({ id: row.subText, row }))}
      renderTop={renderTop}
      renderItem={({ item }) => <ListItem height={54} px={SCREEN_PADDING_PX} showBorderBottom {...item.row} />}
    />
  );
}
