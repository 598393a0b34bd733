/*
 * Explains what happens to time and money when a member moves between Gold and Platinum, with one
 * bulleted group per direction. During a sale, a line on how the discount rate is worked out comes
 * first.
 */
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Bullets } from "../../pieces/Bullets";

/**
 * Each key is both the printed heading and the React key, and the groups appear in the order
 * written here.
 */
const changes = {
  "ゴールドプランからプラチナプランへの変更の場合：": [
    "購入後すぐにプラチナプランに切り替わり、記載の金額が請求されます",
    "購入済みのゴールドプランの金額は、期限切れまでの残り日数分が日割り計算により返金されます",
  ],
  "プラチナプランからゴールドプランへの変更の場合：": [
    "購入済みのプラチナプランの期限切れまで、ゴールドプランには切り替わりません",
    "プラチナプランの期限切れ後、ゴールドプランに切り替わり、記載の金額が請求されます",
  ],
};

export function UpgradeNotice({ isSale = false }: { isSale?: boolean }) {
  return (
    <Layout mt={40} gap={12}>
      {isSale && (
        <Text fontSize={12} lineHeight={18}>
          ※割引率は、1ヶ月プランの通常価格にて当該プランを利用した際の総額からキャンペーン割引と通常割引を適用した金額を算出しています
        </Text>
      )}
      <Text bold fontSize={14}>
        プランの変更について
      </Text>
      {Object.entries(changes).map(([change, rules]) => (
        <Layout key={change} gap={4}>
          <Text bold fontSize={12}>
            {change}
          </Text>
          <Bullets lines={rules} fontSize={12} gap={0} />
        </Layout>
      ))}
    </Layout>
  );
}
