export { InstitueThumbnail, type InstitueThumbnailProps } from "./InstitueThumbnail";
export { SchoolInfo, type SchoolInfoProps } from "./SchoolInfo";
