// The visitors by day, as rows whose heights are known: so the list can scroll to one that it has not drawn yet.
import { DateUtils } from "~/core/dates/dates";

type Visit = { id: number; createdAt: string };

type FootprintRow<Footprint> = { key: string } & ({ title: string } | { footprints: Footprint[] });

/** The days stand in the order of their first visit, each with its head and its visitors in pairs. */
export function footprintRowsOf<Footprint extends Visit>(footprints: readonly Footprint[]) {
  const days = new Map<string, Footprint[]>();
  for (const footprint of footprints) {
    const title = DateUtils.format(footprint.createdAt, "M月d日(EEE)");
    days.set(title, [...(days.get(title) ?? []), footprint]);
  }

  return [...days].flatMap(([title, visits]): FootprintRow<Footprint>[] => [
    { key: title, title },
    ...visits.flatMap(({ id }, place) =>
      place % 2 ? [] : { key: String(id), footprints: visits.slice(place, place + 2) },
    ),
  ]);
}
