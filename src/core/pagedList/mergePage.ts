import type { ApolloCache, DocumentNode, Reference } from "@apollo/client";
import { getMainDefinition, isField, storeKeyNameFromField } from "@apollo/client/utilities";
import type { Paging } from "./paging";

/** An answer as the cache stores it: a reference stands for each item. */
type Stored = Record<string, unknown>;

/** A paged query asks for its list, and for nothing else. */
export const listFieldOf = (query: DocumentNode) => getMainDefinition(query).selectionSet.selections.find(isField)!;

type Place = "inFront" | "atEnd";

/** An item that comes twice keeps its first place. The last part knows how far the list has come. */
function merged(paging: Paging<Stored, Reference>, held: Stored, page: Stored, place: Place) {
  const [start, end] = place === "atEnd" ? [held, page] : [page, held];
  const items = new Map([...paging.itemsOf(start), ...paging.itemsOf(end)].map((item) => [item.__ref, item]));
  // So much is new that the page does not reach down to the held items.
  const hasGap = items.size === paging.itemsOf(start).length + paging.itemsOf(end).length;
  // A page that is the whole list also lets go of what has ended.
  const beginsAnew = place === "inFront" && (hasGap || !paging.inputAfter(page));
  return beginsAnew ? page : paging.withItems(end, [...items.values()]);
}

type List<Answer, Item> = { query: DocumentNode; variables: object; paging: Paging<Answer, Item> };

/** Writes the page's own records only: with the held ones, each page would take longer than the one before. */
export function mergePage<Answer, Item>(
  cache: ApolloCache<object>,
  list: List<Answer, Item>,
  page: Answer,
  place: Place,
) {
  const { query, variables } = list;
  const paging = list.paging as unknown as Paging<Stored, Reference>;
  const field = listFieldOf(query);
  const name = field.name.value;
  const changeList = (change: (stored: unknown) => unknown) =>
    cache.modify<Stored>({ fields: { [storeKeyNameFromField(field, variables)]: change } });

  cache.batch({
    update() {
      let held: unknown;
      // A list of which something is missing is replaced.
      if (cache.readQuery({ query, variables }, true)) changeList((stored) => (held = stored));
      cache.writeQuery<unknown>({ query, variables, data: page });
      if (held) changeList((stored) => merged(paging, { [name]: held }, { [name]: stored }, place)[name]);
    },
  });
}
