export { Badge, type BadgeProps } from "./Badge";
export { type PriceRecord, Pricing, priceText } from "./Pricing";
export { Tooltip, type TooltipProps } from "./Tooltip";
