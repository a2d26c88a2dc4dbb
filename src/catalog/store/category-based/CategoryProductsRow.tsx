/*
 * Renders one category as a heading with a link to all its products, above a horizontal list of
 * product cards. The row cuts the category's ids to the number of columns in the screen's config
 * and looks up each remaining id in `courses`. Presses on cards and on the link go to the
 * callbacks of the store page, which do the navigating.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { useTranslation } from "@/i18n";
import { ListView } from "@/ui-mobile/lists";
import { TitleCard } from "@/ui-mobile/post-cards";
import { feedbackOf } from "@/ui-mobile/press";
import { useCoverGround } from "@/ui-mobile/product-cards";
import { storeThumbnails } from "@/ui-mobile/sizes";
import { Text } from "@/ui-mobile/text";
import { useScreenOf, useTavoroCtx, useTheme } from "@/ui-mobile/theme";
import type { CourseDetails } from "../../models/products";
import type { StoreProps } from "../StoreFunction";
import type { CategoryRow } from "./categoryRows";

type Callbacks = StoreProps["callbacks"];

interface CardProps {
  id: number;
  product: CourseDetails;
  onPress: Callbacks["navigateToCourse"];
}

function ProductCard({ id, product, onPress }: CardProps) {
  const { isDarkMode } = useTavoroCtx();
  const { sx } = useTheme();
  // `useCoverGround` is a hook although it is called inside the JSX, so it has to run on every
  // render and can't be put behind a condition.
  return (
    <View style={sx({ marginHorizontal: 1, width: storeThumbnails.WIDTH + FRAME })}>
      <TitleCard
        showHeader={false}
        showActionbar={false}
        isElevated
        bodyTitle={product.courseTitle ?? ""}
        bodyTitleNumberOfLines={2}
        cardImage={product.courseImageUrl}
        bodyMediaWidth={storeThumbnails.WIDTH}
        defaultBackgroundImageColor={useCoverGround()}
        onHandleCard={() => onPress(product.courseType, id, Boolean(isDarkMode))}
      />
    </View>
  );
}

/**
 * The visible link text is the same in every row, so the accessibility label adds the category's
 * name to tell screen reader users which category the link opens.
 */
function Heading({ row, onViewAll }: { row: CategoryRow; onViewAll: () => void }) {
  const { t } = useTranslation("common");
  const { sx } = useTheme();
  return (
    <View style={[styles.heading, sx({ paddingHorizontal: 4, paddingTop: 4, paddingBottom: 1 })]}>
      <Text category="h6" role="heading" numberOfLines={2} style={styles.name}>
        {row.categoryName}
      </Text>
      <Pressable
        role="link"
        accessibilityLabel={`${t("viewAll")}, ${row.categoryName}`}
        hitSlop={12}
        style={feedbackOf}
        onPress={onViewAll}
      >
        <Text category="p2" status="primary" style={styles.link}>
          {t("viewAll")}
        </Text>
      </Pressable>
    </View>
  );
}

interface RowProps {
  row: CategoryRow;
  /**
   * Must contain every id in `row.products`, because the card reads the product's fields without a
   * check. `categoryRows` ensures this if it was given the same map.
   */
  courses: Readonly<Record<number, CourseDetails>>;
  callbacks: Callbacks;
}

/**
 * Used if `numColumns` is missing, 0 or not a number: undefined becomes NaN and falls back to 4,
 * while "3" gives 3 cards.
 */
const usualColumns = 4;

/** A row with the first products of a category. */
export function CategoryProductsRow({ row, courses, callbacks }: RowProps) {
  const { sx } = useTheme();
  const { config } = useScreenOf("store");
  const { categoryName: name, categoryCustomName, categoryId, products } = row;
  // Together with `true` as the second argument below, this opens the page with the category's
  // filtered products instead of the general categories page.
  const target = { name, categoryCustomName, categoryId, shouldShowSubscriptionScreens: true } as const;
  return (
    <View>
      <Heading row={row} onViewAll={() => callbacks.navigateToCategories(target, true)} />
      <ListView
        horizontal
        showsHorizontalScrollIndicator={false}
        data={products.slice(0, Number(config?.numColumns) || usualColumns)}
        keyExtractor={String}
        renderItem={({ item: id }) => (
          <ProductCard id={id} product={courses[id]} onPress={callbacks.navigateToCourse} />
        )}
        contentContainerStyle={sx({ paddingHorizontal: 3 })}
      />
    </View>
  );
}

/** Horizontal space that a card needs in addition to its picture. */
const FRAME = 32;

/**
 * `flexShrink` makes a long category name give way, so that the link beside it keeps its place in
 * the row.
 */
const styles = StyleSheet.create({
  heading: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 16 },
  name: { flexShrink: 1 },
  link: { textTransform: "capitalize" },
});
