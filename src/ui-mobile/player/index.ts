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
export { DownloadProgress } from "./DownloadProgress";
export {
  BookmarkBar,
  ChapterBar,
  CompletedLessonIndicator,
  DiscussionAvatar,
  DiscussionListFooter,
  PlayerContainer,
  PlayerLoader,
  PlayerTabLabel,
  ReplyCountComponent,
  SwipeFromBottomIndicator,
} from "./marks";
export { PlayerProgressBar, type PlayerProgressBarProps } from "./PlayerProgressBar";
export { PlayerTabBar, playerTabOptions } from "./PlayerTabBar";
export {
  PlayerHeader,
  type PlayerHeaderProps,
  PlayerSlideNumber,
  PlayerVideoProgressText,
  type PlayerVideoProgressTextProps,
  PlayTimeLeft,
} from "./texts";
