/*
 * Supplies pages with the newsfeed's state and callbacks. Store values pass through
 * `constructNewsfeedData` to become `data`, while `newsfeedCallbacks` ties together the store, the
 * drawer and the optional like callbacks. The category callback also goes into the configuration
 * for the category widget, so both ways of choosing a category run the same code.
 */
import { DrawerActions, useNavigation } from "@react-navigation/native";
import { type ComponentType, useMemo } from "react";
import type { WidgetConfig, WidgetPageCallbacks, WidgetPageData } from "@/catalog";
import { navigatorScreens as routes } from "@/core/constants";
import { useAppStore, useStore } from "@/core/store";
import type { PageRoute } from "@/navigation";
import type { UserLikesProps } from "../likes/UserLikesAdapter";
import { type NewsfeedCallbacks, newsfeedCallbacks } from "./callbacks";
import { constructNewsfeedData, type NewsfeedPageData, newsfeedNames } from "./pageData";

interface AdapterProps extends Partial<UserLikesProps> {
  route?: PageRoute;
}

export interface NewsfeedProps extends AdapterProps {
  /** Contains the data of widgets only on pages that have widgets. */
  data: NewsfeedPageData & Partial<WidgetPageData>;
  callbacks: NewsfeedCallbacks & Partial<WidgetPageCallbacks>;
  categoryWidgetConfig?: WidgetConfig;
}

/** Connects a page to the `newsfeedData` store bundle. */
export function Newsfeed(Page: ComponentType<NewsfeedProps>) {
  const NewsfeedAdapter = (props: AdapterProps) => {
    const app = useAppStore();
    const navigation = useNavigation();
    const { userLikesCallbacks } = props;
    // A change of state doesn't rebuild the callbacks. Only another store, navigation object or
    // set of like callbacks does.
    const callbacks = useMemo(
      () =>
        newsfeedCallbacks(app, () => navigation.dispatch(DrawerActions.toggleDrawer()), userLikesCallbacks),
      [app, navigation, userLikesCallbacks],
    );
    const categoryWidgetConfig = useMemo(
      () => ({
        navigationRoute: routes.CATGORY_FILTERED_PRODUCTS,
        fetchType: { actionCreator: callbacks.feeds.onHandleChangeCategory },
      }),
      [callbacks],
    );
    const values = useStore(...newsfeedNames);
    const data = useMemo(() => constructNewsfeedData(values), [values]);
    // `props` comes first so that the values built here win over props of the same name.
    return <Page {...props} {...{ data, callbacks, categoryWidgetConfig }} />;
  };
  return NewsfeedAdapter;
}
