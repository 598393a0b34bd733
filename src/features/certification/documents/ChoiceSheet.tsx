/*
 * Draws a title and below it a button for each choice, with an optional small caption under the
 * button. A press runs the choice's own onPress and nothing else, so closing the sheet or opening
 * what comes next is up to the caller.
 */
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { SheetScrollView } from "~/ui/overlays/sheet/SheetScrollView";
import { SheetTitle } from "~/ui/overlays/sheet/SheetTitle";
import { Button } from "~/ui/press/Button";
import { theme } from "~/ui/theme/colors";
import { Note } from "./formPieces";

/**
 * `label` is also the React key in the list, so two choices of one sheet must not share it.
 */
type Choice = { label: string; caption?: string; onPress(): void };

/** The content of a sheet that asks with what the member will prove something. */
export function ChoiceSheet({ title, choices }: { title: string; choices: Choice[] }) {
  return (
    <SheetScrollView contentContainerStyle={{ gap: 12 }}>
      <Layout mb={8}>
        <SheetTitle fontSize={18} fontWeight="600">
          {title}
        </SheetTitle>
      </Layout>
      {choices.map(({ label, caption, onPress }) => (
        <Layout key={label} gap={4}>
          <Button
            height={52}
            borderRadius={8}
            backgroundColor={theme.colors.background.secondary}
            onPress={() => onPress()}
          >
            <Text fontWeight="600" align="center">
              {label}
            </Text>
          </Button>
          {caption && <Note align="center">{caption}</Note>}
        </Layout>
      ))}
    </SheetScrollView>
  );
}
