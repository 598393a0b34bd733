import { type UpdateJobInfoInput, useUpdateJobInfoMutation } from "~/api/generated";
import { withLoadingAndBackIgnored } from "~/ui/waiting/loading";

/** The caller tells a failure, and reads the member again. */
export function useUpdateJobInfoUsecase() {
  const [send] = useUpdateJobInfoMutation();
  return {
    updateJobInfo: (input: UpdateJobInfoInput) => withLoadingAndBackIgnored(() => send({ variables: { input } })),
  };
}
