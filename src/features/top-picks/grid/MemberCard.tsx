import type { User } from "~/api/records";
import { ProfileCardForList } from "~/features/profile-cards/grid/SmallCard";
import { BlurredCard } from "~/ui/pictures/BlurredCard";

type Props = { user: User; isBlurred: boolean; onPress?(pressed: { user: User }): void };

/** The card of a list that shows only its first members clearly to somebody without access. */
export function MemberCard({ user, isBlurred, onPress }: Props) {
  const card = <ProfileCardForList user={user} isNewUser={user.isNewUser} onPressProfileArea={onPress} />;
  return isBlurred ? <BlurredCard intensity={20}>{card}</BlurredCard> : card;
}
