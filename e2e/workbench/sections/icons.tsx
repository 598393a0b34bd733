import { AppIcon } from "~/ui/icons/AppIcon";
import { IconName } from "~/ui/icons/iconNames";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Bench } from "../Bench";

export function IconsSection() {
  return (
    <Bench title="アイコン">
      <Layout flexDirection="row" rowGap={12} style={{ flexWrap: "wrap" }}>
        {Object.values(IconName).map((name) => (
          <Layout key={name} role="figure" aria-label={name} w="33.3%" gap={2}>
            <Layout h={40} flexDirection="row" alignItems="center" gap={4}>
              {[20, 24, 40].map((size) => (
                <AppIcon key={size} icon={name} size={size} />
              ))}
            </Layout>
            <Text fontSize={9}>{name}</Text>
          </Layout>
        ))}
      </Layout>
    </Bench>
  );
}
