/*
 * The selfie step: the picture goes from the camera slot into the shared record, and its presence
 * there opens the way to the additional questions.
 */
import { useNavigation } from "@react-navigation/native";
import { Layout } from "~/ui/layout/Layout";
import { PreviewSelfieCapture, SELFIE_HINT, SELFIE_REQUEST } from "../camera/cameraSlots";
import { FormEnd, FormPage, Heading, Note } from "../documents/formPieces";
import { useFormPicture } from "./celebrityForm";

export function CelebrityPhotoCapture() {
  const navigation = useNavigation();
  // Follows the record, so removing the selfie locks the button again at once.
  const selfie = useFormPicture("selfie");

  return (
    <FormPage>
      <Layout gap={24}>
        <Heading fontWeight="bold">{SELFIE_REQUEST}</Heading>
        <Layout gap={16}>
          <PreviewSelfieCapture {...selfie} />
          <Note align="center">{SELFIE_HINT}</Note>
        </Layout>
      </Layout>
      <FormEnd
        label="次へ進む"
        disabled={!selfie.picture}
        onPress={() => navigation.navigate("CelebrityAdditionalInfo", undefined, { pop: true })}
      />
    </FormPage>
  );
}
