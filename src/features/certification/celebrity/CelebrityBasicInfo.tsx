/*
 * The first step of the celebrity application, with a photo of an identity paper and the legal
 * name. Both go into the shared record as they change, so returning to the step finds them again.
 * The way on opens once the name is valid and a picture is there.
 */
import { useNavigation } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { useForm, useFormState } from "react-hook-form";
import { layBeneath } from "~/core/navigation/go";
import type { RootNavigationProp } from "~/core/navigation/routes";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { PreviewIdentityImageCapture } from "../camera/cameraSlots";
import { CARD_PROPORTION } from "../camera/cardFrame";
import { AvailableOfficialCertificates } from "../camera/papers";
import { FormEnd, FormPage } from "../documents/formPieces";
import { type LegalName, NameFields } from "../documents/NameFields";
import { SLOT_WIDTH } from "../documents/pictures/PictureSlot";
import { celebrityFormVar, updateFormData, useFormPicture } from "./celebrityForm";

/**
 * Has the proportion of the camera's crop, so a photo cut to the card fills the slot without
 * distortion.
 */
const cardSize = { width: SLOT_WIDTH, height: SLOT_WIDTH * CARD_PROPORTION };

/** For an applicant this step continues the sign-up, so the way back leads to its photo step. */
function useSignUpBeneath(navigation: RootNavigationProp) {
  const isSignUp = useCurrentUser().currentUser?.status === "Unscreened";
  useEffect(() => {
    // Rewrites the history only while this step is in front; with another screen on top the stack
    // is left as it is.
    if (!isSignUp || !navigation.isFocused()) return;
    layBeneath(navigation, [{ name: "RegistrationProfileOptional" }, { name: "RegistrationPhoto" }]);
  }, [isSignUp, navigation]);
}

export function CelebrityBasicInfo() {
  const navigation = useNavigation<RootNavigationProp>();
  useSignUpBeneath(navigation);
  const paper = useFormPicture("identification");
  // Taken once as starting values; from then on the fields lead and the record follows.
  const [{ lastName, firstName }] = useState(() => celebrityFormVar());
  const { control } = useForm<LegalName>({ mode: "onChange", defaultValues: { lastName, firstName } });
  const { isValid } = useFormState({ control });

  // With `pop`, going on returns to a photo step already in the stack instead of adding a second
  // one.
  return (
    <FormPage>
      <AvailableOfficialCertificates />
      <PreviewIdentityImageCapture {...paper} emptySize={cardSize} isFixed />
      <NameFields control={control} onChange={updateFormData} />
      <FormEnd
        label="次へ進む"
        disabled={!isValid || !paper.picture}
        onPress={() => navigation.navigate("CelebrityPhotoCapture", undefined, { pop: true })}
      />
    </FormPage>
  );
}
