/*
 * Lists pressable labels with a divider above the first and below each, so an empty list still
 * draws one line.
 */
import { Fragment } from "react";
import { Divider } from "~/ui/layout/Divider";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { PressableListItem } from "~/ui/press/PressableListItem";

/**
 * Rows are keyed by their place, so labels may repeat; when a row is taken out, those after it
 * move up into the keys before them.
 */
export function ChoiceList({ choices }: { choices: { label: string; onPress(): void }[] }) {
  return (
    <Layout>
      <Divider />
      {choices.map(({ label, onPress }, place) => (
        <Fragment key={place}>
          <PressableListItem
            onPress={onPress}
            renderLeft={() => (
              <Text fontSize={14} style={{ flexShrink: 1 }}>
                {label}
              </Text>
            )}
          />
          <Divider />
        </Fragment>
      ))}
    </Layout>
  );
}
