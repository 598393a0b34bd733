/*
 * Draws one certification as a pressable row, with a badge, texts, an optional note and a state
 * word with an arrow. It holds no state and makes no decision about what may be submitted: the
 * parent passes the status and the permissions separately. StateWord is exported because the
 * celebrity box ends its title line in the same way.
 */
import type { ComponentType } from "react";
import type { ScreeningStatus } from "~/api/generated";
import type { IconProps } from "~/ui/icons/iconProps";
import { RightIcon } from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { StatusLabel } from "~/ui/notices/StatusLabel";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";

const { border, icon, text } = theme.colors;

type Props = {
  title: string;
  content: string;
  PassedIcon: ComponentType<IconProps>;
  NotYetIcon: ComponentType<IconProps>;
  status: ScreeningStatus;
  /**
   * Governs the press and the usual colour of the state word; it is not derived from status here.
   */
  canSubmit: boolean;
  /** A better picture would mend the refusal. */
  isMendable: boolean;
  onPress(): void;
  /**
   * Left out, the row has a border width of 0, which suits the last row of a list.
   */
  renderBorder?: boolean;
};

export function CertificationRow(props: Props) {
  const { title, content, PassedIcon, NotYetIcon, status, canSubmit, isMendable, onPress, renderBorder } = props;
  // A failed status overrides this colour. "Failed" gives 未 in the error colour even when
  // canSubmit is false, while "Screening" with canSubmit false gives 未 in the disabled colour.
  const usualColor = canSubmit ? text.primary : text.disable;

  return (
    <Touchable
      disabled={!canSubmit}
      onPress={onPress}
      style={{
        flexDirection: "row",
        alignItems: "center",
        paddingVertical: 16,
        borderBottomWidth: renderBorder ? 1 : 0,
        borderColor: border.secondary,
      }}
    >
      <Layout flex={1} flexDirection="row" gap={8}>
        {status === "Passed" ? <PassedIcon size={24} /> : <NotYetIcon size={24} color={icon.secondary} />}
        <Layout flex={1} gap={4} alignItems="flex-start">
          <Text lineHeight={24}>{title}</Text>
          <Text fontSize={14} lineHeight={21} color={text.secondary}>
            {content}
          </Text>
          {status === "Screening" && <StatusLabel type="Waiting" text="審査が終わるまでお待ちください" />}
          {status === "Failed" && isMendable && <StatusLabel type="Error" text="詳細を確認し、再提出してください" />}
        </Layout>
      </Layout>
      <StateWord word={status === "Passed" ? "済" : "未"} color={status === "Failed" ? text.error : usualColor} />
    </Touchable>
  );
}

/**
 * Without a word the text is empty and the arrow remains.
 */
export function StateWord({ word, color }: { word?: string; color: string }) {
  return (
    <Layout pl={8} flexDirection="row" alignItems="center" gap={4}>
      <Text fontSize={14} color={color} numberOfLines={1}>
        {word}
      </Text>
      <RightIcon size={16} color={color} />
    </Layout>
  );
}
