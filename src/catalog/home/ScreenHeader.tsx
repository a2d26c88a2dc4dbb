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
  return (
    <>
      {header?.legacyProductsBanner && <PurchasesNotice namesMode={isHome} />}
      {header?.order?.length ? <ProductWidgetList header={header} {...widgets} /> : null}
    </>
  );
}
