import { PurchasesNotice } from "../main-screen";
import type { ProductWidgetListProps } from "../widgets/models";
import { ProductWidgetList } from "../widgets/ProductWidgetList";

interface ScreenHeaderProps extends Omit<ProductWidgetListProps, "header"> {
  /** The header's configuration in the school's template. */
  header?: ProductWidgetListProps["header"] & { legacyProductsBanner?: boolean };
  isHome?: boolean;
}

/** The banner and the widgets that the school has configured above a screen's products. */
export function ScreenHeader({ header, isHome, ...widgets }: ScreenHeaderProps) {
  return (
    <>
      {header?.legacyProductsBanner && <PurchasesNotice namesMode={isHome} />}
      {header?.order?.length ? <ProductWidgetList header={header} {...widgets} /> : null}
    </>
  );
}
