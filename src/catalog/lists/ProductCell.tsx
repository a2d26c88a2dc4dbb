import { useRailWidth } from "@/ui-mobile/column";
import { mediaCardThumbnailWidth } from "@/ui-mobile/sizes";
import type { SxStyle } from "@/ui-mobile/theme";
import { AllProductCards } from "./AllProductCards";
import type { CardCell } from "./listRows";
import type { ContentConfig, ListedProduct, OnCoursePress, ProductRules } from "./models";
import { getCourseDataToRender } from "./renderData";

/** What the cards of a list have in common. */
export interface CardSource extends Partial<ProductRules> {
  /** By id. */
  courses?: Readonly<Record<number, ListedProduct | undefined>>;
  isCourseExpired?: (endDate: ListedProduct["courseEpiryTime"]) => boolean;
  onCoursePress?: OnCoursePress;
}

interface ProductCellProps extends CardSource {
  cell: CardCell;
  config: ContentConfig;
  /** Of the card's frame. */
  frame?: SxStyle;
  /** How many share the width of the list; none in a strip that scrolls sideways. */
  columns?: number;
  index?: number;
}

/** Of a list and its cards, about: a picture may be a little higher than it had to. */
const MARGINS = 16;

/** The card of a listed product; nothing for one that isn't known. */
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
