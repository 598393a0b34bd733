import { ErrorIcon } from "../../icons/drawn/marks";
import { Layout } from "../../layout/Layout";
import { Text } from "../../layout/Text";
import { theme } from "../../theme/colors";

type Props = { message?: string; color?: string; showIcon?: boolean };

/** The line under a control; nothing without a `message`. */
export function FieldError({ message, color = theme.colors.text.error, showIcon }: Props) {
  if (!message) return null;
  return (
    <Layout role="alert" mt={4} flexDirection="row" gap={4}>
      {showIcon && (
        <Layout mt={2.2}>
          <ErrorIcon size={14} />
        </Layout>
      )}
      <Text fontSize={12} lineHeight={18} color={color} style={{ flex: 1 }}>
        {message}
      </Text>
    </Layout>
  );
}
