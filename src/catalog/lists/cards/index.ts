export { ProductBaseCard, type ProductBaseCardProps } from "./ProductBaseCard";
export * from "./productCards";
