import { ScrollView } from "react-native";
import { SafeAreaContainer } from "~/ui/layout/SafeAreaContainer";
import { ArrivalCover } from "~/ui/press/covers/ArrivalCover";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import { PushPermissionScreeningModal } from "./PushPermissionScreeningModal";
import { Refused } from "./Refused";
import { UnderReview } from "./UnderReview";
import { useScreeningScreen } from "./useScreeningScreen";

export function Screening() {
  const { view } = useScreeningScreen();
  return (
    <SafeAreaContainer>
      {view && <PushPermissionScreeningModal />}
      {/* Only a small phone, or large letters, make it scroll. */}
      <ScrollView
        alwaysBounceVertical={false}
        contentContainerStyle={{ flexGrow: 1, justifyContent: "space-around", gap: 24, padding: SCREEN_PADDING_PX }}
      >
        {view === "underReview" && <UnderReview />}
        {view === "refused" && <Refused />}
      </ScrollView>
      {/* A refusal can come at any moment, with the button that closes the account where another one stood. */}
      <ArrivalCover key={view} />
    </SafeAreaContainer>
  );
}
