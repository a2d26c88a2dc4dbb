export { Badge } from "./Badge";
export { DiscountBadge } from "./DiscountBadge";
export { type PriceRecord, Pricing, priceText } from "./Pricing";
export { Tooltip } from "./Tooltip";
