import { useNavigation } from "@react-navigation/native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { Layout } from "~/ui/layout/Layout";
import { AlertBoxWithButton } from "~/ui/notices/AlertBox";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";

/** For a partner's photos that are kept for matches: tells a viewer who is not identified what is still missing. */
export function IdentityAlert({ roomBelow = 34 }: { roomBelow?: number }) {
  const navigation = useNavigation();
  const { isIdentified } = useCurrentUser();
  const { bottom } = useSafeAreaInsets();
  if (isIdentified) return null;
  return (
    <Layout px={SCREEN_PADDING_PX} pb={Math.max(roomBelow, bottom + 8)}>
      <AlertBoxWithButton
        type="errorWithShadow"
        text="マッチング後に写真を確認するには、本人確認書類の提出が必要です"
        buttonLabel="提出"
        buttonIcon
        fontSize={12}
        onPress={() => navigation.navigate("MemberStatus")}
      />
    </Layout>
  );
}
