export { Badge } from "./Badge";
export { type PriceRecord, Pricing, priceText } from "./Pricing";
export { Tooltip } from "./Tooltip";
