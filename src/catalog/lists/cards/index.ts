export { isWideKind, ProductBaseCard } from "./ProductBaseCard";
export * from "./productCards";
