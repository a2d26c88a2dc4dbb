export * from "./actionTypes";
export * from "./apiUrls";
export * from "./delivery";
export * from "./kinds";
export * from "./values";
