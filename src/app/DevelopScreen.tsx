import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import { ScrollView } from "react-native";
import { isDevelopmentAppEnv } from "~/core/settings/environment";
import { AppIcon } from "~/ui/icons/AppIcon";
import { IconName } from "~/ui/icons/iconNames";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";

/** Every icon under its name. Outside development it leaves at once. */
export function DevelopScreen() {
  const navigation = useNavigation();
  useEffect(() => {
    if (!isDevelopmentAppEnv) navigation.goBack();
  }, [navigation]);

  if (!isDevelopmentAppEnv) return null;
  return (
    <ScrollView contentContainerStyle={{ padding: 20, gap: 16 }}>
      {Object.values(IconName).map((icon) => (
        <Layout key={icon} gap={4}>
          <Text>{icon}</Text>
          <AppIcon icon={icon} />
        </Layout>
      ))}
    </ScrollView>
  );
}
