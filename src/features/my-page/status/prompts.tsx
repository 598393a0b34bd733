/*
 * Offers two notices that each ask the member for one thing, an introduction text or a job
 * certificate, and open the screen where it is given. Neither decides whether it should appear;
 * that is left to whoever places it.
 */
import { StackActions, useNavigation } from "@react-navigation/native";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { documentRoad } from "~/member/model/certificationRoads";
import { AlertBoxWithButton } from "~/ui/notices/AlertBox";

export function ProfileBoostBanner() {
  const navigation = useNavigation();
  return (
    <AlertBoxWithButton
      title="自己紹介を入力しましょう"
      text="100文字以上入力するとマッチング率が高まる傾向があります"
      buttonLabel="入力"
      onPress={() => navigation.navigate("MyProfileEdit")}
    />
  );
}

export function RequestJobCertificationBanner() {
  const navigation = useNavigation();
  const { currentUser, isIdentified } = useCurrentUser();
  // The optional chaining lets the banner be drawn before a current user is there; the status is
  // then undefined.
  const road = documentRoad("JobCertificationIntro", { isIdentified, status: currentUser?.jobCertificationStatus });

  /** The way back from the intro leads over the list of certifications. */
  function openIntro() {
    // A second tap would lay both screens down again.
    if (!navigation.isFocused()) return;
    // `push` lays down a new list screen, and the intro is then opened above it, so the order of
    // these two calls decides what "back" shows first.
    navigation.dispatch(StackActions.push("MemberStatus"));
    navigation.navigate(road);
  }

  return (
    <AlertBoxWithButton
      title="職業証明をしましょう"
      text="推薦によりご入会した会員様には職業証明をお願いしています"
      buttonLabel="確認"
      onPress={openIntro}
    />
  );
}
