import { type MasterQuery, useMasterQuery } from "~/api/generated";
import { oncePer } from "~/core/oncePer";
import { masterDataOf } from "./masterData";

const noAnswerYet: Partial<MasterQuery> = {};

// Every card of a grid asks, so the lookups are built once for each answer and shared.
const sharedMasterDataOf = oncePer(masterDataOf);

/** The operator's catalogue of choices, read once and then served from the cache. Its lists are empty until then. */
export function useMasterData() {
  const { data } = useMasterQuery();
  return sharedMasterDataOf(data ?? noAnswerYet);
}
