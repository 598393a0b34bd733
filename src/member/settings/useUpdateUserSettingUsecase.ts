import { useApolloClient } from "@apollo/client";
import { UpdateUserSettingDocument, type UpdateUserSettingInput } from "~/api/generated";

/** The server changes exactly the keys that are sent. A failure reaches the caller, and the held record stays as it is. */
export function useUpdateUserSettingUsecase() {
  const client = useApolloClient();

  async function updateUserSetting(input: UpdateUserSettingInput) {
    await client.mutate({ mutation: UpdateUserSettingDocument, variables: { input } });
  }

  return {
    updateUserSetting,
    saveFirstMessageTemplate: (firstMessageTemplate: string) => updateUserSetting({ firstMessageTemplate }),
    resetFirstMessageTemplate: () => updateUserSetting({ firstMessageTemplate: null }),
    disableFirstMessageTemplate: () => updateUserSetting({ enableFirstMessageTemplateDialog: false }),
  };
}
