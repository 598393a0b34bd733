/*
 * Gathers what the passed screen shows and does: the day's rate, whether an address is held, and
 * the two ways on.
 */
import { useNavigation } from "@react-navigation/native";
import { useTodaysPassedRateQuery } from "~/api/generated";
import type { RootNavigationProp } from "~/core/navigation/routes";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { useAppLoading } from "~/ui/waiting/loading";
import { useGetStartUsecase } from "./useGetStartUsecase";

/**
 * Stands in while the rate is being read, after a failed read, and for an empty string, which `||`
 * also replaces.
 */
const USUAL_PASSED_RATE = "10.0";

export function usePassedScreen() {
  const navigation = useNavigation<RootNavigationProp>();
  const { currentUser, isUserLoaded } = useCurrentUser();
  const { data, loading: isReadingRate } = useTodaysPassedRateQuery();
  const { getStart, loading: isStarting } = useGetStartUsecase();
  useAppLoading(isReadingRate || isStarting);

  return {
    isUserLoaded,
    rate: data?.todaysPassedRate?.todaysPassedRate || USUAL_PASSED_RATE,
    hasEmail: !!currentUser?.email,
    getStart,
    // This is no reset, so going back returns here.
    registerEmail: () => navigation.navigate("RegistrationEmailInput"),
  };
}
