/*
 * Supplies a page with feeds data, callbacks and helpers from the store. The wrapper subscribes to
 * the selectors in `feedsNames`, shapes their values with `constructFeedsData`, and derives
 * callbacks from the store and navigation. These results are memoized, so the page gets the same
 * objects until one of their inputs changes.
 */
import { DrawerActions, useNavigation } from "@react-navigation/native";
import { type ComponentType, useMemo } from "react";
import type { WidgetPageCallbacks, WidgetPageData } from "@/catalog";
import { useAppStore, useStore } from "@/core/store";
import type { PageRoute } from "@/navigation";
import type { UserLikesCallbacks } from "../likes/userLikes";
import { categoryWidgetConfigOf, type FeedsCallbacks, feedsCallbacks } from "./feedsCallbacks";
import { type FeedsHelper, feedsHelper } from "./feedsHelper";
import { constructFeedsData, type FeedsScreenData, feedsNames } from "./screenData";

export interface FeedsProps {
  /** Contains the data of widgets only on pages that have widgets. */
  data: FeedsScreenData & Partial<WidgetPageData>;
  callbacks: FeedsCallbacks & Partial<WidgetPageCallbacks>;
  helpers: FeedsHelper;
  route?: PageRoute;
}

interface AdapterProps {
  route?: PageRoute;
  /** Callbacks for likes, passed by the surrounding `UserLikesAdapter`. */
  userLikesCallbacks?: UserLikesCallbacks;
}

/** Connects a page to the `feedsData` store bundle. */
export function FeedsAdapter<Own extends AdapterProps>(Page: ComponentType<FeedsProps>) {
  // `Own` may declare more props, but only these two are read, and nothing else is passed on to
  // the page.
  const FeedsAdapterComponent = ({ route, userLikesCallbacks }: Own) => {
    const store = useAppStore();
    const navigation = useNavigation();
    const callbacks = useMemo(
      () =>
        feedsCallbacks(store, () => navigation.dispatch(DrawerActions.toggleDrawer()), userLikesCallbacks),
      [store, navigation, userLikesCallbacks],
    );
    // Depends on `callbacks` alone, so it is rebuilt exactly when they are.
    const categoryWidgetConfig = useMemo(() => categoryWidgetConfigOf(callbacks), [callbacks]);
    const values = useStore(...feedsNames);
    // Route parameters are not known to be strings, so a label of another type is treated as
    // absent.
    const label = route?.params?.screenLabel;
    const data = useMemo(
      () => constructFeedsData(values, typeof label === "string" ? label : undefined),
      [values, label],
    );
    // `FeedsProps` does not declare `categoryWidgetConfig`. Passing it in a spread is accepted by
    // the type checker, whereas a separate attribute would be rejected.
    return <Page {...{ route, data, callbacks, helpers: feedsHelper, categoryWidgetConfig }} />;
  };
  return FeedsAdapterComponent;
}
