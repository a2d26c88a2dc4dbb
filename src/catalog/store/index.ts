export { MainContent as CategoryStoreContent } from "./category-based/MainContent";
export { HeroHeader } from "./HeroHeader";
