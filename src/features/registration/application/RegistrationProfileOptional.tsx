/*
 * Shows the optional profile step of registration: a long page of form sections with one floating
 * button that sends them together. The outer component waits for the member's record and shows a
 * reading state until then. The inner one builds the form from that record and shares its
 * `control` among the sections, so one submit covers them. The self-introduction takes another
 * way, through a value and a press handler of its own.
 */
import type { CurrentUser } from "~/api/records";
import { BasicInfoForm } from "~/features/profile-edit/form/BasicInfoForm";
import { JobForm } from "~/features/profile-edit/form/JobForm";
import { LifestyleForm } from "~/features/profile-edit/form/LifestyleForm";
import { LoveForm } from "~/features/profile-edit/form/LoveForm";
import { MyVelmoriaForm } from "~/features/profile-edit/form/MyVelmoriaForm";
import { RecentActivityForm } from "~/features/profile-edit/form/RecentActivityForm";
import { useSelfIntroduction } from "~/features/profile-edit/texts/useSelfIntroduction";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { RecordReading } from "~/member/current/WithOwnRecord";
import { FloatingBand } from "~/ui/layout/FloatingBand";
import { Layout } from "~/ui/layout/Layout";
import { PrimaryButton } from "~/ui/press/Button";
import { viewportHeight } from "~/ui/theme/sizes";
import { RegistrationTemplate } from "../wizard/RegistrationTemplate";
import { useStepOpened } from "../wizard/useStepOpened";
import { useOptionalProfileForm } from "./useOptionalProfileForm";

/**
 * Shared by the waiting state and the form, so the heading stays the same when one replaces the
 * other.
 */
const title = "あなたのことを\nもっと教えてください(任意)";

/** Lets the last rows be scrolled above the keyboard and the floating button. */
const FOOT_PX = viewportHeight / 4 + 190;

export function RegistrationProfileOptional() {
  const { currentUser } = useCurrentUser();
  // Called out here rather than in the form, so the step counts as opened while the record is
  // still being read, and not a second time when the form appears.
  useStepOpened();

  // The form is sent whole: filled from nothing, it would wipe what has been saved.
  if (currentUser) return <OptionalProfileForm currentUser={currentUser} />;
  // No field is shown here, so the template's keyboard handling is switched off.
  return (
    <RegistrationTemplate title={title} enableKeyboardAvoidingView={false}>
      <RecordReading />
    </RegistrationTemplate>
  );
}

/**
 * Being a component of its own, it mounts once a record exists, so its form hook never has to
 * start from an empty member.
 */
function OptionalProfileForm({ currentUser }: { currentUser: CurrentUser }) {
  const { control, submit } = useOptionalProfileForm(currentUser);
  const { selfIntroductionValue, onPressSelfIntroductionFromRegistration } = useSelfIntroduction();
  // Spread into the sections, so that they agree on the record and on being used within
  // registration.
  const owner = { currentUser, isFromRegistration: true };
  // While a submit is running the button is disabled, which keeps a second press from sending the
  // form again. The press event is not passed on to `run`.
  return (
    <>
      <RegistrationTemplate title={title} enableScrollView enableScroll>
        <Layout mt={-32} pb={FOOT_PX}>
          <BasicInfoForm {...owner} control={control} />
          <JobForm {...owner} control={control} />
          <LifestyleForm {...owner} control={control} />
          <LoveForm {...owner} control={control} />
          <MyVelmoriaForm
            {...owner}
            selfIntroduction={selfIntroductionValue}
            selfIntroductionStatus="None"
            onPress={onPressSelfIntroductionFromRegistration}
          />
          <RecentActivityForm {...owner} control={control} />
        </Layout>
      </RegistrationTemplate>
      <FloatingBand>
        <PrimaryButton buttonLabel="次へ進む" disabled={submit.busy} onPress={() => submit.run()} />
      </FloatingBand>
    </>
  );
}
