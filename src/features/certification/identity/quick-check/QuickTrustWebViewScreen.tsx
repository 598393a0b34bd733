/*
 * Shows the page of the identity check inside the app, and asks before the member breaks it off.
 * The header's arrow and the phone's back button both lead to the same question, and only its
 * destructive answer goes back. A loading overlay lies over the page until its first load has
 * ended.
 */
import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect, useState } from "react";
import { goBackIfInFront } from "~/core/navigation/go";
import type { RootNavigationProp, RootRouteProp } from "~/core/navigation/routes";
import { useOnFocus } from "~/core/navigation/useOnFocus";
import { addBackListener } from "~/platform/window/backButton";
import { WebViewTemplate } from "~/ui/layout/WebViewTemplate";
import { showAlertWithButtons } from "~/ui/overlays/alerts";
import { HeaderBackArrow } from "~/ui/press/HeaderButtons";
import { LoadingOverLay } from "~/ui/waiting/LoadingOverLay";

/**
 * The screen can be left or covered while the alert is still up, for instance by the link that
 * ends the check, hence the going back only if it is in front.
 */
function askToBreakOff(navigation: RootNavigationProp) {
  showAlertWithButtons({
    title: "本人確認を中断しますか？",
    message: "ここで戻ると、本人確認が完了しません。",
    buttons: [
      { text: "キャンセル", style: "cancel" },
      { text: "中断して戻る", style: "destructive", onPress: () => goBackIfInFront(navigation) },
    ],
  });
}

/** Only the member's own two ways back ask. Guarding every removal would also stop the link that ends the check. */
function useQuestionOnBack() {
  const navigation = useNavigation<RootNavigationProp>();

  // A layout effect runs before the screen is painted, so the usual arrow, which goes back without
  // asking, is not seen first.
  useLayoutEffect(() => {
    navigation.setOptions({ headerLeft: () => <HeaderBackArrow onPress={() => askToBreakOff(navigation)} /> });
  }, [navigation]);

  useOnFocus(() =>
    addBackListener(() => {
      askToBreakOff(navigation);
      // Marks the press as handled. Otherwise the navigator would go back at once, behind the
      // question.
      return true;
    }),
  );
}

export function QuickTrustWebViewScreen({ route }: { route: RootRouteProp<"QuickTrustWebView"> }) {
  useQuestionOnBack();
  // It never turns false again, so later loads within the check do not bring the overlay back.
  const [hasLoadEnded, setLoadEnded] = useState(false);
  const url = route.params?.url;
  if (!url) return null;

  return (
    <>
      <WebViewTemplate
        isIdentityCheck
        uri={url}
        title="本人確認"
        hidesScrollIndicators
        onLoadEnd={() => setLoadEnded(true)}
      />
      {!hasLoadEnded && <LoadingOverLay />}
    </>
  );
}
