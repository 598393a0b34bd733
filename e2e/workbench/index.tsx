// Every control and overlay of the kit in its states. The address picks the section: /workbench/#press
import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { registerRootComponent } from "expo";
import type { ComponentType } from "react";
import { KeyboardProvider } from "react-native-keyboard-controller";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { ClientProvider } from "~/app/client/ClientProvider";
import { ErrorBoundary } from "~/app/ErrorBoundary";
import { connectBackButton, setBackFallback } from "~/platform/window/backButton";
import { OverlayHosts } from "~/ui/overlays/OverlayHosts";
import { ToastHost } from "~/ui/overlays/toasts";
import { navigationTheme } from "~/ui/theme/navigationTheme";
import { Bench, note, Opener } from "./Bench";
import { DeckSection } from "./sections/deck";
import { FormsSection } from "./sections/forms";
import { IconsSection } from "./sections/icons";
import { LayoutSection } from "./sections/layout";
import { NoticesSection } from "./sections/notices";
import { OverlaysSection } from "./sections/overlays";
import { PicturesSection } from "./sections/pictures";
import { PressSection } from "./sections/press";
import { ProfileSection } from "./sections/profile";
import { RatingSection } from "./sections/rating";
import { SaleSection } from "./sections/sale";
import { ViewerSection } from "./sections/viewer";
import { WaitingSection } from "./sections/waiting";

/**
 * The keys are both the names in the address and the labels of the list, in this order. A section
 * that is not entered here cannot be opened.
 */
const sections: Record<string, ComponentType> = {
  layout: LayoutSection,
  press: PressSection,
  overlays: OverlaysSection,
  forms: FormsSection,
  notices: NoticesSection,
  pictures: PicturesSection,
  sale: SaleSection,
  waiting: WaitingSection,
  rating: RatingSection,
  icons: IconsSection,
  profile: ProfileSection,
  viewer: ViewerSection,
  deck: DeckSection,
};

/**
 * Shown when the address names no section. Replacing the address adds no step to the browser's
 * history, and the change of the hash then sets off the reload that opens the section.
 */
function Contents() {
  return (
    <Bench title="部品の一覧">
      {Object.keys(sections).map((name) => (
        <Opener key={name} label={`#${name}`} onPress={() => location.replace(`#${name}`)} />
      ))}
    </Bench>
  );
}

/**
 * Chosen once, as the page loads: "#press" gives "press" and so PressSection. An empty or unknown
 * name falls back to the list.
 */
const Section = sections[location.hash.slice(1)] ?? Contents;
// Since the choice above is made only once, a new hash needs a new load. That also clears the
// notes and whatever state the last section left.
window.addEventListener("hashchange", () => location.reload());

connectBackButton();
// A back press that comes down to the fallback shows up as a line in the notes, so one can see
// that no overlay took it.
setBackFallback(() => {
  note("戻る");
  return true;
});

const Stack = createNativeStackNavigator();
/**
 * The hash belongs to the choice of section, so the navigator must not read the address as a route
 * or write its own into it.
 */
const noLinks = { enabled: false, prefixes: [] };
/**
 * Keeps the navigator from putting the name of its screen into the title of the document.
 */
const noTitles = { enabled: false };

/**
 * The providers that the controls rely on, around a stack with one screen. Changing sections is
 * left to the reload, never to the navigator.
 */
function Workbench() {
  return (
    <ErrorBoundary>
      <ClientProvider>
        <KeyboardProvider>
          <SafeAreaProvider>
            <OverlayHosts>
              <NavigationContainer theme={navigationTheme} linking={noLinks} documentTitle={noTitles}>
                <Stack.Navigator screenOptions={{ headerShown: false }}>
                  <Stack.Screen name="Section" component={Section} />
                </Stack.Navigator>
                <ToastHost />
              </NavigationContainer>
            </OverlayHosts>
          </SafeAreaProvider>
        </KeyboardProvider>
      </ClientProvider>
    </ErrorBoundary>
  );
}

registerRootComponent(Workbench);
