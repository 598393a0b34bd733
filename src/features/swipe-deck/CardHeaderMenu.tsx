import { createContext, useContext } from "react";
import type { AnyUser } from "~/api/records";
import { ProfileDetailMenuButton } from "~/member/blocking/ProfileDetailMenuButton";
import { Layout } from "~/ui/layout/Layout";
import { theme } from "~/ui/theme/colors";

type Props = { user: AnyUser; /** After a block. */ refetch(): void };

/** Told by the deck. Opened now, the menu would soon lie over the next member. */
export const IsTopCardLeavingContext = createContext<() => boolean>(() => false);

/** The menu of a card, to block or report its member. */
export function CardHeaderMenu({ user, refetch }: Props) {
  return (
    <Layout flexDirection="row" justifyContent="flex-end">
      <ProfileDetailMenuButton
        targetUser={user}
        size={36}
        iconColor={theme.colors.white}
        buttonStyle={{ backgroundColor: theme.colors.background.overlay, opacity: 0.8 }}
        onBlocked={refetch}
        isLocked={useContext(IsTopCardLeavingContext)}
      />
    </Layout>
  );
}
