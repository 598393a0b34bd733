/*
 * Lays out sections of options, each under its heading, as tags that wrap onto further lines. The
 * selection stays with the owner: a tag is active when `selectedIds` includes its value, and a
 * press goes straight to `onPressTag`.
 */
import { Layout } from "../layout/Layout";
import { Text } from "../layout/Text";
import { theme } from "../theme/colors";
import type { OptionSection } from "./option";
import { PressableTag } from "./PressableTag";

type Props<Value> = {
  sections: readonly OptionSection<Value>[];
  selectedIds: readonly Value[];
  onPressTag(value: Value): void;
  showRadio?: boolean;
};

export function SectionedTagList<Value>(props: Props<Value>) {
  const { sections, selectedIds, onPressTag, showRadio } = props;
  // Section labels must differ, and so must the values of a section once turned into strings: 1
  // and "1" would share a key. Object values would all clash as "[object Object]".
  return (
    <Layout>
      {sections.map(({ label, options }) => (
        <Layout key={label} mt={24} gap={12}>
          <Text role="heading" bold color={theme.colors.text.secondary} letterSpacing={0.64}>
            {label}
          </Text>
          <Layout flexDirection="row" gap={8} style={{ flexWrap: "wrap" }}>
            {options.map((option) => (
              <PressableTag
                key={String(option.value)}
                label={option.label}
                value={option.value}
                active={selectedIds.includes(option.value)}
                showRadio={showRadio}
                onPress={onPressTag}
                style={{ height: 28, paddingVertical: 0 }}
                labelStyle={{ letterSpacing: 0.32 }}
              />
            ))}
          </Layout>
        </Layout>
      ))}
    </Layout>
  );
}
