import { ErrorIcon } from "../../icons/drawn/marks";
import { Layout } from "../../layout/Layout";
import { Text } from "../../layout/Text";
import { theme } from "../../theme/colors";

type Props = { message?: string; color?: string; showIcon?: boolean };

/** The line under a control. Its frame is there before the `message`: a phone reads out only what changes inside one. */
export function FieldError({ message, color = theme.colors.text.error, showIcon }: Props) {
  return (
    <Layout aria-live="polite">
      {!!message && (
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
      )}
    </Layout>
  );
}
