export { Layout, type Level } from "./Layout";
