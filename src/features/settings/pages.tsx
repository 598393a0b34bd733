// The screens that show a page of our web site or of the help centre.
import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import { openAppLink } from "~/core/links/openAppLink";
import type { RootStackParamList } from "~/core/navigation/routes";
import {
  HELP_PAGE_URL,
  PRIVACY_PAGE_URL,
  SAFETY_CENTER_PAGE_URL,
  TERMS_PAGE_URL,
  TRADE_PAGE_URL,
  VELMORIA_STORY_PAGE_URL,
} from "~/core/settings/webAddresses";
import { WebPage } from "~/platform/outside/WebPage";
import { SafeAreaContainer } from "~/ui/layout/SafeAreaContainer";
import { theme } from "~/ui/theme/colors";

/** Ends the page above the system's navigation, so that its last lines can be read. */
function WebViewTemplate(page: { uri: string; title: string }) {
  return (
    <SafeAreaContainer edges={["bottom"]} backgroundColor={theme.colors.white}>
      <WebPage {...page} onAppLink={openAppLink} />
    </SafeAreaContainer>
  );
}

export function Terms() {
  return <WebViewTemplate uri={TERMS_PAGE_URL} title="利用規約" />;
}

export function Privacy() {
  return <WebViewTemplate uri={PRIVACY_PAGE_URL} title="プライバシーポリシー" />;
}

export function Trade() {
  return <WebViewTemplate uri={TRADE_PAGE_URL} title="特定商取引法に基づく表示" />;
}

export function Help({ route }: NativeStackScreenProps<RootStackParamList, "Help">) {
  return <WebPage uri={HELP_PAGE_URL + (route.params?.page ?? "")} title="ヘルプ" onAppLink={openAppLink} />;
}

export function SafetyCenter() {
  return <WebPage uri={SAFETY_CENTER_PAGE_URL} title="セーフティセンター" onAppLink={openAppLink} />;
}

export function VelmoriaStory() {
  return <WebPage uri={VELMORIA_STORY_PAGE_URL} title="ヴェルモリアストーリー" onAppLink={openAppLink} />;
}

/** Any page that a link names. */
export function WebView({ route }: NativeStackScreenProps<RootStackParamList, "WebView">) {
  const url = route.params?.url;
  return url ? <WebPage uri={url} title="ウェブページ" onAppLink={openAppLink} /> : null;
}
