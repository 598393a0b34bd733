/*
 * Fills the shared trust introduction with the job badge and wording, promises up to three added
 * members a day, and leads to JobCertificationSelect.
 */
import { useNavigation } from "@react-navigation/native";
import { JobCertifyBadgeIcon } from "~/ui/icons/drawn/badges";
import { TrustIntro } from "../intro/TrustIntro";

export function JobCertificationIntro() {
  const navigation = useNavigation();
  return (
    <TrustIntro
      badge={<JobCertifyBadgeIcon size={28} />}
      badgeTitle="プロフィールの見え方がアップグレード"
      addedMemberCount={3}
      button={{ label: "職業証明をする", onPress: () => navigation.navigate("JobCertificationSelect") }}
    />
  );
}
