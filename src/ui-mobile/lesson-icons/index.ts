export { CategoryThumbnail } from "./CategoryThumbnail";
export { lessonKind } from "./lessonKinds";
export { getIcons, getLessonTypeText } from "./lessons";
export { getPostTypeItemRenderer } from "./posts";
export { ThumbnailCard } from "./ThumbnailCard";
