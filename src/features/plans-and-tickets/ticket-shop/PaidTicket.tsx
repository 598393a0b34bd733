/*
 * Lays out the ticket shop, from the trial pack and the balance down to the notes and legal links.
 * usePaidTicket supplies what is on offer, and a press on a pack goes back to it through
 * choosePack or chooseTrialPack. The banners get only a width and read their own texts from the
 * member's offers.
 */
import { useNavigation } from "@react-navigation/native";
import { WithMasterData } from "~/member/master/WithMasterData";
import { TicketIcon } from "~/ui/icons/drawn/marks";
import { Divider } from "~/ui/layout/Divider";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { PressableListItem } from "~/ui/press/PressableListItem";
import { LegalLinks } from "../pieces/LegalLinks";
import { ScrollPage } from "../pieces/ScrollPage";
import { contentWidth } from "../pieces/widths";
import { ExtraTicketSaleBanner, SecondWelcomeTicketSaleBanner } from "../sales/ticketSaleBanners";
import { TicketButton } from "./packs/TicketButton";
import { TrialPack } from "./packs/TrialPack";
import { TicketNotice } from "./TicketNotice";
import { TicketUsage } from "./usage/TicketUsage";
import { TicketUsageABTestB } from "./usage/TicketUsageABTestB";
import { usePaidTicket } from "./usePaidTicket";

export function PaidTicket() {
  const { totalTicketCount, trialDueDate, sale, packs, showsUsageByPrice, choosePack, chooseTrialPack } =
    usePaidTicket();

  // The due date is compared with undefined because a bare `trialDueDate &&` would hand a 0 to the
  // layout, and React Native refuses text outside a Text. The minimum height of 200 keeps room for
  // the packs while none are drawn, so that what follows moves less when they appear.
  return (
    <ScrollPage pt={16} pb={80}>
      {trialDueDate !== undefined && <TrialPack key={trialDueDate} dueDate={trialDueDate} onPress={chooseTrialPack} />}
      <Balance count={totalTicketCount} />
      {sale && (
        <Layout mt={20}>
          {sale === "extra" ? (
            <ExtraTicketSaleBanner width={contentWidth} />
          ) : (
            <SecondWelcomeTicketSaleBanner width={contentWidth} />
          )}
        </Layout>
      )}
      <Layout py={24} gap={18} style={{ minHeight: 200 }}>
        <WithMasterData>
          {packs.map((pack) => (
            <TicketButton key={pack.TICKET_MENU_ID} pack={pack} onPress={choosePack} />
          ))}
        </WithMasterData>
      </Layout>
      {showsUsageByPrice ? <TicketUsageABTestB /> : <TicketUsage />}
      <Layout mt={16}>
        <MenuRow label="無料でチケットを増やす" route="FreeTicket" />
        <MenuRow label="ヴェルモリアチケット履歴" route="TicketHistory" />
      </Layout>
      <TicketNotice />
      <LegalLinks />
    </ScrollPage>
  );
}

/**
 * The dash stands in only for an undefined count, so a member without tickets reads 0枚.
 */
function Balance({ count = "-" }: { count?: number | "-" }) {
  return (
    <Layout flexDirection="row" alignItems="center" gap={6}>
      <Text bold style={{ flex: 1 }}>
        残チケット
      </Text>
      <TicketIcon size={18} />
      <Text bold fontSize={20}>
        {count}
        <Text bold fontSize={14}>
          枚
        </Text>
      </Text>
    </Layout>
  );
}

/**
 * Navigation gets the route's name alone, so a route that needs parameters does not fit here.
 */
function MenuRow({ label, route }: { label: string; route: "FreeTicket" | "TicketHistory" }) {
  const navigation = useNavigation();
  return (
    <>
      <PressableListItem renderLeft={() => <Text>{label}</Text>} onPress={() => navigation.navigate(route)} />
      <Divider thickness={0.5} />
    </>
  );
}
