import { View } from "react-native";
import { useTheme } from "@/ui-mobile/theme";
import { PurchasesNotice } from "../main-screen";
import type { ProductWidgetListProps } from "../widgets/models";
import { ProductWidgetList } from "../widgets/ProductWidgetList";

interface ScreenHeaderProps extends Omit<ProductWidgetListProps, "header"> {
  /** Of the school's screen. */
  header?: ProductWidgetListProps["header"] & { legacyProductsBanner?: boolean };
  isHome?: boolean;
}

/** What the school has put above a screen's products. */
export function ScreenHeader({ header, isHome, ...widgets }: ScreenHeaderProps) {
  const { sx } = useTheme();
  return (
    <>
      {header?.legacyProductsBanner && <PurchasesNotice namesMode={isHome} />}
      {header?.order?.length ? (
        // Widgets have margins of their own, which are not to add to those of the learner's products.
        <View style={isHome && sx({ marginHorizontal: -2 })}>
          <ProductWidgetList header={header} {...widgets} />
        </View>
      ) : null}
    </>
  );
}
