/*
 * Lets a member rename a matched partner for their own eyes. The route params supply the match,
 * the partner and the present nickname; the form holds the draft, the save action in the header
 * sends it through the usecase, and the screen is left only after a successful save.
 */
import { useNavigation, useRoute } from "@react-navigation/native";
import { useForm } from "react-hook-form";
import { goBackIfInFront } from "~/core/navigation/go";
import type { RootRouteProp } from "~/core/navigation/routes";
import { InputPage } from "~/features/profile-edit/input-page/InputPage";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { TextInput } from "~/ui/forms/TextInput";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { useSaveInHeader } from "~/ui/press/useSaveInHeader";
import { nicknameOf } from "../model/matches";
import { useMatchUserNicknameUsecase } from "./useMatchUserNicknameUsecase";

function useMatchUserNicknameEdit() {
  const navigation = useNavigation();
  const { matchId, targetUser, nickname } = useRoute<RootRouteProp<"MatchUserNicknameEdit">>().params;
  const { currentUser } = useCurrentUser();
  const { saveNickname } = useMatchUserNicknameUsecase();
  // A missing nickname starts the form as an empty string, which `saveNickname` turns back into
  // null in the held match.
  const { control, getValues } = useForm({ defaultValues: { nickname: nickname ?? "" } });

  useSaveInHeader({
    async onSave() {
      // Without a loaded member there is no `userId` to send, so pressing save does nothing.
      if (!currentUser) return;
      // A failed save gives false and keeps the screen open with the draft; `saveNickname` has
      // already shown the alert.
      if (await saveNickname({ matchId, userId: currentUser.id, ...getValues() })) goBackIfInFront(navigation);
    },
  });

  return { control, registeredNickname: nicknameOf(targetUser) };
}

export function MatchUserNicknameEdit() {
  const { control, registeredNickname } = useMatchUserNicknameEdit();
  return (
    <InputPage>
      <Layout gap={20}>
        <Layout>
          <Text fontSize={14} lineHeight={21} style={brokenByPhrase}>
            10文字以内で入力してください。
          </Text>
          <Text fontSize={14} lineHeight={21} style={brokenByPhrase}>
            変更したニックネームはあなただけに反映されます。
          </Text>
        </Layout>
        <Layout gap={6}>
          <Text bold fontSize={14}>
            お相手が登録したニックネーム
          </Text>
          <Text>{registeredNickname}</Text>
        </Layout>
        <TextInput control={control} name="nickname" label="ニックネーム" placeholder="ニックネーム" maxLength={10} />
      </Layout>
    </InputPage>
  );
}
