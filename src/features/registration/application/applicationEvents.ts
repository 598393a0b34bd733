import { Gender } from "~/api/generated";
import type { CurrentUser } from "~/api/records";
import { isAge25To40, isIncomeGte500 } from "~/member/analytics/targetGroups";
import { UserEvent } from "~/member/analytics/userEvents";

type Applicant = Pick<CurrentUser, "gender" | "age"> & { profile: Pick<CurrentUser["profile"], "income"> };

/** What the analytics and attribution services are told of an application. */
export function applicationEvents(applicant: Applicant | undefined) {
  if (applicant?.gender !== Gender.Man) return [UserEvent.ApplyForScreening, UserEvent.ApplyForScreeningByWoman];
  return [
    UserEvent.ApplyForScreening,
    UserEvent.ApplyForScreeningByMan,
    ...(isAge25To40(applicant.age) ? [UserEvent.ApplyForScreeningBy25_40yMan] : []),
    // Despite its name, this one is counted at the application.
    ...(isIncomeGte500(applicant.profile.income) ? [UserEvent.PassedScreeningByIncomeGte500Man] : []),
  ];
}
