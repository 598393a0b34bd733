/*
 * Nests the app's contexts around whatever is passed as children, with the GraphQL client
 * outermost. When a member leaves, ClientProvider swaps the client it hands down, and the
 * providers below stay mounted and receive the new one through context. None of them may therefore
 * count on being remounted between two members.
 */
import type { ReactNode } from "react";
import { KeyboardProvider } from "react-native-keyboard-controller";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { AuthProvider } from "~/core/signIn/AuthProvider";
import { NewsProvider } from "~/features/news/queue/NewsProvider";
import { TopPicksProvider } from "~/features/top-picks/TopPicksProvider";
import { ConfigProvider } from "~/member/configuration/ConfigProvider";
import { CurrentUserProvider } from "~/member/current/CurrentUserProvider";
import { InternalReviewProvider } from "~/member/rating/InternalReviewProvider";
import { TicketProvider } from "~/member/tickets/TicketProvider";
import { OverlayHosts } from "~/ui/overlays/OverlayHosts";
import { ClientProvider } from "./client/ClientProvider";

/** The order is binding: a provider may read only those outside it. */
export function Providers({ children }: { children: ReactNode }) {
  // Code that uses these contexts has to render inside them: useAppState, for one, calls useConfig
  // and useCurrentUser, so it belongs below both ConfigProvider and CurrentUserProvider.
  return (
    <ClientProvider>
      <ConfigProvider>
        <KeyboardProvider>
          <AuthProvider>
            <CurrentUserProvider>
              <TicketProvider>
                <TopPicksProvider>
                  <SafeAreaProvider>
                    <OverlayHosts>
                      <NewsProvider>
                        <InternalReviewProvider>{children}</InternalReviewProvider>
                      </NewsProvider>
                    </OverlayHosts>
                  </SafeAreaProvider>
                </TopPicksProvider>
              </TicketProvider>
            </CurrentUserProvider>
          </AuthProvider>
        </KeyboardProvider>
      </ConfigProvider>
    </ClientProvider>
  );
}
