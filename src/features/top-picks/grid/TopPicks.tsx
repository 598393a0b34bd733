/*
 * Shows the day's top picks as a grid, with a retry view, a loading overlay or a closing message
 * in its place when there are no cards to show. The screen hook decides which members are listed
 * and which cards are blurred. When it says that there are more users than shown, scrolling near
 * the end brings up a box that leads to the way of getting access.
 */
import { useNavigation } from "@react-navigation/native";
import { ScrollView } from "react-native";
import { listCardHeight } from "~/features/profile-cards/grid/cardSizes";
import { UserProfileCardList } from "~/features/profile-cards/grid/UserProfileCardList";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { STANDARDIZED_TERMS } from "~/member/pickup/constants";
import { useToPaidPlanScreen } from "~/member/status/useToPaidPlanScreen";
import { Fading } from "~/ui/layout/Fading";
import { Layout } from "~/ui/layout/Layout";
import { SafeAreaContainer } from "~/ui/layout/SafeAreaContainer";
import { Text } from "~/ui/layout/Text";
import { ErrorRetryView } from "~/ui/notices/ErrorRetryView";
import { Image } from "~/ui/pictures/Image";
import { SCREEN_PADDING_PX, viewportHeight } from "~/ui/theme/sizes";
import { LoadingOverLay } from "~/ui/waiting/LoadingOverLay";
import letterPicture from "../../../../assets/images/illust_letter.webp";
import offerPicture from "../../../../assets/images/topPicks/topPicksModal/illust_top_picks_detail.webp";
import { MoreBox, useNearEnd } from "../offers/MoreBox";
import { MemberCard } from "./MemberCard";
import { useTopPicksScreen } from "./useTopPicksScreen";

export function TopPicks() {
  const { users, failed, retry, hasMoreUsers, isBlurred, scrollBack, onPressProfileArea } = useTopPicksScreen();
  // Called before the early returns below, because hooks must run in the same order on each
  // render. Its `onScroll` goes to the list, and the resulting `isNearEnd` shows the box.
  const { isNearEnd, onScroll } = useNearEnd();

  // Tested ahead of the missing list, or a failure that leaves no users would show the loading
  // overlay and offer no retry.
  if (failed) return <ErrorRetryView onRetry={retry} />;
  // Only a missing list counts as loading. An empty array is truthy and goes on to the grid, which
  // is given `NoTopPicks` for that.
  if (!users) return <LoadingOverLay />;
  return (
    <Layout flex={1}>
      <UserProfileCardList
        users={users}
        cardHeight={listCardHeight}
        style={{ paddingTop: SCREEN_PADDING_PX }}
        scrollBack={scrollBack}
        onScroll={onScroll}
        renderCard={({ item, index }) => (
          <Fading>
            <MemberCard user={item} isBlurred={isBlurred(index)} onPress={onPressProfileArea} />
          </Fading>
        )}
        renderListFooter={() => <Layout h={40} />}
        renderNoMoreCard={() => <NoTopPicks />}
      />
      {hasMoreUsers && <MoreTopPicksModalForUnavailable show={isNearEnd} />}
    </Layout>
  );
}

/** The same grid as a screen of its own, with no tab bar below it. */
export function TopPicksListScreen() {
  return (
    <SafeAreaContainer edges={["bottom"]}>
      <TopPicks />
    </SafeAreaContainer>
  );
}

/**
 * It scrolls, so the text and the picture stay reachable on a low screen. The gap between them is
 * a tenth of the viewport's height, 80 on a height of 800.
 */
function NoTopPicks() {
  return (
    <ScrollView contentContainerStyle={{ alignItems: "center", paddingTop: 60, gap: 0.1 * viewportHeight }}>
      <Text fontSize={26} lineHeight={40} align="center">
        {`本日の${STANDARDIZED_TERMS.TOP_PICKS}は\n以上です`}
      </Text>
      <Image source={letterPicture} width={200} height={200} hideLoading />
    </ScrollView>
  );
}

function MoreTopPicksModalForUnavailable({ show }: { show: boolean }) {
  const navigation = useNavigation();
  const { isMan } = useCurrentUser();
  const { directToPaidPlatinumPlan } = useToPaidPlanScreen();
  // Men are led to the paid plan and all others to their member status, where the identity check
  // is offered. Both branches need the same three keys, since they are spread into the box as its
  // props.
  const wayOut = isMan
    ? { title: "プラチナプラン", buttonLabel: "詳細を見る", onPress: directToPaidPlatinumPlan }
    : {
        title: "本人確認をしましょう",
        buttonLabel: "本人確認する",
        onPress: () => navigation.navigate("MemberStatus"),
      };

  return (
    <MoreBox
      {...wayOut}
      show={show}
      picture={offerPicture}
      description={`1日最大50枚の${STANDARDIZED_TERMS.TOP_PICKS}で人気会員のプロフィールを確認できます`}
    />
  );
}
