/*
 * Shows a labelled switch bound to the profile form's `isCelebrityBadgeVisible`. Flipping it
 * changes only the form's value, and saving is left to the form's owner.
 */
import { useController } from "react-hook-form";
import { Switch } from "~/ui/forms/Switch";
import { CelebrityIcon } from "~/ui/icons/plain";
import { Divider } from "~/ui/layout/Divider";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import type { ProfileFormControl } from "../form/useUpdateProfileForm";

/**
 * Serves as both the visible text and the switch's accessibility label.
 */
const label = "著名人バッジの表示";

export function CelebrityBadgeSwitch({ control }: { control: ProfileFormControl }) {
  const { field } = useController({ control, name: "isCelebrityBadgeVisible" });
  // An unset value shows as off.
  return (
    <Layout>
      <Divider />
      <Layout py={12} flexDirection="row" alignItems="center" gap={8}>
        <CelebrityIcon size={16} color="#DA0000" />
        <Text style={{ flex: 1 }}>{label}</Text>
        <Switch value={!!field.value} onChange={field.onChange} accessibilityLabel={label} />
      </Layout>
      <Divider />
    </Layout>
  );
}
