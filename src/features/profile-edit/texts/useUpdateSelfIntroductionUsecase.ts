/*
 * Wraps the self introduction mutation in the loading state that ignores the back button, and
 * returns it for callers to await.
 */
import { useUpdateSelfIntroductionMutation } from "~/api/generated";
import { withLoadingAndBackIgnored } from "~/ui/waiting/loading";

export function useUpdateSelfIntroductionUsecase() {
  const [send] = useUpdateSelfIntroductionMutation();
  return {
    updateSelfIntroduction: (selfIntroduction: string) =>
      withLoadingAndBackIgnored(() => send({ variables: { selfIntroduction } })),
  };
}
