import { useNavigation } from "@react-navigation/native";
import { HobbyTagIconMap } from "~/features/profile/body/HobbyTags";
import { useMasterData } from "~/member/master/useMasterData";
import { MoreIcon } from "~/ui/icons/drawn/hobbies";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Touchable } from "~/ui/press/Touchable";
import { bordered } from "./AttachedTagsArea";

export function HobbyTagCategoryList() {
  const navigation = useNavigation();
  const { hobbyTagCategories } = useMasterData().hobbyTagCategory;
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
  const Icon = HobbyTagIconMap[hobbyTagCategoryId] ?? MoreIcon;
  return (
    <Touchable onPress={onPress} style={{ flexGrow: 1 }}>
      <Layout
        px={12}
        py={8}
        flexDirection="row"
        alignItems="center"
        gap={8}
        {...bordered}
        style={{ flexGrow: 1, minHeight: 44 }}
      >
        <Icon size={20} />
        <Text fontSize={14} style={{ flexShrink: 1 }}>
          {label}
        </Text>
      </Layout>
    </Touchable>
  );
}
