// The member cards and the viewer that they open: /workbench/?ids=32,34#viewer, signed in as whoever looks.
// With "&cards=row", "action" or "deck" the cards are of that kind. No like reaches the server: each is noted.
import { makeVar, useReactiveVar } from "@apollo/client";
import { type RouteProp, useNavigation, useRoute } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { ScrollView } from "react-native";
import { useOtherUserQuery } from "~/api/generated";
import type { RootStackParamList } from "~/core/navigation/routes";
import { AuthProvider } from "~/core/signIn/AuthProvider";
import { UserProfileCard } from "~/features/profile-cards/deck/UserProfileCard";
import { CardActionButton } from "~/features/profile-cards/grid/CardActionButton";
import { actionCardHeight, cardWidth, listCardHeight } from "~/features/profile-cards/grid/cardSizes";
import { ProfileCardForList, ProfileCardWithAction } from "~/features/profile-cards/grid/SmallCard";
import { UserProfileCardList } from "~/features/profile-cards/grid/UserProfileCardList";
import { needsScrollBack } from "~/features/profile-viewer/model/scrollBack";
import { UserProfileDetailCarousel } from "~/features/profile-viewer/UserProfileDetailCarousel";
import type { ApproachRequest } from "~/features/send-like/model/likeRequests";
import { CurrentUserProvider, useCurrentUser } from "~/member/current/CurrentUserProvider";
import { Layout } from "~/ui/layout/Layout";
import { viewportHeight } from "~/ui/theme/sizes";
import { Bench, note, Notes, Opener } from "../Bench";

const asked = new URLSearchParams(location.search);
const kind = asked.get("cards") ?? "grid";
/**
 * "32,34" becomes [32, 34]. Without `ids` the list is empty, and the navigator then starts with
 * `Choice` instead of the cards.
 */
const userIds = asked.get("ids")?.split(",").map(Number) ?? [];
/**
 * Carries a page index from `Viewer` back to `Cards`. The two are separate screens of the stack
 * and share no parent state, so the value lives at module level. Undefined means that there is
 * nothing to scroll to.
 */
const scrollBackVar = makeVar<number | undefined>(undefined);
const Stack = createNativeStackNavigator();

/**
 * The first screen depends on whether the address names any ids. The viewer is registered under
 * the route name that the cards navigate to, so the two names have to stay the same.
 */
export function ViewerSection() {
  return (
    <AuthProvider>
      <CurrentUserProvider>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Cards" component={asked.has("ids") ? Cards : Choice} />
          <Stack.Screen name="ProfileDetailForFootprintList" component={Viewer} />
          <Stack.Screen name="MemberStatus" component={Layout} options={{ headerShown: true, title: "各種証明" }} />
        </Stack.Navigator>
      </CurrentUserProvider>
    </AuthProvider>
  );
}

function Choice() {
  // Eighteen numbers in a row, 32 to 49, joined by commas.
  const ids = Array.from({ length: 18 }, (_, place) => 32 + place).join();
  // Enters as member 30 and comes back to this page with the ids and the chosen kind. The inner
  // address is encoded as the value of `to`; otherwise its "&cards=" would count as a parameter of
  // the outer one.
  const show = (cards: string) =>
    location.assign(
      `/control/enter?${new URLSearchParams({ member: "30", to: `workbench/?ids=${ids}&cards=${cards}#viewer` })}`,
    );
  return (
    <Bench title="カードとビューア">
      <Opener label="一覧のカード" onPress={() => show("grid")} />
      <Opener label="横並びのカード" onPress={() => show("row")} />
      <Opener label="ボタン付きのカード" onPress={() => show("action")} />
      <Opener label="スワイプするカード" onPress={() => show("deck")} />
    </Bench>
  );
}

