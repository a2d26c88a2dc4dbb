/*
 * Defines the sales page and the dashboard for courses, bundles, tests and test series, each as a
 * selector over two lazily loaded layouts. The `lazy` components are created once, when this
 * module is evaluated, so React sees the same component on every render. A layout suspends while
 * its module loads, so a Suspense boundary is needed above these screens.
 */
import { type ComponentType, lazy } from "react";
import { templateSelector } from "@/ui-mobile/templates";
import type { ProductViewProps } from "./model";

/**
 * `lazy` expects a promise of a module whose default export is the component, so layout modules
 * must keep a default export.
 */
type Layout = () => Promise<{ default: ComponentType<ProductViewProps> }>;

/** The school's layout, and the customer's own; each loads when a product is first shown in it. */
const layouts = (usual: Layout, customer: Layout) => ({ default: lazy(usual), tessilQuarn: lazy(customer) });

/**
 * The path is written out inside each `import()`, since bundlers need a literal path to split a
 * module off.
 */
export const CourseSalesScreen = templateSelector(
  "CourseSalesScreen",
  layouts(
    () => import("../course/DefaultCourseSalesPage"),
    () => import("../course/CustomerCourseSalesPage"),
  ),
);
export const CourseDashboardScreen = templateSelector(
  "CourseDashboardScreen",
  layouts(
    () => import("../course/DefaultCourseDashboard"),
    () => import("../course/CustomerCourseDashboard"),
  ),
);
export const BundleSalesScreen = templateSelector(
  "BundleSalesScreen",
  layouts(
    () => import("../bundle/DefaultBundleSalesPage"),
    () => import("../bundle/CustomerBundleSalesPage"),
  ),
);
export const BundleDashBoardScreen = templateSelector(
  "BundleDashBoardScreen",
  layouts(
    () => import("../bundle/DefaultBundleDashboard"),
    () => import("../bundle/CustomerBundleDashboard"),
  ),
);
export const TestSalesScreen = templateSelector(
  "TestSalesScreen",
  layouts(
    () => import("../test/DefaultTestSalesPage"),
    () => import("../test/CustomerTestSalesPage"),
  ),
);
export const TestDashBoardScreen = templateSelector(
  "TestDashBoardScreen",
  layouts(
    () => import("../test/DefaultTestDashboard"),
    () => import("../test/CustomerTestDashboard"),
  ),
);
export const TestSeriesSalesScreen = templateSelector(
  "TestSeriesSalesScreen",
  layouts(
    () => import("../series/DefaultTestSeriesSalesPage"),
    () => import("../series/CustomerTestSeriesSalesPage"),
  ),
);
export const TestSeriesDashBoardScreen = templateSelector(
  "TestSeriesDashBoardScreen",
  layouts(
    () => import("../series/DefaultTestSeriesDashboard"),
    () => import("../series/CustomerTestSeriesDashboard"),
  ),
);
