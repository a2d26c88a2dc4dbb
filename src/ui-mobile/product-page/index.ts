export { CountDownToLive, type CountDownToLiveProps, remainingText } from "./CountDownToLive";
export { LabelActionRow } from "./LabelActionRow";
export { ProductDescription, type ProductDescriptionProps } from "./ProductDescription";
