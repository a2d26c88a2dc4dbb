/*
 * Builds the main screens that list products, one for each call of `productPage`. `ProductPage`
 * gathers products, prices and progress from the store into one `data` object and draws the top
 * bar. `Lists` then chooses between an error, a loading indicator and the configured lists. It is
 * wrapped in `SteadyLists`, which compares only the products, while cards pick up prices and
 * progress from `data` themselves.
 */
import { DrawerActions, useNavigation } from "@react-navigation/native";
import { StyleSheet, View } from "react-native";
import { getCustomerConfig } from "@/core/config";
import { fetchStatus, navigatorScreens } from "@/core/constants";
import { useAppStore, useStore } from "@/core/store";
import { findTestStatus } from "@/courses";
import { builtKey, type TextKey, useTranslation } from "@/i18n";
import {
  getNavigationConfigs,
  navigate,
  navigationGate,
  type PageRoute,
  WithTemplateConfigChangeListener,
} from "@/navigation";
import { RefreshControl } from "@/platform/refresh";
import { Layout } from "@/ui-mobile/controls";
import { Loading } from "@/ui-mobile/loading";
import { EmptyComponent, ErrorComponent } from "@/ui-mobile/states";
import { connectToStore } from "@/ui-mobile/templates";
import { useScreenOf } from "@/ui-mobile/theme";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import type { CoursesIds, ProductsData } from "../models/products";
import { onReFetchProducts } from "../products/refetchProducts";
import type { ScreenWidgetHeader, WidgetPageCallbacks, WidgetPageData } from "../widgets/models";
import { ProductWidgetList } from "../widgets/ProductWidgetList";
import { withWidgets } from "../widgets/withWidgets";
import type { ProductCardData } from "./AllProductCards";
import { type CategoryToView, GenericProductsList } from "./GenericProductsList";
import type { OnCoursePress, ScreenContentEntry } from "./models";
import { openProduct } from "./openProduct";
import { calculateCourseCompletion, isCourseExpired } from "./productUtils";

/**
 * `NAME` is used only if `school_name` is null or undefined; an empty `school_name` is kept.
 */
const nameOfSchool = (): string => {
  const { school_name, NAME } = getCustomerConfig();
  return String(school_name ?? NAME ?? "");
};

/**
 * `screen`, `title` and `message` are fixed when the page is created by `productPage`; the others
 * arrive with each render.
 */
interface ProductPageProps {
  /** Of the school's screens. */
  screen: string;
  /** What to say when there is nothing to list. */
  title: TextKey<"product">;
  message: TextKey<"product">;
  route?: PageRoute;
  /** From the widgets' wrapper. */
  data?: WidgetPageData;
  callbacks?: WidgetPageCallbacks;
}

/**
 * Renames the ids to the props that `GenericProductsList` reads. The names share none with those
 * from `offered`, so `Lists` can spread both results without one overwriting the other.
 */
const enrolled = (ids: CoursesIds) => ({
  enrolledCourseIds: ids.courseIds,
  enrolledMockTestIds: ids.mockTestIds,
  enrolledTestSeriesIds: ids.testSeriesIds,
  enrolledBundleIds: ids.bundleIds,
  enrolledBatchIds: ids.batchIds,
  enrolledTelegramIds: ids.telegramIds,
});

const offered = (ids: CoursesIds) => ({
  unEnrolledCourseIds: ids.courseIds,
  unEnrolledMockTestIds: ids.mockTestIds,
  unEnrolledTestSeriesIds: ids.testSeriesIds,
  unEnrolledBundleIds: ids.bundleIds,
  unEnrolledBatchIds: ids.batchIds,
  unEnrolledTelegramIds: ids.telegramIds,
});

const viewAll = (entityFilter: string, header?: string) =>
  navigate(navigatorScreens.VIEW_ALL, { entityFilter, header, sectionFilterKey: "", sectionFilterValue: "" });

/**
 * The timestamp gives repeated visits different route params, even if the category is the same.
 */
const viewCategory = (category: CategoryToView) =>
  navigate(navigatorScreens.CATGORY_FILTERED_PRODUCTS, { ...category, navigationId: Date.now() });

/**
 * Unlike in `ProductPageProps`, `data` is required here and includes the store's values, because
 * `ProductPage` has merged them in.
 */
interface ListsProps extends Omit<ProductPageProps, "data"> {
  data: ProductCardData & WidgetPageData & { products: ProductsData };
  callbacks?: WidgetPageCallbacks;
}

/** What a learner has left off shows to nobody else. */
function useWidgetHeader(screen: string) {
  const { sharedIsUserLoggedIn } = useStore("selectSharedIsUserLoggedIn");
  const header = useScreenOf(screen).header as ScreenWidgetHeader | undefined;
  // An `order` that is missing or empty makes this falsy, possibly the number 0. It therefore only
  // selects a branch below and is never returned as something to render.
  const isShown = header?.order?.length && (screen !== "enrollments" || sharedIsUserLoggedIn);
  return isShown ? <ProductWidgetList header={header} /> : undefined;
}

