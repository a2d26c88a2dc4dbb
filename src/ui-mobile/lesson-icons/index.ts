export { CategoryThumbnail, type CategoryThumbnailProps } from "./CategoryThumbnail";
export { lessonKind } from "./lessonKinds";
export { getIcons, getLessonTypeText } from "./lessons";
export { getPostTypeItemRenderer, type PostPage, postKind } from "./postKinds";
export { useCorner } from "./useCorner";
