import { Switch } from "~/ui/forms/Switch";
import { CelebrityIcon } from "~/ui/icons/plain";
import { Divider } from "~/ui/layout/Divider";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";

const label = "著名人バッジの表示";

export function CelebrityBadgeSwitch(props: { defaultValue?: boolean; onChange(isVisible: boolean): void }) {
  return (
    <Layout>
      <Divider />
      <Layout py={12} flexDirection="row" alignItems="center" gap={8}>
        <CelebrityIcon size={16} color="#DA0000" />
        <Text style={{ flex: 1 }}>{label}</Text>
        <Switch {...props} accessibilityLabel={label} />
      </Layout>
      <Divider />
    </Layout>
  );
}
