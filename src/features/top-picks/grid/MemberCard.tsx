import type { User } from "~/api/records";
import { ProfileCardForList } from "~/features/profile-cards/grid/SmallCard";
import { BlurredCard } from "~/ui/pictures/BlurredCard";

/** With less, a face can still be made out. */
const BLUR_INTENSITY = 50;

type Props = { user: User; isBlurred: boolean; onPress?(pressed: { user: User }): void };

/** The card of a list that shows only its first members clearly to somebody without access. */
export function MemberCard({ user, isBlurred, onPress }: Props) {
  const card = <ProfileCardForList user={user} isNewUser={user.isNewUser} onPressProfileArea={onPress} />;
  return isBlurred ? <BlurredCard intensity={BLUR_INTENSITY}>{card}</BlurredCard> : card;
}
