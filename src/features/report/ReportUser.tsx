/*
 * Shows the form for reporting another member: who is reported, a reason, a free text and the
 * cautions to read before sending. The member comes in with the route params, so the card at the
 * top needs no loading of its own. `useReportUser` supplies the form control, the reasons to
 * choose from and the submit action, and its `canSubmit` decides whether the button is enabled.
 */
import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import type { AnyUser } from "~/api/records";
import type { RootStackParamList } from "~/core/navigation/routes";
import { AgeAndPlace } from "~/features/profile/body/AgeAndPlace";
import { PartnerIcon } from "~/features/profile/photos/PartnerIcon";
import { Picker } from "~/ui/forms/Picker";
import { TextInput } from "~/ui/forms/TextInput";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { ScreenTemplate } from "~/ui/layout/ScreenTemplate";
import { Text } from "~/ui/layout/Text";
import { BulletText } from "~/ui/notices/BulletText";
import { SecondaryButton } from "~/ui/press/Button";
import { useReportUser } from "./useReportUser";

/**
 * Each text is also its React key, so no two may be the same. They are shown in this order.
 */
const cautions = [
  "通報内容にはお名前やご連絡先などの個人情報は入力しないようお願いいたします",
  "ご連絡いただいた内容に対して、何らかの処置を講じることを保証するものではありません",
  "ご連絡いただいた内容に個別にお答えすることはできません",
  "ご通報されたお相手はブロック状態になり、お互いの画面に表示されなくなります。一度ブロック状態になると解除できません",
  "ご通報内容を確認の上、利用規約に反する可能性があると思われる方には、利用停止や強制退会等しかるべき処置を取らせていただきます",
];

/**
 * `isInactive` is worked out by the screen that opens this one and is not checked again here. Both
 * fields carry a required rule, and the free text ends at 1000 characters.
 */
export function ReportUser({ route: { params } }: NativeStackScreenProps<RootStackParamList, "ReportUser">) {
  const { control, reasons, canSubmit, submit } = useReportUser(params);
  return (
    <ScreenTemplate enableKeyboardAvoidingView enableScrollView enableScroll>
      <Layout pt={24} gap={24}>
        <ProfileSmallCardSlim user={params.targetUser} isInactive={params.isInactive} />
        <Picker
          control={control}
          name="reason"
          rules={{ required: true }}
          items={reasons}
          excludeNone
          label="通報理由"
          labelStyle={{ fontWeight: "600" }}
          required
        />
        <TextInput
          control={control}
          name="body"
          rules={{ required: true }}
          label="通報理由"
          required
          placeholder="記入してください"
          multiline
          maxLength={1000}
          style={{ minHeight: 80, marginTop: 8 }}
        />
        <Layout gap={6}>
          <Text role="heading" bold fontSize={14}>
            注意事項
          </Text>
          {cautions.map((caution) => (
            <BulletText key={caution} fontSize={12} lineHeight={18} style={brokenByPhrase}>
              {caution}
            </BulletText>
          ))}
        </Layout>
        <SecondaryButton buttonLabel="通報する" disabled={!canSubmit} onPress={submit} />
      </Layout>
    </ScreenTemplate>
  );
}

/**
 * For a member who has left or is blocked on either side, age and place are dropped; the icon gets
 * the same flag, and the nickname stays.
 */
function ProfileSmallCardSlim({ user, isInactive }: { user: AnyUser; isInactive: boolean }) {
  return (
    <Layout alignItems="center" gap={4}>
      <PartnerIcon user={user} size={80} isInactive={isInactive} />
      <Text bold align="center" fontSize={18} style={{ marginTop: 4 }}>
        {user.profile.nickname}
      </Text>
      {!isInactive && <AgeAndPlace user={user} />}
    </Layout>
  );
}
