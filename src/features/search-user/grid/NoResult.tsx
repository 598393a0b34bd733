/*
 * Takes the place of the cards when a search finds nobody, and offers two ways on: another
 * condition or the pickup. It keeps no state and does not navigate by itself. The grid passes in
 * the same two actions that it gives its header, so the buttons here and there lead to the same
 * screens.
 */
import { STANDARDIZED_TERMS } from "~/member/pickup/constants";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Image } from "~/ui/pictures/Image";
import { RoundPrimaryButton, RoundSecondaryButton } from "~/ui/press/RoundButtons";
import picture from "../../../../assets/images/searchUser/illust_no_search_result.webp";

export function NoResult({ toCondition, toPickup }: { toCondition(): void; toPickup(): void }) {
  return (
    <Layout flex={1} alignItems="center" justifyContent="center" gap={24}>
      <Text bold>該当のお相手がいません</Text>
      <Image source={picture} width={60} height={60} hideLoading />
      <Text fontSize={14} lineHeight={21} align="center">
        {`別の条件で検索するか、\n${STANDARDIZED_TERMS.PICKUP}をご利用ください`}
      </Text>
      <Layout w={216} gap={12}>
        <RoundPrimaryButton label="検索する" onPress={toCondition} />
        <RoundSecondaryButton label={`${STANDARDIZED_TERMS.PICKUP}を見る`} onPress={toPickup} />
      </Layout>
    </Layout>
  );
}
