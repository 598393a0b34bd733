/*
 * Lays the editor out as one scrolling page, with the photos above the profile form. The form is
 * made inside `WithOwnRecord`, as its hook demands, and is handed the record from there. The photo
 * part gets no `control`, so it stands outside that form. With "handled", a tap on a row reaches
 * the row even while the keyboard is open.
 */
import { KeyboardAwareScrollView } from "react-native-keyboard-controller";
import { WithOwnRecord } from "~/member/current/WithOwnRecord";
import { Layout } from "~/ui/layout/Layout";
import { SCREEN_PADDING_PX, viewportHeight } from "~/ui/theme/sizes";
import { UploadProfileImageForm } from "../photos/UploadProfileImageForm";
import { SectionTitle } from "../rows/ProfileSectionLabel";
import { NewProfileEditForm } from "./NewProfileEditForm";

export function MyProfileEdit() {
  return (
    <WithOwnRecord>
      {(currentUser) => (
        <KeyboardAwareScrollView
          bottomOffset={40}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ padding: SCREEN_PADDING_PX }}
        >
          <Layout my={24} gap={8}>
            <SectionTitle>プロフィール写真</SectionTitle>
            <UploadProfileImageForm isAIScreening={false} />
          </Layout>
          <NewProfileEditForm currentUser={currentUser} />
          {/* Lets the last fields be scrolled above the keyboard. */}
          <Layout h={viewportHeight / 4} />
        </KeyboardAwareScrollView>
      )}
    </WithOwnRecord>
  );
}
