/*
 * Lists the products of a community as cards with a price and a translated kind. The card type set
 * for products in the theme decides the layout: wide cards stand in one column, others in two. The
 * header comes from the page, and pressing a card opens the course. When there are no rows, the
 * load status decides what is shown instead.
 */
import type { ReactElement } from "react";
import { StyleSheet, View } from "react-native";
import { isWideKind, ProductBaseCard } from "@/catalog";
import { getLocalisedCurrency } from "@/core/utils";
import { courseType as kinds } from "@/courses";
import { useTranslation } from "@/i18n";
import { ListCollections } from "@/ui-mobile/collections";
import { DiscountBadge } from "@/ui-mobile/pricing";
import { Text } from "@/ui-mobile/text";
import { useEntityOf } from "@/ui-mobile/theme";
import type { CommunityProductRecord } from "../models";
import type { CommunityProps } from "../parts/CommunityAdapter";
import { MissingContent } from "./MissingContent";
import { useRefresh } from "./useRefresh";

/** Discount in whole percent, or 0 if the product has no price or no discount. */
export const getDiscountPercentage = (price = 0, discountPrice = 0): number =>
  price && discountPrice ? Math.round(((price - discountPrice) / price) * 100) : 0;

/**
 * Has three outcomes: no price or 0 shows the word for free, a price without a discount shows the
 * price alone, and a discount shows the reduced price with a badge. For a price of 500 and a
 * discount price of 400, it shows 400 and (500 - 400) / 500 = 20%.
 */
function Price({ price, discountPrice }: CommunityProductRecord) {
  const { t } = useTranslation("product");
  if (!price) return <Text category="s2">{t("free").toUpperCase()}</Text>;
  const currency = getLocalisedCurrency();
  if (!discountPrice) return <Text category="s2">{`${currency}${price}`}</Text>;
  return (
    <View style={styles.price}>
      <Text category="s2">{`${currency}${discountPrice}`}</Text>
      <DiscountBadge text={`${getDiscountPercentage(price, discountPrice)}% OFF`} />
    </View>
  );
}

/**
 * Returns a function because the kind is needed inside the row callback, where a hook must not be
 * called. The translation is fetched once here and reused for each row.
 */
function useKindName() {
  const { t } = useTranslation("common");
  // An unknown or missing kind gives an empty caption.
  return (kind?: number): string => {
    if (kind === kinds.COURSE) return t("course");
    if (kind === kinds.TEST) return t("mockTest");
    if (kind === kinds.BUNDLE) return t("bundle");
    return kind === kinds.TEST_SERIES ? t("testSeries") : "";
  };
}

interface CommunityProductsProps extends Pick<CommunityProps, "data" | "callbacks"> {
  header: ReactElement;
}

/** The products that give access to a community. */
export function CommunityProducts({ data, callbacks, header }: CommunityProductsProps) {
  const { component } = useEntityOf("products");
  // Besides the column count, this decides whether the price is also passed as the card's
  // description.
  const isWide = isWideKind(component);
  const nameOf = useKindName();
  const pulling = useRefresh(() => callbacks.refreshCommunity("products"));
  const { products: load } = data.communityLoads;
  return (
    <ListCollections
      renderData={data.communityProductsList}
      numColumns={isWide ? 1 : 2}
      keyExtractor={({ id }) => String(id)}
      ListHeaderComponent={header}
      ListEmptyComponent={<MissingContent load={load} retry={callbacks.fetchProducts} />}
      {...pulling}
      renderItemCallback={({ item }) => {
        // Used twice: as the text on the card and as the last argument of the navigation.
        const caption = nameOf(item.courseType);
        // A function rather than an element, because the card's slots receive something to call
        // when they draw.
        const drawPrice = () => <Price {...item} />;
        return (
          <View style={styles.product}>
            <ProductBaseCard
              cardType={component}
              variant="small"
              courseTitle={item.courseTitle}
              courseImageUrl={item.courseImageUrl}
              caption={caption}
              actionBarText={drawPrice}
              description={isWide ? drawPrice : undefined}
              onPress={() =>
                callbacks.navigateToCourse(item.courseSeoTitle, item.id, item.courseType, caption)
              }
            />
          </View>
        );
      }}
    />
  );
}

const styles = StyleSheet.create({
  price: { flexDirection: "row", alignItems: "center", gap: 4, flexWrap: "wrap" },
  product: { padding: 8 },
});
