/*
 * Draws a form row that answers to a tap as a whole, with its label and status on the left and the
 * caller's children on the right. `RowValue` and `RowChevron` are pieces for that right end. When
 * the label leaves less than 88 for it, the right end wraps onto a second line, and the row grows,
 * since `ROW_HEIGHT` is a minimum and no fixed height.
 */
import type { ReactNode } from "react";
import { InnerLabel } from "~/ui/forms/InnerLabel";
import type { IconName } from "~/ui/icons/iconNames";
import { RightIcon } from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { StatusLabel, type StatusLabelProps } from "~/ui/notices/StatusLabel";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";
import { ProfileItemBoxContainer, ruledBelow } from "./ProfileItemBoxContainer";
import { ROW_FONT_SIZE, ROW_HEIGHT, rowLook } from "./rowLook";

type Props = {
  title: string;
  icon: IconName;
  status?: StatusLabelProps;
  /** The right end of the row: a `RowValue` and its marks. */
  children: ReactNode;
  onPress(): void;
};

/** A row whose value is not edited in place. */
export function PressableRow({ title, icon, status, children, onPress }: Props) {
  return (
    <Touchable onPress={onPress}>
      <ProfileItemBoxContainer
        style={[
          ruledBelow,
          {
            minHeight: ROW_HEIGHT,
            flexWrap: "wrap",
            alignContent: "center",
            columnGap: 16,
            rowGap: 4,
            paddingVertical: 8,
          },
        ]}
      >
        <Layout flexDirection="row" alignItems="center" gap={8}>
          <InnerLabel {...rowLook(title, icon)} />
          {status && <StatusLabel {...status} />}
        </Layout>
        {/* On a narrow phone it rather takes a line of its own than shows one letter. */}
        <Layout
          flex={1}
          flexDirection="row"
          alignItems="center"
          justifyContent="flex-end"
          gap={3}
          style={{ minWidth: 88 }}
        >
          {children}
        </Layout>
      </ProfileItemBoxContainer>
    </Touchable>
  );
}

/**
 * An empty `text` counts as missing, for the colour as well as for the words: "" with the
 * placeholder "未設定" shows "未設定" in the faint colour. A long value shrinks to leave room for the
 * marks beside it, and is cut off after `lines` lines.
 */
export function RowValue({ text, placeholder, lines = 1 }: { text?: string; placeholder?: string; lines?: number }) {
  const { primary, placeholder: faint } = theme.colors.text;
  return (
    <Text
      fontSize={ROW_FONT_SIZE}
      color={text ? primary : faint}
      align="right"
      numberOfLines={lines}
      style={{ flexShrink: 1 }}
    >
      {text || placeholder}
    </Text>
  );
}

export function RowChevron() {
  return (
    <Layout pl={2}>
      <RightIcon size={14} color={theme.colors.icon.secondary} />
    </Layout>
  );
}
