import { RefreshControl } from "@/platform/refresh";
import { useScreenOf } from "@/ui-mobile/theme";
import { GenericProductsList, type GenericProductsListProps, type ScreenContentEntry } from "../lists";
import { useNews } from "./useNews";

export { WidgetsRoom } from "../widgets/WidgetsRoom";

export interface MainProductsListProps extends Omit<GenericProductsListProps, "content"> {
  /** Of the school's screens; it says what is listed. */
  screen: string;
  onRefresh: () => unknown;
}

/** The products of a main screen, beneath its bar; pulled down, it asks for news. */
export function MainProductsContent({ screen, onRefresh, ...list }: MainProductsListProps) {
  const news = useNews(onRefresh);
  return (
    <GenericProductsList
      {...list}
      content={useScreenOf(screen).content as ScreenContentEntry[] | undefined}
      refreshControl={<RefreshControl {...news} />}
      // Inside the list, the empty state can be pulled down as well.
      handleEmptyComponentOutsideList={false}
    />
  );
}
