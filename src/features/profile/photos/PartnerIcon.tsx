/*
 * Shows a chat partner's avatar, or a fixed picture once the partner is inactive.
 */
import type { AnyUser } from "~/api/records";
import { getMainProfileImageForDisplay, getProfileImageFromImageSource } from "~/features/profile/photos/photoChoice";
import { ProfileIcon } from "~/features/profile/photos/ProfileIcon";
import inactiveAvatar from "../../../../assets/inactive-avatar.webp";

/** Stands for a partner who can no longer be reached. */
export function InactiveIcon({ size }: { size: number }) {
  return <ProfileIcon size={size} profileImage={getProfileImageFromImageSource(inactiveAvatar)} />;
}

type Props = { user: AnyUser; size: number; isInactive?: boolean | null; onPress?(): void };

export function PartnerIcon({ user, size, isInactive, onPress }: Props) {
  // Inactivity is checked first: the user's photos and privacy flag are then not read, and onPress
  // is dropped, so the icon cannot be pressed.
  if (isInactive) return <InactiveIcon size={size} />;
  return (
    <ProfileIcon
      size={size}
      profileImage={getMainProfileImageForDisplay(user.resizedProfileImages)}
      isPrivate={!!user.isProfileImagePrivate}
      onPress={onPress}
    />
  );
}
