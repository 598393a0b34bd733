/*
 * Explains trust mode with pictures chosen by gender, and ends with a part that depends on the
 * member. Someone with a certified job or a confirmed income sees the saved categories and a way
 * to change them; anyone else sees the requirement and a way to the certifications. Changes are
 * made on another screen, so the saved list is read again when this one regains focus.
 */
import { useNavigation } from "@react-navigation/native";
import { useOnFocus } from "~/core/navigation/useOnFocus";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { useMasterData } from "~/member/master/useMasterData";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { ScreenTemplate } from "~/ui/layout/ScreenTemplate";
import { Text } from "~/ui/layout/Text";
import { ErrorRetryView } from "~/ui/notices/ErrorRetryView";
import { Image } from "~/ui/pictures/Image";
import { PrimaryButton } from "~/ui/press/Button";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX, viewportWidth } from "~/ui/theme/sizes";
import { Loading } from "~/ui/waiting/LoadingOverLay";
import pickupForMan from "../../../../assets/images/trust-mode/desc1_man_new.webp";
import pickupForWoman from "../../../../assets/images/trust-mode/desc1_woman_new.webp";
import cardOfMan from "../../../../assets/images/trust-mode/desc2.webp";
import cardOfWoman from "../../../../assets/images/trust-mode/desc2_woman.webp";
import { useSavedChoice } from "./useSavedChoice";

const { colors } = theme;
/**
 * The screen padding is taken off both sides, once, when the module loads. With a viewport of 390
 * and a padding of 16 this gives 358, and the pictures below become about 236 and 211 high.
 */
const width = viewportWidth - 2 * SCREEN_PADDING_PX;
const picture = { width, contentFit: "contain", hideLoading: true } as const;

export function TrustMode() {
  // Until the member is loaded neither lower part is drawn, so a certified member does not see the
  // requirement flash up first.
  const { isMan, isUserLoaded } = useCurrentUser();
  const choice = useSavedChoice();
  // Only a list that is already held is refreshed. The first read belongs to the query inside
  // useSavedChoice, and a failed one is repeated through the retry button.
  useOnFocus(() => {
    if (choice.savedIds) choice.refresh();
  });

  return (
    <ScreenTemplate enableScrollView enableScroll>
      <Layout pt={24} pb={20} gap={16}>
        <Text bold lineHeight={24} align="center" style={brokenByPhrase}>
          {"人気のお相手とマッチングしやすく。\n証明をしてトラストモードを使いましょう"}
        </Text>
        <Image {...picture} source={isMan ? pickupForMan : pickupForWoman} height={0.66 * width} />
        <Text fontSize={14} lineHeight={21} style={brokenByPhrase}>
          {
            "マッチングしたいお相手の職業を選択すると、\n毎日最大3人まで該当の職業に当てはまるお相手がピックアップで追加されます"
          }
        </Text>
        <Image {...picture} source={isMan ? cardOfMan : cardOfWoman} height={0.59 * width} />
        <Text fontSize={14} lineHeight={21} style={brokenByPhrase}>
          プロフィールで各種証明をしていることがわかりやすく表示されるので、信頼度が高まりお相手からいいねされやすくなります
        </Text>
        <Layout mt={16} gap={16}>
          {isUserLoaded && (choice.isAvailable ? <SavedChoice {...choice} /> : <Requirement />)}
        </Layout>
      </Layout>
    </ScreenTemplate>
  );
}

/**
 * Failure has to be tested before the pills are drawn: savedIds is undefined then too, and Pills
 * would show its spinner with nothing under way. During a retry hasFailed turns false, so the
 * spinner takes over.
 */
function SavedChoice({ savedIds, hasFailed, retry }: ReturnType<typeof useSavedChoice>) {
  const navigation = useNavigation();
  return (
    <>
      <Text bold>
        マッチングしたいお相手の職業
        <Text fontSize={12} fontWeight="normal">
          （3つまで）
        </Text>
      </Text>
      {hasFailed ? <ErrorRetryView onRetry={retry} /> : <Pills ids={savedIds} />}
      <PrimaryButton
        buttonLabel="マッチングしたいお相手の職業を選ぶ"
        onPress={() => navigation.navigate("TrustModeSelectJobCategory")}
      />
    </>
  );
}

function Pills({ ids }: { ids: number[] | undefined }) {
  const { jobCategory } = useMasterData();
  // Undefined means not read yet, while an empty list means read and nothing chosen.
  if (!ids) return <Loading size="small" />;
  if (ids.length === 0) return <Text color={colors.text.secondary}>まだ選択していません</Text>;

  // An id without a name is dropped: if only 4 has a name, [4, 999] gives one pill. The names also
  // serve as keys, so they must differ.
  const names = ids.flatMap((id) => jobCategory.getJobCategoryName(id) ?? []);
  return (
    <Layout flexDirection="row" gap={8} style={{ flexWrap: "wrap" }}>
      {names.map((name) => (
        <Layout key={name} px={12} py={6} borderRadius={20} backgroundColor={colors.background.light}>
          <Text fontSize={14}>{name}</Text>
        </Layout>
      ))}
    </Layout>
  );
}

function Requirement() {
  const navigation = useNavigation();
  return (
    <>
      <Text bold>利用条件</Text>
      <Text color={colors.text.secondary}>職業証明もしくは年収証明が必要です</Text>
      <PrimaryButton buttonLabel="証明をする" onPress={() => navigation.navigate("MemberStatus")} />
    </>
  );
}
