import { useApolloClient } from "@apollo/client";
import { useEffect } from "react";
import { CreateFootprintDocument, type FootprintSourceEnum } from "~/api/generated";

type Visit = { page: number; toUserId: number | undefined; source: FootprintSourceEnum | undefined };

/** Leaves one footprint each time a page comes into view with its member. A lost one is nobody's concern. */
export function useCreateFootprint({ page, toUserId, source }: Visit) {
  const client = useApolloClient();
  useEffect(() => {
    if (toUserId === undefined || !source) return;
    client.mutate({ mutation: CreateFootprintDocument, variables: { input: { toUserId, source } } }).catch(() => {});
  }, [client, page, toUserId, source]);
}
