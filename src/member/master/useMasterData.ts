import { type MasterQuery, useMasterQuery } from "~/api/generated";
import { type MasterData, masterDataOf } from "./masterData";

const noAnswerYet: Partial<MasterQuery> = {};

// Every card of a grid asks, so the lookups are built once for each answer and shared.
const builtFrom = new WeakMap<Partial<MasterQuery>, MasterData>();

function sharedMasterDataOf(answer: Partial<MasterQuery>) {
  const masterData = builtFrom.get(answer) ?? masterDataOf(answer);
  builtFrom.set(answer, masterData);
  return masterData;
}

/** The operator's catalogue of choices, read once and then served from the cache. Its lists are empty until then. */
export function useMasterData() {
  const { data } = useMasterQuery();
  return sharedMasterDataOf(data ?? noAnswerYet);
}
