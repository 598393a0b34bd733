/*
 * Shows the referral comments a member has received as a sideways row of cards, each with a switch
 * for its visibility. The saved visibilities and the form's changes stay apart: a switch appends a
 * change to the form field, and `withChanges` merges both lists to decide what each switch shows.
 */
import { type Control, useController } from "react-hook-form";
import { ScrollView } from "react-native";
import type { UpdateProfileInput } from "~/api/generated";
import type { CurrentUser } from "~/api/records";
import { Switch } from "~/ui/forms/Switch";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX, viewportWidth } from "~/ui/theme/sizes";
import { ProfileSectionLabel } from "../rows/ProfileSectionLabel";
import { withChanges } from "./commentVisibility";

type Comment = NonNullable<CurrentUser["receivedAmbassadorReferralComments"]>[number];

type Props = {
  control: Control<UpdateProfileInput>;
  /**
   * Supplies the visibilities from before this edit, over which the form's changes are laid.
   */
  saved: UpdateProfileInput;
  receivedAmbassadorReferralComments: readonly Comment[];
  /**
   * A comment whose theme is not found here, or has an empty name, gets the general title.
   */
  ambassadorReferralThemes: readonly { id: number; name: string }[];
};

/** What friends wrote about the member, who chooses here which of it the profile shows. It is saved with the form. */
export function ReferralComment({
  control,
  saved,
  receivedAmbassadorReferralComments: comments,
  ambassadorReferralThemes: themes,
}: Props) {
  const { field } = useController({ control, name: "referralCommentVisibility" });
  // For each comment the last entry wins. With comment 7 saved as visible, switching it off and on
  // again appends false and then true, and the merge yields true. A comment with no entry in
  // either list shows as off.
  const shown = withChanges(saved.referralCommentVisibility, field.value).filter(({ isVisible }) => isVisible);

  // Has to stay below `useController`, since hooks must run on each render, even when there are no
  // comments.
  if (comments.length === 0) return null;
  // The negative margin lets cards scroll to the screen's edges, while the equal inner padding
  // keeps the first card in line with the rest of the page.
  return (
    <Layout>
      <ProfileSectionLabel>ご友人からの推薦</ProfileSectionLabel>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={{ marginTop: 4, marginHorizontal: -SCREEN_PADDING_PX }}
        contentContainerStyle={{ paddingHorizontal: SCREEN_PADDING_PX, gap: 8 }}
      >
        {comments.map((comment) => (
          <CommentCard
            key={comment.id}
            comment={comment}
            title={themes.find(({ id }) => id === comment.ambassadorReferralThemeId)?.name || "この人のここがすごい!"}
            isVisible={shown.some(({ commentId }) => commentId === comment.id)}
            onChange={(isVisible) => field.onChange([...(field.value ?? []), { commentId: comment.id, isVisible }])}
          />
        ))}
      </ScrollView>
    </Layout>
  );
}

type CardProps = { comment: Comment; title: string; isVisible: boolean; onChange(isVisible: boolean): void };

function CommentCard({ comment: { comment, nickname }, title, isVisible, onChange }: CardProps) {
  // In a window 390 wide a card is at most 273, which leaves 117 beside it as a hint that the row
  // scrolls.
  return (
    <Layout
      p={12}
      gap={8}
      borderWidth={1}
      borderRadius={8}
      borderColor={theme.colors.border.secondary}
      style={{ maxWidth: 0.7 * viewportWidth }}
    >
      <Text bold>{title}</Text>
      <Text fontSize={14} lineHeight={21} style={{ flexGrow: 1 }}>
        {comment}
      </Text>
      <Layout flexDirection="row" alignItems="center" justifyContent="space-between" gap={16}>
        <Text fontSize={12} color={theme.colors.gray} numberOfLines={1} style={{ flexShrink: 1 }}>
          {`(${nickname ?? ""})`}
        </Text>
        <Switch value={isVisible} onChange={onChange} accessibilityLabel={`${nickname ?? "ご友人"}さんの推薦を表示`} />
      </Layout>
    </Layout>
  );
}
