/*
 * Shows the ticket balance and, below it, the ticket history as one scrolling list.
 * useTicketHistory supplies the records page by page, historyCells turns each into texts, and
 * HistoryTableRow draws them. The balance, the validity notes and the table heading form the
 * list's header, so they scroll with the rows and stay visible while there are none.
 */
import { FlatList } from "react-native";
import { useTicket } from "~/member/tickets/TicketProvider";
import { TicketIcon } from "~/ui/icons/drawn/marks";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { ErrorRetryView } from "~/ui/notices/ErrorRetryView";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import { Loading } from "~/ui/waiting/LoadingOverLay";
import { Bullets } from "../pieces/Bullets";
import { TICKET_VALIDITY } from "../pieces/ticketValidity";
import { historyCells } from "./historyCells";
import { HistoryTableHeader, HistoryTableRow } from "./HistoryTableRow";
import { useTicketHistory } from "./useTicketHistory";

export function TicketHistory() {
  const { ticketHistories, failed, fetchMore, loadingFetchMore, refetch } = useTicketHistory();
  // Without records the spinner runs until the first load fails, and then the retry view takes its
  // place. Once there are records, even an empty list, only the loading of a further page brings
  // the spinner back.
  const isWaiting = ticketHistories ? loadingFetchMore : !failed;

  // The threshold of 1 asks for the next page when one visible length of the list is still left.
  return (
    <FlatList
      data={ticketHistories}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <HistoryTableRow cells={historyCells(item)} />}
      initialNumToRender={20}
      onEndReached={() => fetchMore()}
      onEndReachedThreshold={1}
      contentContainerStyle={{ paddingHorizontal: SCREEN_PADDING_PX, paddingVertical: 16 }}
      ListHeaderComponent={<Head />}
      ListEmptyComponent={failed ? <ErrorRetryView onRetry={refetch} /> : null}
      ListFooterComponent={
        // Of one height: a list whose length changes reports its end again, and would ask for a failed page for ever.
        <Layout h={100} pt={10}>
          {isWaiting && <Loading size="small" />}
        </Layout>
      }
    />
  );
}

function Head() {
  const { bonusTicketCount, purchasedTicketCount } = useTicket();
  return (
    <Layout gap={24}>
      <Layout gap={16}>
        <Text bold>チケット残高の内訳</Text>
        <Layout gap={12}>
          <TicketBalanceItem name="ボーナスチケット残高" ticketCount={bonusTicketCount} />
          <TicketBalanceItem name="購入チケット残高" ticketCount={purchasedTicketCount} />
        </Layout>
      </Layout>
      <Layout gap={8}>
        <Text bold>チケット履歴</Text>
        <Text fontSize={14}>{TICKET_VALIDITY.lead}</Text>
        <Bullets lines={TICKET_VALIDITY.periods} gap={2} />
      </Layout>
      <HistoryTableHeader />
    </Layout>
  );
}

/**
 * The dash replaces a count that is undefined; a count of 0 is shown as 0.
 */
function TicketBalanceItem({ name, ticketCount = "-" }: { name: string; ticketCount?: number | "-" }) {
  return (
    <Layout flexDirection="row" alignItems="center" gap={4}>
      <Text fontSize={14} style={{ flex: 1 }}>
        {name}
      </Text>
      <TicketIcon size={16} />
      <Text bold>{ticketCount}</Text>
    </Layout>
  );
}
