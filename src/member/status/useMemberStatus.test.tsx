/*
 * Runs useMemberStatus inside a real navigation container, with the member's provider reading from
 * the fake server. Two tables check which certifications may be submitted and where each action
 * leads, and a last test looks at the requests sent on a return to the screen. Each case starts
 * with mount, which sets the answers before it signs in.
 */
import { act, renderHook } from "@testing-library/react-native";
import { rootNavigationRef } from "~/core/navigation/rootNavigation";
import { showAlertDialog } from "~/ui/overlays/alerts";
import { fakeServer, pass, refuse, ScreenTestBed, signIn } from "../testBed";
import { useMemberStatus } from "./useMemberStatus";

jest.mock("~/ui/overlays/alerts");

async function mount(member: object, more: object = {}) {
  const server = fakeServer({ currentUser: { id: 1, ...member }, ...more });
  await signIn(1);
  const { result } = renderHook(useMemberStatus, { wrapper: ScreenTestBed });
  await pass();
  return { server, status: result };
}

// The flags in may stand for identification, income and job, in that order. With None and no
// identification only the first is true, since the other two also require isIdentified.
test.each([
  { isIdentified: false, review: "None", may: [true, false, false] },
  { isIdentified: false, review: "Screening", may: [false, false, false] },
  { isIdentified: true, review: "Passed", may: [false, false, false] },
  { isIdentified: true, review: "Failed", may: [true, true, true] },
  { isIdentified: true, review: "Rescreening", may: [true, true, true] },
])("identified: $isIdentified, all reviews $review: may submit $may", async ({ isIdentified, review, may }) => {
  const { status } = await mount({
    isIdentified,
    identificationStatus: review,
    incomeConfirmationStatus: review,
    jobCertificationStatus: review,
  });
  const { canSubmitIdentification, canSubmitIncomeConfirmation, canSubmitJobCertification } = status.current;
  expect([canSubmitIdentification, canSubmitIncomeConfirmation, canSubmitJobCertification]).toEqual(may);
});

// A row without opens must stay on Tested, and one without alert expects that no alert was shown,
// which works because the mocks are cleared before each test. An unidentified member with no
// income gets neither, as identification is checked first.
test.each([
  { action: "toIdentification", member: {}, opens: "Identification" },
  {
    action: "toIdentification",
    member: { featureFlags: { featureFlagUseQuickTrustIdentification: true } },
    opens: "IdentificationIntro",
  },
  {
    action: "toIncomeConfirmation",
    member: { isIdentified: true, profile: { income: "Lt500" } },
    opens: "IncomeCertificationIntro",
  },
  {
    action: "toIncomeConfirmation",
    member: { isIdentified: true, profile: { income: "None" } },
    alert: "年収を設定してください",
  },
  { action: "toIncomeConfirmation", member: { profile: { income: "None" } } },
  { action: "toJobCertification", member: { isIdentified: true }, opens: "JobCertificationIntro" },
  { action: "toJobCertification", member: {} },
] as const)("$action of $member opens $opens", async ({ action, member, opens = "Tested", alert }) => {
  const { status } = await mount(member);
  act(status.current[action]);
  expect(rootNavigationRef.getCurrentRoute()?.name).toBe(opens);
  expect(jest.mocked(showAlertDialog).mock.lastCall?.[0]).toBe(alert);
});

test("each return to the screen reads the record and then the verdicts, unless the first read fails", async () => {
  const { server, status } = await mount({});
  async function leaveAndReturn() {
    // Emptying the array in place keeps the one that fakeServer pushes to and drops the requests
    // made by mount.
    server.received.length = 0;
    act(status.current.toPaidPlan);
    act(rootNavigationRef.goBack);
    await pass();
    return server.received.map(({ operation }) => operation);
  }

  // Unclear counts as resubmittable and Other does not, so only the income label turns on.
  server.answers.latestIncomeConfirmationImage = { id: 1, failedReason: "Unclear" };
  server.answers.latestJobCertificationImage = { id: 2, failedReason: "Other" };
  expect(await leaveAndReturn()).toEqual(["CurrentUser", "LatestScreeningImage"]);
  expect(status.current).toMatchObject({
    showAlertLabelForIdentification: false,
    showAlertLabelForIncomeConfirmation: true,
    showAlertLabelForJobCertification: false,
  });

  // The first read now rejects, so the step that would ask for LatestScreeningImage is skipped.
  server.answers.currentUser = refuse;
  expect(await leaveAndReturn()).toEqual(["CurrentUser"]);
});
