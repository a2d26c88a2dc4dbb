export type * from "./models";
export {
  getLessonDownloadData,
  isAnyDownloadAttempted,
  isAnyDownloadInProgress,
} from "./records/summaries";
