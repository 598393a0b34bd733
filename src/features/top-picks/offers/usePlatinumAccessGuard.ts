/*
 * Holds the one rule for opening a top pick, used both to draw the grid (`hasAccess`) and to
 * answer a press (`checkAccessAndRun`).
 */
import { openIdentityModal } from "~/features/send-like/identity/identityModal";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import picture from "../../../../assets/images/topPicks/topPicksModal/illust_top_picks_detail.webp";

/** For what is open to a verified woman and to a man with Platinum. */
export function usePlatinumAccessGuard({ onRequirePlatinum }: { onRequirePlatinum(): void }) {
  const { isMan, isIdentified, isPlatinumMember } = useCurrentUser();
  // Identification does not help a man here: identified but without Platinum, he gets false and
  // `onRequirePlatinum` runs.
  const hasAccess = isMan ? isPlatinumMember : isIdentified;

  function checkAccessAndRun(action: () => void) {
    if (hasAccess) return action();
    if (isMan) return onRequirePlatinum();
    // Reached by a woman who is not yet identified.
    openIdentityModal({
      id: "RequireIdentificationForTopPicksModal",
      picture,
      description: "お相手のプロフィールを確認することができます。いいねには別途ヴェルモリアチケットが必要です",
    });
  }

  return { hasAccess, checkAccessAndRun };
}
