export {
  Bookmark,
  IconPress,
  PlayerIcon,
  PlayerLikeButton,
  PlayPauseOpen,
  type PlayPauseOpenProps,
  SeekButton,
  SkipButton,
  UpNext,
} from "./buttons";
export { CompletedLessonIndicator } from "./CompletedLessonIndicator";
export { DownloadProgress } from "./DownloadProgress";
export { DiscussionAvatar, DiscussionListFooter, ReplyCountComponent } from "./discussionParts";
export { PlayerProgressBar, type PlayerProgressBarProps } from "./PlayerProgressBar";
export { PlayerTabBar, playerTabOptions } from "./PlayerTabBar";
export { PlayerContainer, PlayerLoader, SwipeFromBottomIndicator } from "./surfaces";
export {
  PlayerHeader,
  type PlayerHeaderProps,
  PlayerSlideNumber,
  PlayerTabLabel,
  PlayerVideoProgressText,
  type PlayerVideoProgressTextProps,
  PlayTimeLeft,
} from "./texts";
export { BookmarkBar, ChapterBar } from "./timelineMarks";
