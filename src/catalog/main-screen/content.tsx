import { RefreshControl } from "@/platform/refresh";
import { useScreenOf } from "@/ui-mobile/theme";
import { GenericProductsList, type GenericProductsListProps, type ScreenContentEntry } from "../lists";
import { useNews } from "./useNews";

export { WidgetsRoom } from "../widgets/WidgetsRoom";

export interface MainProductsListProps extends Omit<GenericProductsListProps, "content"> {
  /** Key of the screen in the school's template, which configures the lists. */
  screen: string;
  onRefresh: () => unknown;
}

/** The products of a main screen, with pull to refresh. */
export function MainProductsContent({ screen, onRefresh, ...list }: MainProductsListProps) {
  const news = useNews(onRefresh);
  return (
    <GenericProductsList
      {...list}
      content={useScreenOf(screen).content as ScreenContentEntry[] | undefined}
      refreshControl={<RefreshControl {...news} />}
      // Inside the list, the empty state also supports pull to refresh.
      handleEmptyComponentOutsideList={false}
    />
  );
}
