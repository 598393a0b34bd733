/*
 * Lays out the tag categories of the master data as a grid of two columns, each box with an icon
 * and a name. A press opens HobbyTagListByCategory with the id of the category, from which that
 * screen takes its title and its query. The categories are read without a check for their absence,
 * so the list belongs inside WithMasterData.
 */
import { useNavigation } from "@react-navigation/native";
import { HobbyTagIconMap } from "~/features/profile/body/HobbyTags";
import { useMasterData } from "~/member/master/useMasterData";
import { MoreIcon } from "~/ui/icons/drawn/hobbies";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Touchable } from "~/ui/press/Touchable";
import { viewportWidth } from "~/ui/theme/sizes";
import { bordered } from "./AttachedTagsArea";

export function HobbyTagCategoryList() {
  const navigation = useNavigation();
  const { hobbyTagCategories } = useMasterData().hobbyTagCategory;
  // The margin of -8 cancels the padding of 8 around the outer cells, so the boxes line up with
  // the content around the grid and stand 16 apart.
  return (
    <Layout m={-8} flexDirection="row" style={{ flexWrap: "wrap" }}>
      {hobbyTagCategories.map(({ id, name }) => (
        <Layout key={id} w="50%" p={8}>
          <HobbyTagCategory
            hobbyTagCategoryId={id}
            label={name}
            onPress={() => navigation.navigate("HobbyTagListByCategory", { hobbyTagCategoryId: id })}
          />
        </Layout>
      ))}
    </Layout>
  );
}

type CategoryProps = { hobbyTagCategoryId: number; label: string; onPress(): void };

function HobbyTagCategory({ hobbyTagCategoryId, label, onPress }: CategoryProps) {
  // An id without an icon in the map falls back to MoreIcon, so a category that is new in the
  // master data can still be drawn.
  const Icon = HobbyTagIconMap[hobbyTagCategoryId] ?? MoreIcon;
  // A name of seven letters stays on one line.
  const { px, gap, fontSize } =
    viewportWidth < 360 ? { px: 8, gap: 6, fontSize: 12 } : { px: 12, gap: 8, fontSize: 14 };
  return (
    <Touchable onPress={onPress} style={{ flexGrow: 1 }}>
      <Layout
        px={px}
        py={8}
        flexDirection="row"
        alignItems="center"
        gap={gap}
        {...bordered}
        style={{ flexGrow: 1, minHeight: 44 }}
      >
        <Icon size={20} />
        <Text fontSize={fontSize} style={{ flexShrink: 1 }}>
          {label}
        </Text>
      </Layout>
    </Touchable>
  );
}
