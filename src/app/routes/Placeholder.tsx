/*
 * Draws a notice that the screen is still being prepared, for whichever route it is mounted on.
 * The route's name picks an optional heading, and the navigation state and the header context
 * together decide whether it has to draw a back button of its own.
 */
import { HeaderShownContext } from "@react-navigation/elements";
import { useNavigation, useNavigationState, useRoute } from "@react-navigation/native";
import { useContext } from "react";
import { ClockIcon } from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { SecondaryButton } from "~/ui/press/Button";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";

const { colors } = theme;

/** What to call the routes whose header does not say it. */
const names: Record<string, string> = {
  RegistrationStart: "登録をはじめる",
  RegistrationGender: "性別",
  RegistrationBirthday: "生年月日",
  RegistrationResidencePrefecture: "居住地",
  RegistrationNickname: "ニックネーム",
  RegistrationGraduation: "学歴",
  RegistrationJobCategory: "職業",
  RegistrationIncome: "年収",
  RegistrationProfileOptional: "プロフィール登録",
  RegistrationPhoto: "写真登録",
  Approach: "お相手からのいいね",
  MessageRoom: "メッセージルーム",
};

/** Stands in for every screen that is not built yet. The last one to be built takes this file along. */
export function Placeholder() {
  const navigation = useNavigation();
  const { name } = useRoute();
  // Only a stack's index tells that a screen lies beneath. In tabs it is the position of the tab,
  // so the third tab would have index 2 with nothing under it. An undefined state gives false.
  const isAboveAnother = useNavigationState((state) => state?.type === "stack" && state.index > 0);
  // A header from a navigator further out counts too, so the button below appears just where no
  // header is shown.
  const hasHeader = useContext(HeaderShownContext);

  return (
    <Layout
      flex={1}
      px={SCREEN_PADDING_PX}
      pb={48}
      alignItems="center"
      justifyContent="center"
      backgroundColor={colors.base}
    >
      <Layout
        w={72}
        h={72}
        mb={24}
        borderRadius={36}
        alignItems="center"
        justifyContent="center"
        backgroundColor={colors.background.light}
      >
        <ClockIcon size={32} color={colors.icon.primary} />
      </Layout>
      {names[name] && (
        <Text role="heading" bold fontSize={18} align="center" style={{ marginBottom: 8 }}>
          {names[name]}
        </Text>
      )}
      <Text fontSize={14} lineHeight={22} align="center" color={colors.text.secondary}>
        {"この画面はただいま準備中です。\n公開までしばらくお待ちください。"}
      </Text>
      {isAboveAnother && !hasHeader && (
        <Layout w={200} mt={32}>
          <SecondaryButton buttonLabel="戻る" onPress={() => navigation.goBack()} />
        </Layout>
      )}
    </Layout>
  );
}
