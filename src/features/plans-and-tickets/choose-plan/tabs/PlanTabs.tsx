/*
 * Sets up the Gold and Platinum tabs and chooses the content of each. Either tab asks for a sale
 * on its own plan type and shows the sale page if there is one, else the regular page, so the two
 * can differ.
 */
import { createMaterialTopTabNavigator } from "@react-navigation/material-top-tabs";
import { useState } from "react";
import { type PaidPlanTab, PaidPlanTabs } from "~/core/navigation/paidPlanTabs";
import type { Campaigns } from "~/member/campaigns/campaigns";
import { topTabLayout } from "~/ui/layout/topTabLayout";
import { viewportWidth } from "~/ui/theme/sizes";
import { firstTabOf, type MensPlanType, planSaleOf } from "./planSales";
import { PlanTabBar } from "./PlanTabBar";
import { RegularPlanTab } from "./RegularPlanTab";
import { SalePlanTab } from "./SalePlanTab";

const Tab = createMaterialTopTabNavigator<Record<PaidPlanTab, undefined>>();

export function PlanTabs({ offers, askedTab }: { offers: Campaigns; askedTab?: string }) {
  // State keeps the first answer: offers that change later do not alter the initial tab.
  const [firstTab] = useState(firstTabOf(offers, askedTab));
  // With `backBehavior` set to none, going back leaves the tabs instead of returning to the other
  // one. The screens are given as render functions, so new offers reach them at the next
  // rendering.
  return (
    <Tab.Navigator
      initialRouteName={firstTab}
      initialLayout={{ width: viewportWidth }}
      backBehavior="none"
      screenLayout={topTabLayout}
      tabBar={(props) => <PlanTabBar {...props} />}
    >
      <Tab.Screen name={PaidPlanTabs.GoldMember}>{() => <TabContent type="GOLD" offers={offers} />}</Tab.Screen>
      <Tab.Screen name={PaidPlanTabs.PlatinumMember}>{() => <TabContent type="PLATINUM" offers={offers} />}</Tab.Screen>
    </Tab.Navigator>
  );
}

function TabContent({ type, offers }: { type: MensPlanType; offers: Campaigns }) {
  const sale = planSaleOf(type, offers);
  if (!sale) return <RegularPlanTab type={type} offers={offers} />;

  // Without a key of its own, the next sale would keep the selection of the one that has ended, and its price.
  const key = `${sale.saleType} ${sale.family.SIX_MONTHS.PRODUCT_ID}`;
  return <SalePlanTab key={key} type={type} sale={sale} offers={offers} />;
}
