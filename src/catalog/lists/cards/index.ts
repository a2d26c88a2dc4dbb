export { isWideKind, ProductBaseCard } from "./ProductBaseCard";
export { cardTypeOf, ProductCard } from "./productCards";
export { cardRules } from "./rules";
