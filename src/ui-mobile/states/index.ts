export { AccordInfo, type AccordInfoProps } from "./AccordInfo";
export { CourseThumbnail, type CourseThumbnailProps } from "./CourseThumbnail";
export { DetailsCard, type DetailsCardProps } from "./DetailsCard";
export { EmptyComponent, type EmptyComponentProps } from "./EmptyComponent";
export { ErrorComponent, type ErrorComponentProps } from "./ErrorComponent";
export { FileChooser, type FileChooserProps } from "./FileChooser";
export { ProfileThumbnail, type ProfileThumbnailProps } from "./ProfileThumbnail";
export {
  RadioButtons,
  type RadioButtonsHandle,
  type RadioButtonsProps,
  type RadioItem,
} from "./RadioButtons";
export { SignInFirst } from "./SignInFirst";
export { TextListItem, type TextListItemProps } from "./TextListItem";
export { ToggleWithLabel, type ToggleWithLabelProps } from "./ToggleWithLabel";
