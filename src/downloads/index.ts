export { downloaderBundle } from "./bundles/downloaderBundle";
export type * from "./models";
export {
  getLessonDownloadData,
  isAnyDownloadAttempted,
  isAnyDownloadInProgress,
} from "./records/summaries";
