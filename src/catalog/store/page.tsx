/*
 * Assembles the store page from a layout, which the template selects, and the wrappers around it.
 */
import { navigatorScreens } from "@/core/constants";
import { navigationGate, WithTemplateConfigChangeListener } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { withWidgets } from "../widgets/withWidgets";
import { CategoryBasedStoreScreen } from "./category-based/CategoryBasedStore";
import { StoreFunction } from "./StoreFunction";
import { StoreScreen } from "./StoreScreen";

const Store = templateSelector("StoreScreen", {
  default: StoreScreen,
  categoryBased: CategoryBasedStoreScreen,
});

/**
 * Wrappers apply from the inside out, so props that `StoreFunction` passes down can reach the
 * widgets wrapper, but not the reverse.
 */
export default WithTemplateConfigChangeListener(
  StoreFunction(withWidgets(navigationGate(Store, navigatorScreens.STORE))),
);
