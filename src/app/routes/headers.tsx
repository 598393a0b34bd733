// The ways in which a route comes in and shows its header.
import { useNavigation } from "@react-navigation/native";
import { goBackOnto } from "~/core/navigation/go";
import type { RootNavigationProp } from "~/core/navigation/routes";
import { headerInsets } from "~/platform/window/headerInsets";
import { HeaderBackArrow, HeaderCloseButton } from "~/ui/press/HeaderButtons";
import { theme } from "~/ui/theme/colors";
import type { Options } from "./routeEntry";

const { colors } = theme;

function BackArrow({ canGoBack }: { canGoBack?: boolean }) {
  const navigation = useNavigation();
  return <HeaderBackArrow disabled={!canGoBack} onPress={() => navigation.goBack()} />;
}

function Close() {
  const navigation = useNavigation();
  return <HeaderCloseButton onPress={() => navigation.goBack()} />;
}

function BackOrMyPage({ Control }: { Control: typeof HeaderCloseButton }) {
  const navigation = useNavigation<RootNavigationProp>();
  function leave() {
    if (navigation.canGoBack()) navigation.goBack();
    else goBackOnto(navigation, [{ name: "Home", params: { screen: "MyPage" } }]);
  }
  return <Control onPress={leave} />;
}

export const stackDefaults: Options = {
  ...headerInsets,
  presentation: "card",
  animation: "simple_push",
  animationDuration: 200,
  headerTitleStyle: { color: colors.text.primary },
  headerTintColor: colors.icon.secondary,
  headerBackButtonDisplayMode: "minimal",
  headerLeft: ({ canGoBack }) => <BackArrow canGoBack={canGoBack} />,
};

export const noHeader: Options = { headerShown: false };

export const titleNone: Options = {
  title: "",
  headerShadowVisible: false,
  headerStyle: { backgroundColor: colors.background.base },
};

/** Without both of these, the system's own arrow comes back. */
export const noLeftControl: Options = { headerLeft: () => null, headerBackVisible: false };

export const closable: Options = { headerLeft: () => <Close /> };

/** For a screen that may stand alone on the stack: closing it then leads to the my page. */
export const closableToMyPage: Options = { headerLeft: () => <BackOrMyPage Control={HeaderCloseButton} /> };

/** The same with the back arrow. */
export const backToMyPage: Options = { headerLeft: () => <BackOrMyPage Control={HeaderBackArrow} /> };

export const fading = (animationDuration: number): Options => ({ animation: "fade", animationDuration });

export const fullScreenModal: Options = { ...closable, presentation: "fullScreenModal" };

/** Slides up from the bottom, and is closed instead of left. */
export const sheet = (title: string): Options => ({ ...closable, title, animation: "slide_from_bottom" });

/** Pages through other members' profiles and draws its own controls. */
export const profileViewer: Options = { ...noHeader, title: "", animation: "fade" };
