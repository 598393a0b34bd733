/*
 * Lays out the referral page from the result of a single hook and keeps no state of its own. Flags
 * from that hook choose the header and the campaign banner. The prompt at the top and the list of
 * friends at the foot both lead to `toComment` with the friend concerned.
 */
import { ScrollView } from "react-native";
import { storedPicture } from "~/core/settings/webAddresses";
import { Divider } from "~/ui/layout/Divider";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { AlertBoxWithButton } from "~/ui/notices/AlertBox";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import manHeader from "../../../../assets/images/ambassador/header_block_man-ticket.webp";
import womanHeader from "../../../../assets/images/ambassador/header_block_woman.webp";
import { ChoiceList } from "../ChoiceList";
import { FullWidthPicture } from "../FullWidthPicture";
import { AmbassadorReferralCode } from "./AmbassadorReferralCode";
import { ReferralSteps } from "./ReferralSteps";
import { type Friend, useAmbassadorReferralScreen } from "./useAmbassadorReferralScreen";

/**
 * Joined by line breaks into one string, so a single Text holds all the notes.
 */
const finePrint = [
  "※男性会員のご推薦かつ、有料プランへのご加入が条件となります。本特典は女性会員の推薦ならびに有料プランへのご加入がない男性会員の推薦は対象外となりますのでご注意ください。",
  "※以下の場合、推薦した会員様へも注意喚起や利用の制限などの対応をすることがあります",
  "・推薦された会員様による利用規約に違反する行動",
  "・推薦コードのSNS投稿等による不特定多数への公開・共有",
].join("\n");

export function AmbassadorReferralScreen() {
  // `header` collects whatever is not named here, so a field added to the hook's result would also
  // be spread into Header. `isMan` stays in it and is read from there for the steps.
  const { uncommentedFriend, friends, toComment, referralCode, reward, isWelcomeCampaign, ...header } =
    useAmbassadorReferralScreen();
  return (
    <ScrollView>
      {uncommentedFriend && <CommentPrompt friend={uncommentedFriend} onPress={() => toComment(uncommentedFriend)} />}
      <Header {...header} />

      <Layout backgroundColor={theme.colors.background.light}>
        {isWelcomeCampaign && (
          <FullWidthPicture source={storedPicture("welcome-referral-campaign.jpg")} aspectRatio={25 / 6} />
        )}
        <Layout px={SCREEN_PADDING_PX} py={24} gap={24}>
          <AmbassadorReferralCode {...referralCode} />
          <ReferralSteps isMan={header.isMan} reward={reward} />
        </Layout>
        <Divider />
      </Layout>

      <Layout px={SCREEN_PADDING_PX} pt={16} pb={100} gap={24}>
        <Text fontSize={11} lineHeight={17} color={theme.colors.text.secondary} style={brokenByPhrase}>
          {finePrint}
        </Text>
        {friends.length > 0 && (
          <ChoiceList
            choices={friends.map((friend) => ({ label: `${friend.nickname}さん`, onPress: () => toComment(friend) }))}
          />
        )}
      </Layout>
    </ScrollView>
  );
}

/**
 * Appears only while there is an `uncommentedFriend`, and its button opens the comment for that
 * same friend.
 */
function CommentPrompt({ friend, onPress }: { friend: Friend; onPress(): void }) {
  const invitation = "推薦コメントを書きましょう";
  // For a friend recommended by this member, the title tells of the passed screening and the
  // invitation goes below it. Otherwise the invitation itself becomes the title and there is no
  // second text.
  const texts = friend.isReferralFromMe
    ? { title: `推薦した${friend.nickname}さんが審査を通過しました`, text: invitation }
    : { title: invitation };
  return (
    <Layout px={SCREEN_PADDING_PX} py={12}>
      <AlertBoxWithButton {...texts} buttonLabel="入力" onPress={onPress} />
    </Layout>
  );
}

/**
 * Width per height, shared by the bonus header and the two plain ones so that they take equal
 * room: 390 wide gives 160 high.
 */
const HEADER_RATIO = 39 / 16;

function Header({
  isFlashCampaign,
  isTopRankBonus,
  isMan,
}: Record<"isFlashCampaign" | "isTopRankBonus" | "isMan", boolean>) {
  // The flash campaign outranks the bonus: with both flags on, this branch is passed over and the
  // flash header shows. The bonus header comes with a thin note picture, 24 high at a width of
  // 390, in place of the coloured divider.
  if (isTopRankBonus && !isFlashCampaign) {
    return (
      <>
        <FullWidthPicture source={storedPicture("top-referral-bonus.jpg")} aspectRatio={HEADER_RATIO} />
        <FullWidthPicture source={storedPicture("top-referral-bonus-note.jpg")} aspectRatio={16.25} />
      </>
    );
  }
  // `isMan` matters only here, when neither campaign picture applies.
  return (
    <>
      {isFlashCampaign ? (
        <FullWidthPicture source={storedPicture("flash-referral-header.jpg")} aspectRatio={2} />
      ) : (
        <FullWidthPicture source={isMan ? manHeader : womanHeader} aspectRatio={HEADER_RATIO} contentFit="contain" />
      )}
      <Divider thickness={2} color={theme.colors.primary} />
    </>
  );
}
