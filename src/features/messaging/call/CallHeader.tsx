/*
 * Draws the strip that names the partner during a call, with icon, nickname and clock. It can be
 * drawn before the partner is known: the name then stays empty and the icon gets no picture. The
 * clock appears once an end time is given. A press on the icon only goes to the caller, which
 * decides what opens.
 */
import type { OtherUser } from "~/api/records";
import { useTimeLeft } from "~/core/dates/useTimeLeft";
import { getMainProfileImageForDisplay } from "~/features/profile/photos/photoChoice";
import { ProfileIcon } from "~/features/profile/photos/ProfileIcon";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { theme } from "~/ui/theme/colors";
import { nicknameOf } from "../model/matches";

const { colors } = theme;

type Props = { partner: OtherUser | undefined; endsAt: number | undefined; onPressIcon(): void };

export function CallHeader({ partner, endsAt, onPressIcon }: Props) {
  return (
    // On a pale ground, so that the name can be read over any video.
    <Layout
      flexDirection="row"
      alignItems="center"
      gap={8}
      p={4}
      pr={16}
      borderRadius={24}
      backgroundColor="rgba(255, 255, 255, 0.8)"
      style={{ flexShrink: 1 }}
    >
      <ProfileIcon
        size={40}
        profileImage={getMainProfileImageForDisplay(partner?.resizedProfileImages)}
        isPrivate={!!partner?.isProfileImagePrivate}
        onPress={onPressIcon}
      />
      <Layout style={{ flexShrink: 1 }}>
        <Text bold lineHeight={22} numberOfLines={1}>
          {partner && nicknameOf(partner)}
        </Text>
        {endsAt !== undefined && <Timer endsAt={endsAt} />}
      </Layout>
    </Layout>
  );
}

function Timer({ endsAt }: { endsAt: number }) {
  // Rounded up, so that 0:00 is not shown while any time is left. With 59,001 ms left this gives
  // 60, drawn as 1:00 and already in the error colour; 125,000 ms gives 2:05.
  const seconds = Math.ceil(useTimeLeft(endsAt) / 1000);
  return (
    <Layout role="timer" w={48} borderRadius={9} backgroundColor={`${colors.primary}99`}>
      <Text
        fontSize={12}
        lineHeight={17}
        align="center"
        color={seconds <= 60 ? colors.text.error : colors.text.primary}
        style={{ fontVariant: ["tabular-nums"] }}
      >
        {`${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, "0")}`}
      </Text>
    </Layout>
  );
}
