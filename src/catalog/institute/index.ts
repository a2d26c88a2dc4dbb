export { InstitueThumbnail, type InstitueThumbnailProps } from "./InstitueThumbnail";
export { InstituteSheet } from "./InstituteSheet";
export { SchoolInfo, type SchoolInfoProps } from "./SchoolInfo";