/** The products; why there are none, or that they are coming. */
function Lists({ screen, title, message, data: { products } }: ListsProps) {
  const app = useAppStore();
  const { t } = useTranslation("product");
  const config = useScreenOf(screen);
  const content = config.content as ScreenContentEntry[] | undefined;
  const widgets = useWidgetHeader(screen);
  const { courses, fetchStatus: status } = products;
  const refresh = <RefreshControl refreshing={false} onRefresh={() => void app.doClearCache()} />;
  // The kind that the card reports is ignored, since the product is looked up by its id alone.
  const open: OnCoursePress = (_, id) => openProduct(id, courses[id]);
  // Products that are already there take precedence over the fetch status. A later fetch that is
  // running or has failed therefore leaves the list on the screen instead of replacing it with an
  // indicator or an error.
  const isKnown = Object.keys(courses).length > 0;
  if (!isKnown && status === fetchStatus.FAILED)
    return <ErrorComponent errorBody={products.error?.errorMessage} refresh={() => onReFetchProducts(app)} />;
  // Covers every status except success, as failure has been handled above. A successful fetch
  // without products passes on to the list, which then shows its empty state.
  if (!isKnown && status !== fetchStatus.SUCCESS) return <Loading />;
  return (
    <GenericProductsList
      {...enrolled(products.enrolledCourses)}
      {...offered(products.unEnrolledCourses)}
      content={content}
      courses={courses}
      categoryData={products.categoryData}
      refreshControl={refresh}
      calculateCourseCompletion={calculateCourseCompletion}
      findTestStatus={findTestStatus}
      isCourseExpired={isCourseExpired}
      onCoursePress={open}
      HeaderComponent={widgets}
      onViewAll={viewAll}
      goToCategoriesViewAll={viewCategory}
      // Inside the list, it can be pulled down for news as well.
      handleEmptyComponentOutsideList={false}
      EmptyComponent={<EmptyComponent title={t(title)} message={t(message)} />}
    />
  );
}

/**
 * Compares `products` by identity. `ProductPage` creates a new `data` object in each render, so
 * comparing `data` as a whole would always report a change. New prices or progress alone don't
 * count as one here, and neither would products modified in place.
 */
const SteadyLists = connectToStore(Lists, (before, now) => before.data.products !== now.data.products);

/** A main screen that lists products in the sections that the school has chosen. */
function ProductPage(props: ProductPageProps) {
  const navigation = useNavigation();
  const { t } = useTranslation("product");
  const { products, pricing, courseCompletionStatsRaw } = useStore(
    "selectProducts",
    "selectPricing",
    "selectCourseCompletionStatsRaw",
  );
  // Cards receive this through `data`, next to the prices.
  const isOTPMode = getCustomerConfig().pricing_model === "one_time_payment";
  // The spread comes first, so that the store's values win over equally named ones from the
  // widgets' wrapper. `courseCompletionStatsRaw` is nested in `coursesData` because
  // `AllProductCards` reads it from there; moving it would leave the cards without progress data.
  const data = {
    ...props.data,
    customerConfig: getCustomerConfig(),
    products,
    pricing,
    isOTPMode,
    coursesData: { courseCompletionStatsRaw },
  };
  // Decides only about the menu icon; without a drawer, the icon is "none".
  const hasDrawer = getNavigationConfigs(true).drawerConfig.isDrawerRequired;
  // A label from the route is treated as a translation key. Without one, the bar shows the
  // school's name.
  const screenLabel = props.route?.params?.screenLabel as string | undefined;
  return (
    <Layout level="4" style={styles.page}>
      <TopNavBar
        customerConfigData={getCustomerConfig()}
        title={screenLabel ? t(builtKey(screenLabel)) : nameOfSchool()}
        navigationIcon={hasDrawer ? "menu" : "none"}
        navigationAction={() => navigation.dispatch(DrawerActions.openDrawer())}
      />
      <View style={styles.page}>
        <SteadyLists {...props} data={data} />
      </View>
    </Layout>
  );
}

/** The page of a main screen that lists products. */
export const productPage = (screen: string, title: TextKey<"product">, message: TextKey<"product">) =>
  WithTemplateConfigChangeListener(
    navigationGate(
      withWidgets(({ route, data, callbacks }: Pick<ProductPageProps, "route" | "data" | "callbacks">) => (
        <ProductPage {...{ screen, title, message, route, data, callbacks }} />
      )),
    ),
  );

/**
 * Used for the layout and for the view below the bar, so that the list fills the height that the
 * bar leaves.
 */
const styles = StyleSheet.create({ page: { flex: 1 } });
