import type { ApolloCache, DocumentNode, Reference } from "@apollo/client";
import { getMainDefinition, isField, storeKeyNameFromField } from "@apollo/client/utilities";
import type { Paging } from "./paging";

/** An answer as the cache stores it: a reference stands for each item. */
type Stored = Record<string, unknown>;

/** A paged query asks for its list, and for nothing else. */
export const listFieldOf = (query: DocumentNode) => getMainDefinition(query).selectionSet.selections.find(isField)!;

/** An item that comes twice keeps its first place. */
function merged(paging: Paging<Stored, Reference>, held: Stored, page: Stored) {
  const items = new Map([...paging.itemsOf(held), ...paging.itemsOf(page)].map((item) => [item.__ref, item]));
  // Page 1, merged in again, must not make the list forget how far it has come.
  const isEarlier = (paging.pageNumberOf?.(page) ?? 0) < (paging.pageNumberOf?.(held) ?? 0);
  return paging.withItems(isEarlier ? held : page, [...items.values()]);
}

type List<Answer, Item> = { query: DocumentNode; variables: object; paging: Paging<Answer, Item> };

/** Writes the page's own records only: with the held ones, each page would take longer than the one before. */
export function mergePage<Answer, Item>(cache: ApolloCache<object>, list: List<Answer, Item>, page: Answer) {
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
      if (held) changeList((stored) => merged(paging, { [name]: held }, { [name]: stored })[name]);
    },
  });
}
