import { DrawerActions, useNavigation } from "@react-navigation/native";
import { useMemo } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { getCustomerConfig } from "@/core/config";
import { fetchStatus } from "@/core/constants";
import { useAppStore, useStore } from "@/core/store";
import { builtKey, type TextKey, useTranslation } from "@/i18n";
import {
  getNavigationConfigs,
  navigationGate,
  type PageRoute,
  WithTemplateConfigChangeListener,
} from "@/navigation";
import { RefreshControl } from "@/platform/refresh";
import { Layout } from "@/ui-mobile/controls";
import { ListView } from "@/ui-mobile/lists";
import { Loading } from "@/ui-mobile/loading";
import { EmptyComponent, ErrorComponent } from "@/ui-mobile/states";
import { Text } from "@/ui-mobile/text";
import { type TemplateRecord, useScreenOf } from "@/ui-mobile/theme";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import type { ProductsData } from "../models/products";
import { productsOf } from "./entities";
import { ProductRow, ProductTile } from "./ProductCards";

interface Section {
  key: string;
  title: string;
  ids: number[];
  isHorizontal: boolean;
  width: number;
}

type Row = { key: string; section: Section; id?: number };

const USUAL_WIDTH = 240;

/** The sections that the school wants on this screen, without those that would be empty. */
function sectionsOf(screen: TemplateRecord, products: ProductsData): Section[] {
  const content: TemplateRecord[] = Array.isArray(screen.content) ? screen.content : [];
  return content
    .map(({ entity, organism, config = {} }, place) => {
      const ids = productsOf(String(entity), products);
      return {
        key: `${entity}/${place}`,
        title: `${config.header ?? ""}${config.showCount ? ` (${ids.length})` : ""}`,
        ids,
        isHorizontal: organism === "horizontal_List",
        width: Number(config.width) || USUAL_WIDTH,
      };
    })
    .filter(({ ids }) => ids.length);
}

/** A heading, then either one strip of cards or a row for each product. */
const rowsOf = (sections: Section[]): Row[] =>
  sections.flatMap((section) => [
    { key: section.key, section },
    ...(section.isHorizontal ? [] : section.ids.map((id) => ({ key: `${section.key}/${id}`, section, id }))),
  ]);

const nameOfSchool = (): string => {
  const { school_name, NAME } = getCustomerConfig();
  return String(school_name ?? NAME ?? "");
};

interface ProductPageProps {
  /** Of the school's screens. */
  screen: string;
  /** What to say when there is nothing to list. */
  title: TextKey<"product">;
  message: TextKey<"product">;
  route?: PageRoute;
}

/** A main screen that lists products in the sections that the school has chosen. */
function ProductPage({ screen, title, message, route }: ProductPageProps) {
  const app = useAppStore();
  const navigation = useNavigation();
  const { t } = useTranslation("product");
  const { products } = useStore("selectProducts");
  const config = useScreenOf(screen);
  const rows = useMemo(() => rowsOf(sectionsOf(config, products)), [config, products]);
  const hasDrawer = getNavigationConfigs(true).drawerConfig.isDrawerRequired;
  const screenLabel = route?.params?.screenLabel as string | undefined;
  const isFetching = products.fetchStatus === fetchStatus.IN_PROGRESS;
  const refresh = <RefreshControl refreshing={false} onRefresh={() => void app.doClearCache()} />;

  const drawRow = ({ section, id }: Row) => {
    if (id !== undefined) return <ProductRow id={id} product={products.courses[id]} />;
    return (
      <View>
        <Text category="h6" role="heading" style={styles.heading}>
          {section.title}
        </Text>
        {section.isHorizontal && (
          <ListView
            horizontal
            showsHorizontalScrollIndicator={false}
            data={section.ids}
            keyExtractor={String}
            renderItem={({ item }) => (
              <ProductTile id={item} product={products.courses[item]} width={section.width} />
            )}
          />
        )}
      </View>
    );
  };
  const drawContent = () => {
    if (rows.length)
      return (
        <ListView
          data={rows}
          keyExtractor={({ key }) => key}
          refreshControl={refresh}
          contentContainerStyle={styles.list}
          renderItem={({ item }) => drawRow(item)}
        />
      );
    if (products.fetchStatus === fetchStatus.FAILED)
      return (
        <ErrorComponent errorBody={products.error?.errorMessage} refresh={() => app.doFetchProducts()} />
      );
    if (isFetching || products.fetchStatus === fetchStatus.IDLE) return <Loading />;
    return (
      <ScrollView refreshControl={refresh}>
        <EmptyComponent title={t(title)} message={t(message)} />
      </ScrollView>
    );
  };
  return (
    <Layout level="4" style={styles.page}>
      <TopNavBar
        customerConfigData={getCustomerConfig()}
        title={screenLabel ? t(builtKey(screenLabel)) : nameOfSchool()}
        navigationIcon={hasDrawer ? "menu" : "none"}
        navigationAction={() => navigation.dispatch(DrawerActions.openDrawer())}
      />
      <View style={styles.page}>{drawContent()}</View>
    </Layout>
  );
}

/** The page of a main screen that lists products. */
export const productPage = (screen: string, title: TextKey<"product">, message: TextKey<"product">) =>
  WithTemplateConfigChangeListener(
    navigationGate(({ route }: { route?: PageRoute }) => (
      <ProductPage screen={screen} title={title} message={message} route={route} />
    )),
  );

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { paddingBottom: 24 },
  heading: { paddingHorizontal: 16, paddingTop: 20, paddingBottom: 8 },
});
