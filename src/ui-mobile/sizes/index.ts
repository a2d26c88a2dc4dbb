export { moderateScale } from "./moderateScale";
export * from "./sizes";
