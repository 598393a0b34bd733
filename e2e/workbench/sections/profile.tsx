// One member's profile as the server shows it to another: /workbench/?of=32#profile, signed in as whoever looks.
import { useNavigation } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { useState } from "react";
import { TextInput } from "react-native";
import { useOtherUserQuery } from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import { serverMessage } from "~/core/serverErrors";
import { AuthProvider, useAuth } from "~/core/signIn/AuthProvider";
import { ProfileInfo } from "~/features/profile/body/ProfileInfo";
import { CardDescriptionScreen } from "~/features/profile/legend/CardDescriptionScreen";
import { getMainProfileImageForDisplay } from "~/features/profile/photos/photoChoice";
import { ProfileIcon } from "~/features/profile/photos/ProfileIcon";
import { CurrentUserProvider, useCurrentUser } from "~/member/current/CurrentUserProvider";
import { Switch } from "~/ui/forms/Switch";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { ErrorRetryView } from "~/ui/notices/ErrorRetryView";
import { theme } from "~/ui/theme/colors";
import { LoadingFullScreen } from "~/ui/waiting/LoadingOverLay";
import { Bench, Caption, Opener, Row } from "../Bench";

/**
 * Read once, when the module loads. That is enough because a new choice is made by
 * `location.assign` with another query, which loads the page again.
 */
const asked = new URLSearchParams(location.search);
const Stack = createNativeStackNavigator();

/**
 * The providers stand outside the navigator because `Profile` reads both the sign-in and the
 * current user through their hooks. With `of` in the address the profile comes first, without it
 * the form does. "MemberStatus" is a bare `Layout`, enough to give a navigation to that name
 * somewhere to go.
 */
export function ProfileSection() {
  return (
    <AuthProvider>
      <CurrentUserProvider>
        <Stack.Navigator initialRouteName={asked.has("of") ? "Profile" : "Choice"}>
          <Stack.Screen name="Choice" component={Choice} options={{ headerShown: false }} />
          <Stack.Screen name="Profile" component={Profile} options={{ headerShown: false }} />
          <Stack.Screen
            name="CardDescription"
            component={CardDescriptionScreen}
            options={{ title: "プロフィールについて" }}
          />
          <Stack.Screen name="MemberStatus" component={Layout} options={{ title: "各種証明" }} />
        </Stack.Navigator>
      </CurrentUserProvider>
    </AuthProvider>
  );
}

function Choice() {
  const navigation = useNavigation();
  // Both member numbers are kept as text, the way the inputs deliver them, and go into the address
  // unchanged. `Profile` is what turns the second one into a number.
  const [viewer, setViewer] = useState("30");
  const [shown, setShown] = useState("32");
  const [isOwn, setOwn] = useState(false);
  const [swipes, setSwipes] = useState(true);

  function show() {
    // With the initial values this gives "of=32". Switching the swipes off gives
    // "of=32&swipe=off", because spreading false adds nothing while spreading the object adds its
    // key. For the own preview `of` is "me" and the second number plays no part.
    const choice = new URLSearchParams({ of: isOwn ? "me" : shown, ...(!swipes && { swipe: "off" }) });
    // The outer `URLSearchParams` encodes the whole inner address as the value of `to`, as in
    // "workbench%2F%3Fof%3D32%23profile". Put in raw, its "#" would end the query and its "&"
    // would split off a parameter of the outer address.
    location.assign(`/control/enter?${new URLSearchParams({ member: viewer, to: `workbench/?${choice}#profile` })}`);
  }

  return (
    <Bench title="プロフィール">
      <Caption>30〜51番が見本の会員です（server/README.md）</Caption>
      <Row>
        <MemberNumber label="見る人" value={viewer} onChangeText={setViewer} />
        <MemberNumber label="見られる人" value={shown} onChangeText={setShown} />
      </Row>
      <Option label="自分のプレビュー" value={isOwn} onChange={setOwn} />
      <Option label="写真をスワイプで送る" value={swipes} onChange={setSwipes} />
      <Opener label="表示する" onPress={show} />
      <Opener label="プロフィールについて" onPress={() => navigation.navigate("CardDescription")} />
    </Bench>
  );
}

/**
 * `field` carries `value` and `onChangeText` on to the input, so the text lives in `Choice` and
 * the input only shows it. The numeric input mode merely suggests a keyboard; it does not keep
 * other characters out.
 */
function MemberNumber({ label, ...field }: { label: string; value: string; onChangeText(text: string): void }) {
  return (
    <Layout gap={4}>
      <Caption>{label}</Caption>
      <TextInput
        {...field}
        aria-label={label}
        inputMode="numeric"
        style={{ padding: 12, fontSize: 16, backgroundColor: theme.colors.baseBackground }}
      />
    </Layout>
  );
}

/**
 * Passes `value` and `onChange` straight to the switch, and uses the label twice: as visible text
 * and as the name for assistive technology.
 */
function Option({ label, ...state }: { label: string; value: boolean; onChange(value: boolean): void }) {
  return (
    <Layout flexDirection="row" alignItems="center" justifyContent="space-between" py={8}>
      <Text>{label}</Text>
      <Switch {...state} accessibilityLabel={label} />
    </Layout>
  );
}

/**
 * Draws a profile from one of two sources: the current user for the own preview, or a query for
 * somebody else. Errors and waiting are dealt with before the profile is drawn, so the code below
 * can count on both `user` and `currentUser`.
 */
function Profile() {
  const isMyProfile = asked.get("of") === "me";
  const { auth } = useAuth();
  const { currentUser, refetchCurrentUser } = useCurrentUser();
  // Skipped for the own preview, where `Number("me")` would be NaN, and until there is a sign-in
  // to ask with. Once `auth` is set, the redraw lifts the skip and the query starts by itself.
  const { data, error, refetch } = useOtherUserQuery({
    variables: { input: { userId: Number(asked.get("of")) } },
    skip: isMyProfile || !auth,
  });
  // Reads the current user and the other one side by side. For the own preview the second entry is
  // simply true, which `Promise.all` accepts as already done, so the skipped query is not sent. A
  // failure of either goes to `reportError` instead of being left as an unhandled rejection.
  const readAgain = () => Promise.all([refetchCurrentUser(), isMyProfile || refetch()]).catch(reportError);

  const user = isMyProfile ? currentUser : data?.otherUser;
  // Stands before the test for a missing user: after a failed first read there is no user either,
  // and the loading screen would then hide the error and its retry button.
  if (error) return <ErrorRetryView message={serverMessage(error)} onRetry={readAgain} />;
  // The current user is required even when another member is shown, so a profile that arrives
  // first waits here.
  if (!user || !currentUser) return <LoadingFullScreen />;
  // `isMatched` stays undefined in the own preview, since the skipped query has no data. The
  // carousel swipes unless the address says exactly "off".
  return (
    <Layout flex={1}>
      <ProfileInfo
        user={user}
        isMyProfile={isMyProfile}
        isMatched={data?.otherUser.isMatched}
        enableScrollProfileImageCarousel={asked.get("swipe") !== "off"}
        enablePinchZoom
      />
      <Row>
        <ProfileIcon
          size={50}
          profileImage={getMainProfileImageForDisplay(user.resizedProfileImages)}
          isPrivate={user.isProfileImagePrivate}
        />
        <Opener label="読み直す" onPress={readAgain} />
        <Opener label="選び直す" onPress={() => location.assign("/workbench/#profile")} />
      </Row>
    </Layout>
  );
}
