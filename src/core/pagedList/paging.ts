// How one of the server's lists comes in pages.

export type Paging<Answer, Item> = {
  itemsOf(answer: Answer): readonly Item[];
  /** The same answer, holding these items in place of its own. */
  withItems(answer: Answer, items: Item[]): Answer;
  /** What to lay over the first page's `input` for the page after these. Nothing at the end of the list. */
  inputAfter(held: Answer): object | undefined;
};

type Field<Answer> = Exclude<keyof Answer, "__typename">;
type Page<Answer> = NonNullable<Answer[Field<Answer>]>;
type ItemOf<Answer> = Extract<Page<Answer>[keyof Page<Answer>], readonly unknown[]>[number];

type PageInfo = { hasNextPage?: boolean | null; currentPage?: number | null; endCursor?: string | null };

/** For an answer of the form `{ [field]: { [list]: […], pageInfo } }`. */
function withPageInfo<Answer>(
  field: Field<Answer>,
  list: keyof Page<Answer>,
  after: (info: PageInfo) => object | undefined,
) {
  const pageOf = (answer: Answer) => answer[field] as (Page<Answer> & { pageInfo?: PageInfo | null }) | undefined;
  const paging: Paging<Answer, ItemOf<Answer>> = {
    itemsOf: (answer) => ((answer[field] as Page<Answer> | undefined)?.[list] ?? []) as ItemOf<Answer>[],
    withItems: (answer, items) => ({ ...answer, [field]: { ...pageOf(answer), [list]: items } }),
    inputAfter(held) {
      const info = pageOf(held)?.pageInfo;
      return info?.hasNextPage ? after(info) : undefined;
    },
  };
  return paging;
}

export const byPageNumber = <Answer>(field: Field<Answer>, list: keyof Page<Answer>) =>
  withPageInfo<Answer>(field, list, ({ currentPage }) => ({ page: (currentPage ?? 0) + 1 }));

export const byCursor = <Answer>(field: Field<Answer>, list: keyof Page<Answer>) =>
  withPageInfo<Answer>(field, list, ({ endCursor }) => (endCursor ? { cursor: endCursor } : undefined));
