/*
 * Remembers which notices have been shown, in the device store across starts and in state while
 * the pickup is mounted. The store is read once on mounting, and until isRead turns true the facts
 * look as if nothing had been shown, so callers must wait for it. Questions about today are
 * answered against a clock reading that is held in state and renewed with a new set or a mark.
 */
import { useEffect, useState } from "react";
import { DateUtils } from "~/core/dates/dates";
import { getItem, setItem } from "~/core/store/deviceStore";
import {
  canShowFreeSuperLikeModalToday,
  markFreeSuperLikeModalShownToday,
} from "~/features/send-like/from-pickup/freeSuperLikeDayGate";
import type { Day } from "../day/model/day";
import { decodeBonusRecord } from "./model/bonusRecord";

export type CertificationType = "income" | "job";

const certificationKeys = { income: "SHOWN_INCOME_CERTIFICATION_MODAL", job: "SHOWN_JOB_CERTIFICATION_MODAL" } as const;

async function readSeen() {
  return {
    bonus: decodeBonusRecord(await getItem("SHOW_PICKUP_BONUS_MODAL")),
    income: !!(await getItem(certificationKeys.income)),
    job: !!(await getItem(certificationKeys.job)),
  };
}

const lookAtClock = (listId: number) => ({
  listId,
  now: new Date(),
  canShowFreeSuperLikeToday: canShowFreeSuperLikeModalToday(),
});

/** Which notices this phone has shown. A mark changes the memory first: a failed write must not bring one back. */
export function useSeenNotices({ listId, bonusRule }: Day) {
  const [seen, setSeen] = useState<Awaited<ReturnType<typeof readSeen>>>();
  useEffect(() => void readSeen().then(setSeen), []);
  // A new set may be a new day's.
  const [clock, setClock] = useState(() => lookAtClock(listId));
  // Setting state while drawing makes React draw again at once, before the children see the old
  // day's reading. The listId comparison ends the loop.
  if (clock.listId !== listId) setClock(lookAtClock(listId));
  const { now, canShowFreeSuperLikeToday } = clock;

  const bonusShownAt = seen?.bonus[bonusRule];

  return {
    isRead: !!seen,
    facts: {
      bonusShownToday: typeof bonusShownAt === "string" && DateUtils.isSameDay(bonusShownAt, now),
      canShowFreeSuperLikeToday,
      incomeNoticeShown: !!seen?.income,
      jobNoticeShown: !!seen?.job,
    },
    markBonus() {
      // The clock must move along with the mark. If the set arrived at 23:50 and the bonus is
      // shown at 00:10, comparing with the old reading would give two different days, and the
      // bonus would count as not shown.
      const shownAt = lookAtClock(listId);
      // The record holds one time for each bonus rule, so the others are carried over and only the
      // current rule's is replaced.
      const bonus = { ...seen?.bonus, [bonusRule]: shownAt.now.toISOString() };
      setClock(shownAt);
      setSeen((before) => before && { ...before, bonus });
      void setItem("SHOW_PICKUP_BONUS_MODAL", JSON.stringify(bonus));
    },
    markFreeSuperLike() {
      // The gate is marked before lookAtClock asks it again; in the other order the state would
      // keep the old answer.
      markFreeSuperLikeModalShownToday();
      setClock(lookAtClock(listId));
    },
    markCertification(type: CertificationType) {
      setSeen((before) => before && { ...before, [type]: true });
      void setItem(certificationKeys[type], "true");
    },
  };
}
