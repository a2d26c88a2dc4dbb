/** Components made of a few basic ones. */
export { KeyboardAvoidingView } from "react-native";
export { BottomScreenActionBar, CardBase } from "@/ui-mobile/cards";
export {
  Carousel,
  type CarouselProps as ICarousel,
  DuoToneImage,
  VirtualizedView,
} from "@/ui-mobile/carousel";
export {
  Back,
  ClearCache,
  GeneralNav,
  InviteAndEarnNav,
  SafeAreaStatusBar,
  TopNavForBackNavigation,
} from "@/ui-mobile/headers";
export { Illustration } from "@/ui-mobile/images";
export { GestureRecognizer } from "@/ui-mobile/kit";
export { ThumbnailCard } from "@/ui-mobile/lesson-icons";
export { Link, ListSelector, Tags } from "@/ui-mobile/links";
export { NoteBookCard } from "@/ui-mobile/notes";
export { Badge, Pricing, Tooltip } from "@/ui-mobile/pricing";
export {
  AccordInfo,
  CourseThumbnail,
  DetailsCard,
  EmptyComponent,
  ErrorComponent,
  FileChooser,
  ProfileThumbnail,
  RadioButtons,
  TextListItem,
  ToggleWithLabel,
} from "@/ui-mobile/states";
export { BackgroundThumbnail, Thumbnail } from "@/ui-mobile/thumbnails";
