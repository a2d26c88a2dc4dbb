import { useRailWidth } from "@/ui-mobile/column";
import { mediaCardThumbnailWidth } from "@/ui-mobile/sizes";
import type { SxStyle } from "@/ui-mobile/theme";
import { AllProductCards } from "./AllProductCards";
import type { CardCell } from "./listRows";
import type { ContentConfig, ListedProduct, OnCoursePress, ProductRules } from "./models";
import { getCourseDataToRender } from "./renderData";

/** Props that all cards of a list share. */
export interface CardSource extends Partial<ProductRules> {
  /** Products by id. */
  courses?: Readonly<Record<number, ListedProduct | undefined>>;
  isCourseExpired?: (endDate: ListedProduct["courseEpiryTime"]) => boolean;
  onCoursePress?: OnCoursePress;
}

interface ProductCellProps extends CardSource {
  cell: CardCell;
  config: ContentConfig;
  frame?: SxStyle;
  /** Number of columns in the list. Undefined in a horizontal list. */
  columns?: number;
  index?: number;
}

/** Approximate sum of the margins to the left and right of a card's picture. */
const MARGINS = 16;

export function ProductCell(props: ProductCellProps) {
  const { cell, config, courses, isCourseExpired, frame, columns, index } = props;
  const room = useRailWidth();
  const product = getCourseDataToRender(cell.productId, courses);
  if (!product) return null;
  return (
    <AllProductCards
      index={index}
      courseDetails={product}
      entity={cell.entity}
      customEntity={cell.customEntity}
      width={config.width ?? (columns ? undefined : mediaCardThumbnailWidth.MEDIUM)}
      thumbnailWidth={columns && room / columns - MARGINS}
      cardContainerStyle={frame}
      isCourseExpired={isCourseExpired?.(product.courseEpiryTime) ?? false}
      onCoursePress={props.onCoursePress}
      calculateCourseCompletion={props.calculateCourseCompletion}
      findTestStatus={props.findTestStatus}
    />
  );
}
