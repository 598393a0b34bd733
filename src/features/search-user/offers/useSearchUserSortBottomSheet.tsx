/*
 * Offers three sort orders for the member search in a bottom sheet and saves the one chosen. The
 * saved order and the locks both come from the current member's data. A choice closes the sheet
 * first; then a locked order leads to what would unlock it, and a new one goes to
 * `saveSearchSetting`, which writes it, updates the held record and reads the results again.
 */
import { Fragment } from "react";
import { SearchConditionSortTypeEnum as Order, useUpdateSearchUserSortConditionMutation } from "~/api/generated";
import { showModalToRequireIdentification } from "~/features/send-like/identity/identityModal";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { useToPaidPlanScreen } from "~/member/status/useToPaidPlanScreen";
import { CheckIcon, LockIcon } from "~/ui/icons/plain";
import { Divider } from "~/ui/layout/Divider";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { closeBottomSheet, openBottomSheet } from "~/ui/overlays/sheet/bottomSheetHost";
import { Touchable } from "~/ui/press/Touchable";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import { withLoading } from "~/ui/waiting/loading";
import { saveSearchSetting } from "../saveSearchSetting";
import { SheetHeading } from "./SheetHeading";

const { icon } = theme.colors;

const orders = [
  { order: Order.Recommend, label: "おすすめ順" },
  { order: Order.RecentLogin, label: "ログイン順" },
  { order: Order.RecentStart, label: "新着順" },
];

export function useSearchUserSortBottomSheet({ readResults }: { readResults(): Promise<boolean> }) {
  const { currentUser, isMan, isIdentified, isPlatinumMember } = useCurrentUser();
  const { directToPaidPlatinumPlan } = useToPaidPlanScreen();
  const [updateOrder, { client }] = useUpdateSearchUserSortConditionMutation();

  // A member without a stored preference counts as sorting by `Recommend`, the one order that
  // `isLocked` lets through for everybody.
  const savedOrder = currentUser?.userSettingPreference?.sortCondition ?? Order.Recommend;
  const lacksPlatinum = isMan && !isPlatinumMember;
  // An identified man without platinum finds `RecentLogin` and `RecentStart` locked; a woman finds
  // them locked only until she is identified.
  const isLocked = (order: Order) => order !== Order.Recommend && (lacksPlatinum || !isIdentified);

  const save = useOneAtATime((order: Order) =>
    withLoading(() =>
      saveSearchSetting(client, {
        // The mutation's input and the member's record name the order differently, so it is given
        // once for each.
        send: () => updateOrder({ variables: { input: { searchConditionSortType: order } } }),
        saved: { sortCondition: order },
        readResults,
      }),
    ),
  );

  function choose(order: Order) {
    if (isLocked(order)) {
      // The plan goes before the identity: a man who lacks both is led to the platinum plan, and
      // meets the identity modal only once he has the plan.
      return closeBottomSheet({
        onClosed: lacksPlatinum ? directToPaidPlatinumPlan : showModalToRequireIdentification,
      });
    }
    closeBottomSheet();
    // Choosing the order already in use just closes the sheet, with no write and no new reading.
    // The result of the run is dropped because `saveSearchSetting` shows its own alert when the
    // write fails.
    if (order !== savedOrder) void save.run(order);
  }

  return {
    isSorted: savedOrder !== Order.Recommend,
    openSortBottomSheet: () =>
      openBottomSheet({
        id: "SearchUserSort",
        noPadding: true,
        // The sheet's content keeps the order and the locks of the render in which it was opened.
        renderContent: () => <SortSheet savedOrder={savedOrder} isLocked={isLocked} onChoose={choose} />,
      }),
  };
}

type Props = { savedOrder: Order; isLocked(order: Order): boolean; onChoose(order: Order): void };

/**
 * A locked row can still be pressed, since the press is what leads to unlocking it. The lock also
 * takes the place of the check mark: if the saved order has become locked, the row shows the lock
 * while `aria-checked` stays true.
 */
function SortSheet({ savedOrder, isLocked, onChoose }: Props) {
  return (
    <Layout pb={SCREEN_PADDING_PX}>
      <SheetHeading title="並び替え" />
      <Divider thickness={0.5} />
      {orders.map(({ order, label }) => (
        <Fragment key={order}>
          <Touchable role="radio" aria-checked={order === savedOrder} onPress={() => onChoose(order)}>
            <Layout
              h={52}
              px={SCREEN_PADDING_PX}
              flexDirection="row"
              alignItems="center"
              justifyContent="space-between"
            >
              <Text>{label}</Text>
              {isLocked(order) ? (
                <LockIcon size={18} color={icon.secondary} />
              ) : (
                order === savedOrder && <CheckIcon size={20} color={icon.primary} />
              )}
            </Layout>
          </Touchable>
          <Divider thickness={0.5} />
        </Fragment>
      ))}
    </Layout>
  );
}
