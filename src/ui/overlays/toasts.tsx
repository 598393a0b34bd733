import { StyleSheet } from "react-native";
import Toast, { type ToastData, type ToastShowParams } from "react-native-toast-message";
import { TicketIcon } from "../icons/drawn/marks";
import { Layout, type LayoutProps } from "../layout/Layout";
import { Text } from "../layout/Text";
import { theme } from "../theme/colors";

/** The frame of every toast, so that it stays while its words change: only then are they read out. */
const ToastFrame = (props: LayoutProps) => <Layout {...props} role="status" aria-live="polite" w="90%" px={20} />;

const plain = ({ text1 }: ToastData) => (
  <ToastFrame py={8} justifyContent="center" style={styles.base}>
    <Text fontSize={14} lineHeight={21}>
      {text1}
    </Text>
  </ToastFrame>
);

const withTicket = ({ text1 }: ToastData) => (
  <ToastFrame h={52} flexDirection="row" alignItems="center" style={styles.ticket}>
    <Layout p={5} mr={8} borderRadius={80} backgroundColor={theme.colors.white}>
      <TicketIcon size={22} />
    </Layout>
    <Text fontSize={14} fontWeight={300} letterSpacing={0.28} numberOfLines={2} style={{ flex: 1 }}>
      {text1}
    </Text>
  </ToastFrame>
);

// The toast host calls these as plain functions.
const toastConfig = { base: plain, addedBonusTicket: withTicket, enteredSomeoneEvent: withTicket };

/** An unknown type would throw while drawing and take the app down. */
type ToastRequest = Omit<ToastShowParams, "type"> & { type: keyof typeof toastConfig; text1: string };

export const showToast = (request: ToastRequest) => Toast.show(request);

export const useToast = () => ({ showToast });

/** Mount it once, after the navigator, so that toasts lie above every route. */
export function ToastHost() {
  return <Toast config={toastConfig} type="base" position="top" topOffset={70} swipeable={false} />;
}

const box = { borderRadius: 4, boxShadow: "0 1px 6px rgba(166, 157, 148, 0.39)" };

const styles = StyleSheet.create({
  base: { ...box, backgroundColor: theme.colors.base },
  ticket: { ...box, backgroundColor: theme.colors.background.light },
});
