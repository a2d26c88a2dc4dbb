/*
 * Wraps a page in an adapter that reads the store values named in homeNames, shapes them with
 * constructHomeData and hands them over as data. The adapter also passes the route, the callbacks
 * and the shared status helpers, so the page itself needs no access to the store.
 */
import { DrawerActions, useNavigation } from "@react-navigation/native";
import { type ComponentType, useMemo } from "react";
import { useAppStore, useStore } from "@/core/store";
import type { PageRoute } from "@/navigation";
import { useProductsOn } from "../products/useProductsOn";
import { constructHomeData, type HomeData, homeNames } from "./HomeUtils";
import { type HomeCallbacks, homeCallbacks } from "./homeCallbacks";
import { type HomeHelper, productStatusHelpers } from "./productStatusHelpers";

export interface HomeProps {
  data: HomeData;
  callbacks: HomeCallbacks;
  helpers: HomeHelper;
  route?: PageRoute;
}

/** Connects a page to the products of the learner and of the school, with callbacks for opening them. */
export function HomeFunction<Own extends { route?: PageRoute }>(Page: ComponentType<HomeProps>) {
  const HomeAdapter = ({ route }: Own) => {
    useProductsOn(route);
    const store = useAppStore();
    const navigation = useNavigation();
    // The drawer is toggled through the navigation object of this screen, so the callbacks are
    // built again if that object or the store changes.
    const callbacks = useMemo(
      () => homeCallbacks(store, () => navigation.dispatch(DrawerActions.toggleDrawer())),
      [store, navigation],
    );
    const label = route?.params?.screenLabel;
    const values = useStore(...homeNames);
    // constructHomeData returns a new object at each call. The memo keeps data identical until a
    // store value or the label changes. A label that isn't text is dropped.
    const data = useMemo(
      () => constructHomeData(values, typeof label === "string" ? label : undefined),
      [values, label],
    );
    return <Page route={route} data={data} callbacks={callbacks} helpers={productStatusHelpers} />;
  };
  return HomeAdapter;
}
