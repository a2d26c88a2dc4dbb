import { StyleSheet, View } from "react-native";
import { lateView } from "@/ui-mobile/late-views";
import { topNavBar } from "@/ui-mobile/sizes";
import { usePlainState } from "@/ui-mobile/templates";
import { useScreenOf } from "@/ui-mobile/theme";
import { PurchasesNotice } from "../main-screen";
import type { ProductWidgetListProps } from "../widgets/models";
import { ProductWidgetList } from "../widgets/ProductWidgetList";
import type { HeroHeaderProps } from "./HeroHeader";
import type { StoreProps } from "./StoreFunction";

declare global {
  interface LateViews {
    heroHeader: HeroHeaderProps;
  }
}

// The hero header loads lazily, because few schools use it.
const HeroHeader = lateView("heroHeader");

interface ListHeaderProps extends Pick<ProductWidgetListProps, "onUIStateChange" | "currentCategoryId"> {
  /** True if there is a banner between the navigation bar and the list. The list then needs no space at its top. */
  isBelowBar: boolean;
}

/** The content above the products on the store page. It scrolls with them. */
export function ListHeaderComponent({ isBelowBar, ...widgets }: ListHeaderProps) {
  const { header } = useScreenOf("store");
  const hero = usePlainState(({ data }: StoreProps) => ({
    showHeader: Boolean(data.customerConfigHasHeroHeader),
    sharedUserName: data.userData.sharedUserName,
    customerConfig: data.customerConfigData,
  }));
  return (
    <View>
      {!isBelowBar && <View style={styles.spacer} />}
      {hero.showHeader && <HeroHeader {...hero} />}
      {header?.legacyProductsBanner && <PurchasesNotice namesMode />}
      {header?.order?.length > 0 && <ProductWidgetList header={header} {...widgets} />}
    </View>
  );
}

const styles = StyleSheet.create({ spacer: { height: topNavBar.HEIGHT } });
