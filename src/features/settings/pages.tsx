// The screens that show a page of our web site or of the help centre.
import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import type { RootStackParamList } from "~/core/navigation/routes";
import {
  HELP_PAGE_URL,
  PRIVACY_PAGE_URL,
  SAFETY_CENTER_PAGE_URL,
  TERMS_PAGE_URL,
  TRADE_PAGE_URL,
  VELMORIA_STORY_PAGE_URL,
} from "~/core/settings/webAddresses";
import { WebViewTemplate } from "~/ui/layout/WebViewTemplate";

/**
 * Takes no params, as its address and title are fixed; of the screens here, `Help` and `WebView`
 * read the route.
 */
export function Terms() {
  return <WebViewTemplate uri={TERMS_PAGE_URL} title="利用規約" />;
}

export function Privacy() {
  return <WebViewTemplate uri={PRIVACY_PAGE_URL} title="プライバシーポリシー" />;
}

export function Trade() {
  return <WebViewTemplate uri={TRADE_PAGE_URL} title="特定商取引法に基づく表示" />;
}

/**
 * `page` is appended to the address as it stands, with nothing put between, so it must bring along
 * any separator it needs. Without params, or without a page, the bare help address opens.
 */
export function Help({ route }: NativeStackScreenProps<RootStackParamList, "Help">) {
  return <WebViewTemplate uri={HELP_PAGE_URL + (route.params?.page ?? "")} title="ヘルプ" />;
}

export function SafetyCenter() {
  return <WebViewTemplate uri={SAFETY_CENTER_PAGE_URL} title="セーフティセンター" />;
}

export function VelmoriaStory() {
  return <WebViewTemplate uri={VELMORIA_STORY_PAGE_URL} title="ヴェルモリアストーリー" />;
}

/** A page of ours that a link names. */
export function WebView({ route }: NativeStackScreenProps<RootStackParamList, "WebView">) {
  const url = route.params?.url;
  // An empty address counts as missing, and the template is not mounted.
  return url ? <WebViewTemplate uri={url} title="Webページ" /> : null;
}
