/*
 * Wraps a screen in an adapter that takes the product's state from the store, turns it into page
 * data with constructData and passes it on with the callbacks and the helper. The data is rebuilt
 * when the store snapshot, the route's parameters or the search props change, while the callbacks
 * stay the same for as long as the store does.
 */
import { type ComponentType, useEffect, useMemo, useRef } from "react";
import { type SearchProps, useProductsOn } from "@/catalog";
import { useAppStore, useStore } from "@/core/store";
import type { PageRoute } from "@/navigation";
import { constructData } from "./constructData";
import { createCallbacks } from "./createCallbacks";
import { productPageHelper } from "./helper";
import type { ProductViewProps } from "./model";
import { pageNames } from "./storeNames";
import { useRefusedEnrolment } from "./useRefusedEnrolment";

export interface ProductViewPage extends ProductViewProps {
  route: PageRoute;
  templateVariant: string;
}

type Given = Partial<SearchProps> & { route: PageRoute };

/** Connects a page to the data and callbacks that a product's screens need. */
export function AllDashboardSales<Own extends Given>(View: ComponentType<ProductViewPage>) {
  const ProductAdapter = (props: Own) => {
    const { route, searchData, searchCallbacks, searchHelpers } = props;
    useProductsOn(route);
    const app = useAppStore();
    const store = useStore(...pageNames);
    const latest = useRef(route);
    // The callbacks outlive a change of route, so they read it through this ref. It is updated
    // after the render, not during it.
    useEffect(() => {
      latest.current = route;
    }, [route]);
    // The callbacks remember a selected plan between calls. Creating them anew for each route
    // would lose that choice.
    const callbacks = useMemo(() => createCallbacks(app, () => latest.current), [app]);
    const search = useMemo(
      () => ({ searchData, searchCallbacks, searchHelpers }),
      [searchData, searchCallbacks, searchHelpers],
    );
    const data = useMemo(() => constructData(store, route.params, search), [store, route.params, search]);
    useRefusedEnrolment({ data, callbacks });
    // Discards the action, such as enrolling, that the learner has started on this page and not completed.
    useEffect(() => () => app.doUnsetUserEnrollAction(), [app]);
    return (
      <View
        route={route}
        data={data}
        callbacks={callbacks}
        helper={productPageHelper}
        templateVariant={String(route.params?.templateVariant ?? "default")}
      />
    );
  };
  return ProductAdapter;
}