function Cards() {
  // Redraws the list whenever the viewer has left an index, and hands it on as the position to
  // scroll back to. `onDone` clears it again, so that the same index can count as a change the
  // next time.
  const position = useReactiveVar(scrollBackVar);
  // Nothing is drawn until the current user is known, which also holds back the queries of the
  // cards.
  if (!useCurrentUser().currentUser) return null;
  // The deck shows a single card, that of the first id; the others are ignored for this kind.
  if (kind === "deck") return <Card userId={userIds[0]!} place={0} />;
  // `header` in the address sets the height of an empty header, for the grid alone: "header=200"
  // gives 200, and without it `Number(null)` gives 0. The card height given here must match the
  // one that `Card` uses for its kind.
  return (
    <Layout flex={1}>
      <UserProfileCardList
        users={userIds.map((id) => ({ id }))}
        renderCard={({ item, index }) => <Card userId={item.id} place={index} />}
        renderListHeader={() => kind === "grid" && <Layout h={Number(asked.get("header"))} />}
        cardHeight={kind === "action" ? actionCardHeight : listCardHeight}
        horizontal={kind === "row"}
        itemLength={cardWidth}
        itemSpacing={16}
        style={{ paddingVertical: 8 }}
        scrollBack={{ position, onDone: () => scrollBackVar(undefined) }}
      />
      <Notes />
    </Layout>
  );
}

/**
 * Each card reads its own member, so the list needs only the ids and the cards fill in one by one.
 */
function Card({ userId, place }: { userId: number; place: number }) {
  const navigation = useNavigation();
  const user = useOtherUserQuery({ variables: { input: { userId } } }).data?.otherUser;
  // Keeps the place of a card that has no data yet, at the size of the finished one, so the list
  // does not shift when the answer arrives.
  if (!user) return <Layout w={cardWidth} h={kind === "action" ? actionCardHeight : listCardHeight} />;

  if (kind === "deck") {
    return (
      <ScrollView>
        <UserProfileCard
          user={{ ...user, isTrustModePick: asked.has("trust") }}
          isActive
          backgroundStyle={{ height: 0.45 * viewportHeight }}
          renderCardHeader={() => <Layout h={72} />}
        />
      </ScrollView>
    );
  }

  // The properties that both small cards have in common; the one with a button adds only its
  // `renderActionButton`.
  const card = {
    user,
    isNewUser: user.isNewUser,
    // Passes the whole list along with the pressed member, so the viewer can page through the
    // others from there.
    onPressProfileArea: () => navigation.navigate("ProfileDetailForFootprintList", { userIds, userId }),
  };
  if (kind !== "action") return <ProfileCardForList {...card} />;
  // The place in the list picks the button, in a pattern of four: 0 is "accept", 1 is "superLike",
  // and 2 and 3 are the same two disabled. Place 5 has a remainder of 1 and is thus an enabled
  // "superLike".
  return (
    <ProfileCardWithAction
      {...card}
      renderActionButton={() => (
        <CardActionButton
          type={place % 2 === 0 ? "accept" : "superLike"}
          disabled={place % 4 > 1}
          disabledApproachType={user.approachStatus}
          onPress={async () => note(`ボタン ${userId}`)}
        />
      )}
    />
  );
}

/**
 * Stands in for sending a like: it waits for `onBeforeStart`, leaves a note with the member's id
 * and then reports success. If `onBeforeStart` rejects, neither the note nor `onSuccess` follows.
 */
const noting = (like: string) => async (request: ApproachRequest) => {
  await request.onBeforeStart();
  note(`${like} ${request.user.id}`);
  request.onSuccess();
};
/**
 * Spread into every kind of like but the plain one, so that the availability check lets each of
 * them through.
 */
const always = { checkIsAvailable: () => true };

/**
 * The route's parameters serve twice: as properties of the carousel and as the data by which
 * `needsScrollBack` judges a page. Only when it agrees is the index stored, and `Cards` then picks
 * it up.
 */
function Viewer() {
  const { params } = useRoute<RouteProp<RootStackParamList, "ProfileDetailForFootprintList">>();
  // `find` takes the first name present in the address, so "free" wins over "oneTicketPromo" when
  // both are given, and with neither the badge is undefined.
  return (
    <UserProfileDetailCarousel
      {...params}
      footprintSource="FootprintList"
      showOnlineStatus
      onPageMoved={(index) => needsScrollBack(index, params) && scrollBackVar(index)}
      like={{
        onLike: noting("いいね"),
        likeBadge: (["free", "oneTicketPromo"] as const).find((name) => asked.has(name)),
      }}
      superLike={{ ...always, onSuperLike: noting("スーパー") }}
      hyperLike={{ ...always, showHyperLikeButton: true, onHyperLike: noting("ハイパー") }}
      ultraLike={{ ...always, showUltraLikeButton: true, onUltraLike: noting("ウルトラ") }}
      messageLike={{ ...always, onMessageLike: noting("メッセージ") }}
    />
  );
}
