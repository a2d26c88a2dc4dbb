export {
  Bookmark,
  IconPress,
  PlayerIcon,
  PlayerLikeButton,
  PlayPauseOpen,
  SeekButton,
  SkipButton,
  UpNext,
} from "./buttons";
export { CompletedLessonIndicator } from "./CompletedLessonIndicator";
export { DownloadProgress } from "./DownloadProgress";
export { DiscussionAvatar, DiscussionListFooter, ReplyCountComponent } from "./discussionParts";
export { PlayerProgressBar } from "./PlayerProgressBar";
export { PlayerTabBar, playerTabOptions } from "./PlayerTabBar";
export { ScanDialog } from "./ScanDialog";
export { PlayerContainer, PlayerLoader, SwipeFromBottomIndicator } from "./surfaces";
export {
  PlayerHeader,
  PlayerSlideNumber,
  PlayerTabLabel,
  PlayerVideoProgressText,
  PlayTimeLeft,
} from "./texts";
export { BookmarkBar, ChapterBar } from "./timelineMarks";
