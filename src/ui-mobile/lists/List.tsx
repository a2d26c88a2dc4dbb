/*
 * Turns two flags into props of `ListView`: `isScannableList` overrides a given `numColumns` with
 * 2, while `isHorizontalList` can only switch `horizontal` on.
 */
import { ListView, type ListViewProps } from "./ListView";

export interface ListProps<Item> extends ListViewProps<Item> {
  /** Shows the items in two columns. */
  isScannableList?: boolean;
  isHorizontalList?: boolean;
}

export const List = <Item,>({ isScannableList, isHorizontalList, ...rest }: ListProps<Item>) => (
  <ListView
    {...rest}
    numColumns={isScannableList ? 2 : rest.numColumns}
    horizontal={isHorizontalList || rest.horizontal}
  />
);
