/*
 * Fills the shared trust introduction with the income badge and wording, promises up to two added
 * members a day, and leads to IncomeConfirmation.
 */
import { useNavigation } from "@react-navigation/native";
import { IncomeConfirmBadgeIcon } from "~/ui/icons/drawn/badges";
import { TrustIntro } from "../intro/TrustIntro";

export function IncomeCertificationIntro() {
  const navigation = useNavigation();
  return (
    <TrustIntro
      badge={<IncomeConfirmBadgeIcon size={28} />}
      badgeTitle="プロフィールの見え方もアップグレード"
      addedMemberCount={2}
      button={{ label: "年収証明をする", onPress: () => navigation.navigate("IncomeConfirmation") }}
    />
  );
}
