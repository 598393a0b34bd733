/*
 * Presents the benefits of celebrity certification on two screens. One is an invitation with a
 * single button that leads into the application, the other puts its buttons on single benefits and
 * leads to the settings where they can be changed. Both render the same list through
 * CelebrityBenefits and differ in the buttons they hand to it.
 */
import { useNavigation } from "@react-navigation/native";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { hasProvenIdentity } from "~/member/model/screening";
import { CelebrityIcon, EyeCloseIcon, SecretModeIcon, SpecialPickupIcon } from "~/ui/icons/plain";
import type { Benefit } from "../intro/BenefitCard";
import { CertificationIntroTemplate } from "../intro/CertificationIntroTemplate";

/**
 * Each key is a place in the list that can hold a button. A screen leaves out the places it does
 * not use, and these are then passed on as undefined.
 */
type Buttons = Partial<Record<"button" | "photoButton" | "secretModeButton", Benefit["button"]>>;

function CelebrityBenefits({ button, photoButton, secretModeButton }: Buttons) {
  return (
    <CertificationIntroTemplate
      title={"多くの著名人会員の声を形に。\n安心安全で魅力的な出会いを実現"}
      descriptionMaxWidth={302}
      benefits={[
        {
          icon: <CelebrityIcon size={28} color="#DA0000" />,
          title: "著名人認証バッジの付与",
          description: "認証された証として特別なバッジがプロフィールに表示されます",
        },
        {
          icon: <EyeCloseIcon size={28} />,
          title: "顔写真の完全非公開が可能",
          description: "顔写真の公開設定を自由に変更できます\n（公開、マッチングしたら公開、完全非公開）",
          button: photoButton,
        },
        {
          icon: <SpecialPickupIcon size={28} />,
          title: "特別なピックアップ",
          description: "人気の会員様が優先的にピックアップで紹介されます",
        },
        {
          icon: <SecretModeIcon size={28} />,
          title: "シークレットモード",
          description: "プロフィールの公開先を柔軟に設定できます",
          button: secretModeButton,
        },
      ]}
      button={button}
    />
  );
}

export function CelebrityAuthIntro() {
  const navigation = useNavigation();
  // The operator has an identified member's paper and name already.
  const isIdentified = hasProvenIdentity(useCurrentUser().currentUser);
  // Whoever skips the basic step has not typed a name into the form, so
  // useSubmitCelebrityCertification asks the server for it when the application is sent.
  const firstStep = isIdentified ? "CelebrityPhotoCapture" : "CelebrityBasicInfo";
  return <CelebrityBenefits button={{ label: "ステップ1へ進む", onPress: () => navigation.navigate(firstStep) }} />;
}

export function CelebrityCertificationGet() {
  const navigation = useNavigation();
  return (
    <CelebrityBenefits
      photoButton={{ label: "プロフィールから編集する", onPress: () => navigation.navigate("MyProfileEdit") }}
      secretModeButton={{
        label: "シークレットモードから変更する",
        onPress: () => navigation.navigate("PrivacySetting"),
      }}
    />
  );
}
