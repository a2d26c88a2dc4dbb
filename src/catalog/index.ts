export * from "./lists";
export type * from "./models/alerts";
export type * from "./models/categories";
export type * from "./models/posts";
export type * from "./models/pricing";
export type * from "./models/products";
export type * from "./models/search";
export type * from "./models/segments";
export * from "./search";
