export { flatten, isUnsafeName, type PathMap, unflatten } from "./flatten";
