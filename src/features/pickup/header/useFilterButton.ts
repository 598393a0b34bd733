/*
 * Works out how the filter button looks from the member's age preferences, the certifications and
 * a mark in the device store, and writes that mark when the dot is pressed away.
 */
import { useNavigation } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { getItem, setItem } from "~/core/store/deviceStore";
import { conditionDefault } from "~/features/conditions/model/condition";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";

const tappedKey = "TAPPED_FILTER_BUTTON_AFTER_CERTIFICATION";

/** The way to the pickup's settings. After a first income or job certification it has a dot, until it is pressed. */
export function useFilterButton() {
  const navigation = useNavigation();
  const { currentUser, isIncomeConfirmed, isJobCertified } = useCurrentUser();
  // False until the store has answered, so the dot does not flash up for a member who has pressed
  // it before.
  const [isUntapped, setUntapped] = useState(false);
  useEffect(() => void getItem(tappedKey).then((mark) => setUntapped(!mark)), []);

  const showBadge = isUntapped && (isIncomeConfirmed || isJobCertified);
  // A missing or zero age counts as not narrowed.
  const isNarrowed = (end: "ageFrom" | "ageTo") => {
    const age = currentUser?.userSettingPreference?.[end];
    return !!age && age !== conditionDefault[end];
  };

  function onPress() {
    // A press without the dot writes no mark, so a member certified later still gets the dot.
    if (showBadge) {
      setUntapped(false);
      void setItem(tappedKey, "true");
    }
    navigation.navigate("PickUpSetting");
  }

  return { isActive: isNarrowed("ageFrom") || isNarrowed("ageTo"), showBadge, onPress };
}
