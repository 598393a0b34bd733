import { useNavigation, useRoute } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";
import { useUpsertTmpUserMutation } from "~/api/generated";
import type { RootRouteProp, RouteName } from "~/core/navigation/routes";
import { getTmpUserId, saveCurrentScreen } from "../sign-up/progress";

function useUpdateTmpUserLastAccessedAt() {
  const [upsertTmpUser] = useUpsertTmpUserMutation();

  async function updateLastAccessedAt() {
    const id = await getTmpUserId();
    // Only the server's statistics miss a failure.
    if (id) await upsertTmpUser({ variables: { input: { id } } }).catch(() => {});
  }

  return { updateLastAccessedAt };
}

/** Makes this screen the step at which a later start goes on, and tells the server that the person is still there. */
export function useStepOpened() {
  const navigation = useNavigation();
  const { name } = useRoute<RootRouteProp<RouteName>>();
  const { updateLastAccessedAt } = useUpdateTmpUserLastAccessedAt();

  const noteOpened = useEffectEvent(() => {
    // A resumed sign-up mounts all earlier steps too, below the one in front.
    if (!navigation.isFocused()) return;
    void saveCurrentScreen(name);
    void updateLastAccessedAt();
  });
  useEffect(() => {
    noteOpened();
  }, []);
}
