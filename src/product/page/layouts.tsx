/*
 * Defines the sales page and the dashboard for courses, bundles, tests and test series, each as a
 * selector over two layouts. The page modules are imported statically, so no layout suspends while
 * it renders. Each entry is a small component that passes its props on unchanged, and both entries
 * of a selector take the same `ProductViewProps`, so a layout can be exchanged without a change to
 * the data or callbacks it gets.
 */
import { templateSelector } from "@/ui-mobile/templates";
import CustomerBundleDashboard from "../bundle/CustomerBundleDashboard";
import CustomerBundleSalesPage from "../bundle/CustomerBundleSalesPage";
import DefaultBundleDashboard from "../bundle/DefaultBundleDashboard";
import DefaultBundleSalesPage from "../bundle/DefaultBundleSalesPage";
import CustomerCourseDashboard from "../course/CustomerCourseDashboard";
import CustomerCourseSalesPage from "../course/CustomerCourseSalesPage";
import DefaultCourseDashboard from "../course/DefaultCourseDashboard";
import DefaultCourseSalesPage from "../course/DefaultCourseSalesPage";
import CustomerTestSeriesDashboard from "../series/CustomerTestSeriesDashboard";
import CustomerTestSeriesSalesPage from "../series/CustomerTestSeriesSalesPage";
import DefaultTestSeriesDashboard from "../series/DefaultTestSeriesDashboard";
import DefaultTestSeriesSalesPage from "../series/DefaultTestSeriesSalesPage";
import CustomerTestDashboard from "../test/CustomerTestDashboard";
import CustomerTestSalesPage from "../test/CustomerTestSalesPage";
import DefaultTestDashboard from "../test/DefaultTestDashboard";
import DefaultTestSalesPage from "../test/DefaultTestSalesPage";
import type { ProductViewProps } from "./model";

// The layouts of product pages: the default one, and `tessilQuarn`, which a school's template can select instead.
// Each layout is referenced inside a function, so that its module is only evaluated when the layout is first shown.
export const CourseSalesScreen = templateSelector("CourseSalesScreen", {
  // The imported page is looked up when this function runs, not while the object is built. A page
  // module that in turn imports this one is therefore not read before it is ready.
  default: (view: ProductViewProps) => <DefaultCourseSalesPage {...view} />,
  tessilQuarn: (view: ProductViewProps) => <CustomerCourseSalesPage {...view} />,
});
/**
 * The wrappers are created once at module level. Created during a render, they would be new
 * component types each time, and React would discard the page's state.
 */
export const CourseDashboardScreen = templateSelector("CourseDashboardScreen", {
  default: (view: ProductViewProps) => <DefaultCourseDashboard {...view} />,
  tessilQuarn: (view: ProductViewProps) => <CustomerCourseDashboard {...view} />,
});
/**
 * A bundle has pages of its own, because it lists several products where a course shows its own
 * content.
 */
export const BundleSalesScreen = templateSelector("BundleSalesScreen", {
  default: (view: ProductViewProps) => <DefaultBundleSalesPage {...view} />,
  tessilQuarn: (view: ProductViewProps) => <CustomerBundleSalesPage {...view} />,
});
export const BundleDashBoardScreen = templateSelector("BundleDashBoardScreen", {
  default: (view: ProductViewProps) => <DefaultBundleDashboard {...view} />,
  tessilQuarn: (view: ProductViewProps) => <CustomerBundleDashboard {...view} />,
});
/**
 * Both wrappers spread the whole view, so a field added to `ProductViewProps` reaches the pages
 * without a change here.
 */
export const TestSalesScreen = templateSelector("TestSalesScreen", {
  default: (view: ProductViewProps) => <DefaultTestSalesPage {...view} />,
  tessilQuarn: (view: ProductViewProps) => <CustomerTestSalesPage {...view} />,
});
export const TestDashBoardScreen = templateSelector("TestDashBoardScreen", {
  default: (view: ProductViewProps) => <DefaultTestDashboard {...view} />,
  tessilQuarn: (view: ProductViewProps) => <CustomerTestDashboard {...view} />,
});
export const TestSeriesSalesScreen = templateSelector("TestSeriesSalesScreen", {
  default: (view: ProductViewProps) => <DefaultTestSeriesSalesPage {...view} />,
  tessilQuarn: (view: ProductViewProps) => <CustomerTestSeriesSalesPage {...view} />,
});
/**
 * The key `tessilQuarn` has to be the same in all the selectors, since a template picks a layout
 * by this name.
 */
export const TestSeriesDashBoardScreen = templateSelector("TestSeriesDashBoardScreen", {
  default: (view: ProductViewProps) => <DefaultTestSeriesDashboard {...view} />,
  tessilQuarn: (view: ProductViewProps) => <CustomerTestSeriesDashboard {...view} />,
});
