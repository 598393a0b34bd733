import { type UpdateCompanyInfoInput, useUpdateCompanyInfoMutation } from "~/api/generated";
import { withLoadingAndBackIgnored } from "~/ui/waiting/loading";

/** The caller tells a failure, and reads the member again. */
export function useUpdateCompanyInfoUsecase() {
  const [send] = useUpdateCompanyInfoMutation();
  return {
    updateCompanyInfo: (input: UpdateCompanyInfoInput) =>
      withLoadingAndBackIgnored(() => send({ variables: { input } })),
  };
}
