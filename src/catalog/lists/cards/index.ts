export { ProductBaseCard } from "./ProductBaseCard";
export * from "./productCards";
