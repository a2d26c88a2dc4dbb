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
  /** Whether cards stand side by side, so that their frames need room. */
  hasNeighbours?: boolean;
  index?: number;
}

const room = { marginHorizontal: 1, marginVertical: 1 };

/** The card of a listed product; nothing for one that isn't known. */
export function ProductCell(props: ProductCellProps) {
  const { cell, config, courses, isCourseExpired, hasNeighbours, index } = props;
  const product = getCourseDataToRender(cell.productId, courses);
  if (!product) return null;
  return (
    <AllProductCards
      index={index}
      courseDetails={product}
      entity={cell.entity}
      customEntity={cell.customEntity}
      width={config.width}
      cardContainerStyle={
        hasNeighbours ? { ...room, ...config.cardContainerStyle } : config.cardContainerStyle
      }
      isCourseExpired={isCourseExpired?.(product.courseEpiryTime) ?? false}
      onCoursePress={props.onCoursePress}
      calculateCourseCompletion={props.calculateCourseCompletion}
      findTestStatus={props.findTestStatus}
    />
  );
}
