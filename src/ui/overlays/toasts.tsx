import { StyleSheet } from "react-native";
import Toast, { type ToastData, type ToastShowParams } from "react-native-toast-message";
import { TicketIcon } from "../icons/drawn/marks";
import { Layout } from "../layout/Layout";
import { Text } from "../layout/Text";
import { theme } from "../theme/colors";

function BaseToast({ text1 }: ToastData) {
  return (
    <Layout role="status" w="90%" px={20} py={8} justifyContent="center" style={styles.base}>
      <Text fontSize={14} lineHeight={21}>
        {text1}
      </Text>
    </Layout>
  );
}

function BonusTicketAddedToast({ text1 }: ToastData) {
  return (
    <Layout role="status" w="90%" h={52} px={20} flexDirection="row" alignItems="center" style={styles.ticket}>
      <Layout p={5} mr={8} borderRadius={80} backgroundColor={theme.colors.white}>
        <TicketIcon size={22} />
      </Layout>
      <Text fontSize={14} fontWeight={300} letterSpacing={0.28} numberOfLines={2} style={{ flex: 1 }}>
        {text1}
      </Text>
    </Layout>
  );
}

// The toast host calls these as plain functions, so they cannot be the components themselves.
const toastConfig = {
  base: ({ text1 }: ToastData) => <BaseToast text1={text1} />,
  addedBonusTicket: ({ text1 }: ToastData) => <BonusTicketAddedToast text1={text1} />,
  enteredSomeoneEvent: ({ text1 }: ToastData) => <BonusTicketAddedToast text1={text1} />,
};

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
