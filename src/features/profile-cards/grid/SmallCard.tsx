// A member in a grid or a row. The two kinds are one card with different measures.
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import type { AnyUser } from "~/api/records";
import { isAndroid } from "~/core/settings/phone";
import { getMainProfileImageForDisplay, getProfileImagesForDisplay } from "~/features/profile/photos/photoChoice";
import { ProfileImage } from "~/features/profile/photos/ProfileImage";
import { ProfileImageFrame } from "~/features/profile/photos/ProfileImageFrame";
import { useMasterData } from "~/member/master/useMasterData";
import { NewUserBadge } from "~/ui/icons/drawn/badges";
import { Layout } from "~/ui/layout/Layout";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";
import { actionCardHeight, cardWidth, listCardHeight } from "./cardSizes";
import { ProfileArea } from "./ProfileArea";

const { colors } = theme;

type CardProps<Member> = {
  user: Member;
  /**
   * Hands back the very type that the caller passed in, so a list of a narrower member type needs
   * no cast.
   */
  onPressProfileArea?(pressed: { user: Member }): void;
  /** Of the whole card. Without them it has its size in a grid of two columns. */
  width?: number;
  height?: number;
  /**
   * Stops presses on the photo and the text only. The action button lies outside the touchable and
   * keeps its own `disabled`.
   */
  disablePress?: boolean;
  isNewUser?: boolean | null;
};

/**
 * The heights here are subtracted from the card's height to find the photo's, so a taller info
 * block makes a smaller photo and not a taller card.
 */
const looks = {
  forList: { shadow: "0 2px 6px rgba(166, 157, 148, 0.30)", info: { height: 54, justifyContent: "center" } },
  withAction: { shadow: "0 2px 8px rgba(166, 157, 148, 0.39)", info: { height: 40, paddingTop: 4 } },
} as const;

/**
 * The 28 of `CardActionButton` plus a padding of 8 above and below it. Change the three together,
 * or the card's parts no longer add up to its height.
 */
const actionRowHeight = 44;
const barHeight = 2;

export function ProfileCardForList<Member extends AnyUser>({ height = listCardHeight, ...card }: CardProps<Member>) {
  const { profile } = card.user;
  // `||` and not `??`, so that an empty category name also gives way to the profile's own job
  // detail.
  const jobName = useMasterData().jobCategory.getJobCategoryName(profile?.jobCategoryId) || profile?.jobDetail;
  return <SmallCard {...card} look={looks.forList} height={height} jobName={jobName} />;
}

export function ProfileCardWithAction<Member extends AnyUser>(
  props: CardProps<Member> & { jobCategoryName?: string | null; renderActionButton?(): ReactNode },
) {
  const { height = actionCardHeight, jobCategoryName, renderActionButton, ...card } = props;
  const { jobCategory } = useMasterData();
  // A name from the caller comes first. Unlike the list card, this one does not fall back to the
  // job detail.
  const jobName = jobCategoryName || jobCategory.getJobCategoryName(card.user.profile?.jobCategoryId);
  // The button is rendered here and not inside `SmallCard`, which needs the result to know whether
  // to keep a row for it. A renderer that returns null leaves that space to the photo.
  return (
    <SmallCard {...card} look={looks.withAction} height={height} jobName={jobName} button={renderActionButton?.()} />
  );
}

type SmallCardProps<Member> = CardProps<Member> & {
  look: (typeof looks)[keyof typeof looks];
  height: number;
  jobName?: string | null;
  button?: ReactNode;
};

function SmallCard<Member extends AnyUser>(props: SmallCardProps<Member>) {
  const { user, onPressProfileArea, width = cardWidth, height, disablePress, isNewUser, look, jobName, button } = props;
  // The photo gets what the fixed parts leave. An action card 300 high has 300 - 40 - 44 - 2 = 214
  // with a button and 258 without. The given height must exceed the sum of the fixed parts.
  const photoHeight = height - look.info.height - (button ? actionRowHeight : 0) - barHeight;
  const photo = getMainProfileImageForDisplay(getProfileImagesForDisplay(user.resizedProfileImages).allImages);

  // The outer box holds exactly the given size, because the list computes positions from the card
  // height without measuring. The frame is one pixel wider than the photo, and the photo area
  // clips the excess.
  return (
    <Layout testID={`MemberCard-${user.id}`} w={width} h={height}>
      <Layout style={[styles.box, { boxShadow: look.shadow }]}>
        {/* The button stands beside this, not in it: a press on a disabled one would fall through to the card. */}
        <Touchable activeOpacity={0.9} disabled={disablePress} onPress={() => onPressProfileArea?.({ user })}>
          <Layout h={photoHeight} alignItems="center" style={{ overflow: "hidden" }}>
            <ProfileImage
              profileImage={photo}
              isPrivate={user.isProfileImagePrivate}
              showPrivateIcon={false}
              showPrivateText={false}
              width={width}
              height={photoHeight}
            />
            <ProfileImageFrame width={width + 1} />
          </Layout>
          <Layout px={8} style={look.info}>
            <ProfileArea user={user} jobName={jobName} />
          </Layout>
          {isNewUser && (
            <Layout role="img" aria-label="新規登録" style={styles.newMark}>
              <NewUserBadge size={32} />
            </Layout>
          )}
        </Touchable>
        {!!button && <Layout p={8}>{button}</Layout>}
        <Layout h={barHeight} backgroundColor={colors.rank.Star5} />
      </Layout>
    </Layout>
  );
}

const styles = StyleSheet.create({
  box: { backgroundColor: colors.base, borderWidth: isAndroid ? 1 : 0, borderColor: colors.border.secondary },
  newMark: { position: "absolute", top: -6, left: -2, pointerEvents: "none" },
});
