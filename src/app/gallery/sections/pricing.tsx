/*
 * Shows badges by size, shape and tooltip, and prices with a discount, without one and at zero.
 * Everything is static, so the elements are built once when the module loads.
 */
import { Badge, Pricing } from "@/ui-mobile/pricing";
import { Row } from "../Row";
import type { GallerySection } from "../section";

/**
 * Builds the price object, with both discount arguments defaulting to 0. The localized texts are
 * plain interpolation without digit grouping: price(1000, 750, 25) gives "₹ 1000" and "₹ 750",
 * while price(1000) still carries "₹ 0" as its discount text.
 */
const price = (actualPrice: number, discountPrice = 0, discountPercentage = 0) => ({
  actualPrice,
  discountPrice,
  discountPercentage,
  localizedActualPrice: `₹ ${actualPrice}`,
  localizedDiscountPrice: `₹ ${discountPrice}`,
});

/**
 * In "Sizes" the value is the index plus one, so tiny shows 1 and giant shows 5.
 */
export const pricing: GallerySection = {
  title: "Prices",
  specimens: [
    {
      name: "Sizes",
      show: (
        <Row>
          {(["tiny", "small", "medium", "large", "giant"] as const).map((size, count) => (
            <Badge key={size} size={size} value={count + 1} />
          ))}
        </Row>
      ),
    },
    {
      name: "Shapes, filled and outlined",
      show: (
        <Row>
          {(["circle", "square", "rounded"] as const).map((shape) => (
            <Badge key={shape} shape={shape} value="12" />
          ))}
          {(["circle", "square", "rounded"] as const).map((shape) => (
            <Badge key={shape} shape={shape} value="12" isOutlineBadge />
          ))}
          <Badge value="0:45" shape="rounded" category="c1" />
        </Row>
      ),
    },
    {
      name: "With a note",
      show: (
        <Row>
          <Badge value={3} showToolTip tooltipValue="Three replies since yesterday" />
        </Row>
      ),
    },
    {
      name: "Prices",
      show: (
        <>
          <Pricing pricing={price(1000, 750, 25)} />
          <Pricing pricing={price(1000)} />
          <Pricing pricing={price(0)} />
        </>
      ),
    },
  ],
};
