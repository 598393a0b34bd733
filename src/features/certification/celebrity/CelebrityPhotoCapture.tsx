import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import { useUserInfoForIdentifyQuery } from "~/api/generated";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { hasProvenIdentity } from "~/member/model/screening";
import { Layout } from "~/ui/layout/Layout";
import { PreviewSelfieCapture, SELFIE_HINT, SELFIE_REQUEST } from "../camera/cameraSlots";
import { FormEnd, FormPage, Heading, Note } from "../documents/formPieces";
import { updateFormData, useFormPicture } from "./celebrityForm";

/** An identified member has skipped the step that asks for the name. */
function useNameOnRecord() {
  const isIdentified = hasProvenIdentity(useCurrentUser().currentUser);
  const info = useUserInfoForIdentifyQuery({ skip: !isIdentified, fetchPolicy: "no-cache" }).data?.userInfoForIdentify;
  useEffect(() => {
    if (info) updateFormData({ lastName: info.lastName ?? "", firstName: info.firstName ?? "" });
  }, [info]);
}

export function CelebrityPhotoCapture() {
  const navigation = useNavigation();
  const selfie = useFormPicture("selfie");
  useNameOnRecord();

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
