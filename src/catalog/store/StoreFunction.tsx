/*
 * Wraps the store page in an adapter that calls useProductsOn with the route, reads the store and
 * hands data, callbacks and helpers to the page. The callbacks receive the drawer's toggle as a
 * plain function, so storeCallbacks needs no navigation object for it.
 */
import { DrawerActions, useNavigation } from "@react-navigation/native";
import { type ComponentType, useMemo } from "react";
import { useAppStore, useStore } from "@/core/store";
import type { PageRoute } from "@/navigation";
import { useProductsOn } from "../products/useProductsOn";
import { StoreScreenHelper } from "./StoreScreenHelper";
import { constructStoreData, type StoreScreenData, storeNames } from "./StoreScreenUtils";
import { type StoreCallbacks, storeCallbacks } from "./storeCallbacks";

export interface StoreProps {
  data: StoreScreenData;
  callbacks: StoreCallbacks;
  helpers: typeof StoreScreenHelper;
  route?: PageRoute;
}

/** Connects the store page to the school's products, with callbacks for opening them. */
export function StoreFunction(Page: ComponentType<StoreProps>) {
  const StoreScreenAdapter = ({ route }: { route?: PageRoute }) => {
    useProductsOn(route);
    const store = useAppStore();
    const navigation = useNavigation();
    // Rebuilt only if the store or the navigation changes, so the page gets the same callbacks
    // across renders.
    const callbacks = useMemo(
      () => storeCallbacks(store, () => navigation.dispatch(DrawerActions.toggleDrawer())),
      [store, navigation],
    );
    const label = route?.params?.screenLabel;
    // The label from the route is used only if it is a text; anything else counts as no label.
    const data = constructStoreData(useStore(...storeNames), typeof label === "string" ? label : undefined);
    return <Page route={route} data={data} callbacks={callbacks} helpers={StoreScreenHelper} />;
  };
  return StoreScreenAdapter;
}
