export { InstitueThumbnail } from "./InstitueThumbnail";
export { SchoolInfo } from "./SchoolInfo";
