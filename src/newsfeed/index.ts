export type * from "./models";
export { ArticleDetail } from "./post-details/ArticleDetail";
