import type { FlatListProps } from "react-native";

type Paging = Pick<FlatListProps<number>, "pagingEnabled" | "style" | "ListHeaderComponent">;

/** Makes a horizontal list stop at each of its pages. */
export const pagingOf: (pageCount: number) => Paging = () => ({ pagingEnabled: true });
