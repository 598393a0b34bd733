/*
 * Puts a line of text beside a button that opens the HobbyTagCreateInput screen. The hobbyTagName
 * travels along as a route parameter and becomes the starting name of that screen's form; when it
 * is left out, the form starts with an empty name.
 */
import { useNavigation } from "@react-navigation/native";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Button } from "~/ui/press/Button";
import { theme } from "~/ui/theme/colors";

export const NO_TAGS_FOUND = "タグが見つかりませんでした。\n新しく作成しましょう";

/** A line of text with the button that leads to proposing a tag. */
export function CreateTagOffer({ text, hobbyTagName }: { text: string; hobbyTagName?: string }) {
  const navigation = useNavigation();
  return (
    <Layout flexDirection="row" alignItems="center" gap={16}>
      <Text fontSize={14} lineHeight={21} style={{ flex: 1 }}>
        {text}
      </Text>
      <CreateTagButton toHobbyTagCreateInput={() => navigation.navigate("HobbyTagCreateInput", { hobbyTagName })} />
    </Layout>
  );
}

/**
 * The pill is 32 high, and a hitSlop of 6 on each side brings the height that takes a touch to 44.
 */
function CreateTagButton({ toHobbyTagCreateInput }: { toHobbyTagCreateInput(): void }) {
  const { background, text } = theme.colors;
  return (
    <Button
      width="auto"
      height={32}
      padding="0px 16px"
      borderRadius={16}
      backgroundColor={background.primary}
      hitSlop={6}
      onPress={toHobbyTagCreateInput}
    >
      <Text bold fontSize={14} color={text.white}>
        追加する
      </Text>
    </Button>
  );
}
