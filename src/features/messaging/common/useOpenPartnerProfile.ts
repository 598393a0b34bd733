/*
 * Gives a function that opens the profile of a match's partner, passing on both the user's and the
 * match's id.
 */
import { useNavigation } from "@react-navigation/native";
import type { MatchWithOpponentUser } from "~/api/records";

export function useOpenPartnerProfile() {
  const navigation = useNavigation();
  return (match: Pick<MatchWithOpponentUser, "id" | "opponentUser">) =>
    navigation.navigate("ProfileDetailForMatchedUser", { userId: match.opponentUser.id, matchId: match.id });
}
