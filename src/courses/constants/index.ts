export * from "./actionTypes";
export * from "./apiUrls";
export * from "./values";
