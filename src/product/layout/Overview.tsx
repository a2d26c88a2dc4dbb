import { Fragment, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { getWidgetType, type ScreenWidgetHeader, Widget } from "@/catalog";
import type { CourseDetails } from "@/courses";
import { type BuiltKey, builtKey, useTranslation } from "@/i18n";
import { ListItems } from "@/ui-mobile/lists";
import { useScreenOf } from "@/ui-mobile/theme";
import type { ProductViewProps } from "../page/model";
import { Description } from "./Description";
import { Extras } from "./Extras";
import { Heading } from "./Heading";
import { PointList } from "./PointList";
import { wide } from "./ProductFrame";

type PageScreen =
  | ("courseSales" | "courseDashboard" | "bundleSales" | "bundleDashboard")
  | ("testSales" | "testDashboard" | "testSeriesSales" | "testSeriesDashboard");

const withParameters = ["ALERT_WIDGET", "CATEGORY_WIDGET", "RECENT_WIDGET"] as const;

/**
 * The widgets that the school's template configures for this kind of product. The widget for categories is never shown,
 * because it needs the `customerConfig` prop, which isn't passed here.
 */
function HeaderWidgets({ view, screen }: { view: ProductViewProps; screen: PageScreen }) {
  const header = useScreenOf(screen).header as ScreenWidgetHeader | undefined;
  const { widgetData: held } = view.data;
  const { widgetCallbacks } = view.callbacks;
  if (!held || !widgetCallbacks || !header?.order?.length) return null;
  // The loading state of the alert widget is hidden, so that the widget takes up space only if there are live classes.
  const widgetData = { ...held, ALERT_WIDGET: { ...held.ALERT_WIDGET, isLoading: false } };
  const widgets = header.order.map((key) => {
    const widgetType = getWidgetType(key);
    const widgetDataParams = Object.fromEntries(
      withParameters.map((type) => [type, type === widgetType ? (header.list?.[key] ?? {}) : {}]),
    );
    return (
      <Widget
        key={key}
        widgetType={widgetType}
        widgetData={widgetData}
        widgetCallbacks={widgetCallbacks}
        widgetDataParams={widgetDataParams}
      />
    );
  });
  return <View style={wide}>{widgets}</View>;
}

function Authors({ view }: { view: ProductViewProps }) {
  const { t } = useTranslation("common");
  return (
    <View>
      <Heading isSmall text={t("author_plural")} />
      <View style={wide}>
        {view.data.authorData?.authorsData?.map(({ authorId, authorName, authorImage, bio }) => (
          <ListItems
            key={authorId}
            disabled
            primaryText={authorName}
            secondaryText={bio}
            supportedVisualType="avatar"
            supportedVisualSource={view.helper.getProfileImage(authorImage, authorId)}
            dividerOptions={{ variant: "full-bleed" }}
          />
        ))}
      </View>
    </View>
  );
}

const points = (list: "whyTakeThisCourseList" | "howWillWeCoverTopicsList", count: number) =>
  Array.from({ length: count }, (_, place) => builtKey(`product:${list}.${place + 1}`));

interface OverviewProps {
  view: ProductViewProps;
  product: CourseDetails;
  screen: PageScreen;
  /** Additional sections that depend on the kind of product, such as the number of tests in a test series. */
  children?: ReactNode;
  /** Whether to show the lists of general advantages, which are the same for all courses. */
  hasSellingPoints?: boolean;
}

/** All sections of a product page in one column. */
export function Overview({ view, product, screen, children, hasSellingPoints }: OverviewProps) {
  const { t } = useTranslation("product");
  const textsOf = (keys: BuiltKey[]) => keys.map((key) => ({ text: t(key) }));
  return (
    <View style={styles.column}>
      <HeaderWidgets view={view} screen={screen} />
      {children}
      {hasSellingPoints && (
        <PointList
          isIconAtEnd={screen !== "bundleSales"}
          title={t("whyTakeThisCourse")}
          points={textsOf(points("whyTakeThisCourseList", 5))}
        />
      )}
      {product.isShowAuthorsEnabled && <Authors view={view} />}
      {product.courseShortDescription ? (
        <Fragment>
          <Heading isSmall text={t("whatWillBeCovered")} />
          <Description product={product} />
        </Fragment>
      ) : null}
      {hasSellingPoints && (
        <PointList
          title={t("howWillWeCoverTopics")}
          points={textsOf(points("howWillWeCoverTopicsList", 9))}
        />
      )}
      <Extras isSmall view={view} product={product} />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 20 } });
