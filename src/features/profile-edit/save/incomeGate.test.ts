/*
 * Runs the gate and the label over one table of members, so that each row shows both results for
 * the same state.
 */
import { incomeGateOf, incomeStatusLabelOf } from "./incomeGate";

// The label depends on gender and the gate does not: with no proof and a latest income in
// screening, man and woman both get "raiseWaitsForProof", but only the man is shown "未提出".
test.each([
  { gender: "Man", proof: "None", latest: undefined, gate: "open", label: undefined },
  { gender: "Man", proof: "Failed", latest: "Failed", gate: "open", label: undefined },
  { gender: "Man", proof: "Passed", latest: "Passed", gate: "certified", label: undefined },
  { gender: "Man", proof: "None", latest: "Screening", gate: "raiseWaitsForProof", label: "未提出" },
  { gender: "Man", proof: "Failed", latest: "Screening", gate: "raiseWaitsForProof", label: "未提出" },
  { gender: "Woman", proof: "None", latest: "Screening", gate: "raiseWaitsForProof", label: undefined },
  { gender: "Man", proof: "Screening", latest: "Screening", gate: "proofUnderReview", label: "審査中" },
  { gender: "Woman", proof: "Screening", latest: undefined, gate: "proofUnderReview", label: "審査中" },
  { gender: "Man", proof: "Passed", latest: "Screening", gate: "contradictory", label: "未提出" },
  { gender: "Man", proof: "Rescreening", latest: "Screening", gate: "contradictory", label: "未提出" },
] as const)("$gender, proof $proof, latest income $latest: $gate", ({ gender, proof, latest, gate, label }) => {
  // `isIncomeConfirmed` follows from `proof` here, so no row has the two disagree. The income
  // itself is fixed, as neither function reads it.
  const member = {
    gender,
    incomeConfirmationStatus: proof,
    isIncomeConfirmed: proof === "Passed",
    latestIncome: latest && { id: 1, status: latest, income: "Lt1000" as const },
  };
  expect(incomeGateOf(member)).toBe(gate);
  expect(incomeStatusLabelOf(member)?.text).toBe(label);
});
