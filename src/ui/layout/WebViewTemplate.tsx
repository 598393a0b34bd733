import type { ComponentProps } from "react";
import { openAppLink } from "~/core/links/openAppLink";
import { isOurPage } from "~/core/settings/webAddresses";
import { WebPage } from "~/platform/outside/WebPage";
import { ErrorRetryView } from "../notices/ErrorRetryView";
import { theme } from "../theme/colors";
import { AboveKeyboard } from "./AboveKeyboard";
import { SafeAreaContainer } from "./SafeAreaContainer";

/** A web page as a whole screen. It ends above the system's navigation and the keyboard, so its foot can be reached. */
export function WebViewTemplate(page: Omit<ComponentProps<typeof WebPage>, "isOurPage" | "onAppLink" | "renderError">) {
  return (
    <SafeAreaContainer edges={["bottom"]} backgroundColor={theme.colors.white}>
      <AboveKeyboard>
        <WebPage
          {...page}
          isOurPage={isOurPage}
          onAppLink={openAppLink}
          renderError={(reload) => <ErrorRetryView onRetry={reload} />}
        />
      </AboveKeyboard>
    </SafeAreaContainer>
  );
}
