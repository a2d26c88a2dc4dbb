import { fileChooseTypes, uploaderEvents } from "@/core/constants";
import type { ValueOf } from "./table";

export { maxLimits, uploadErrors, uploadErrors as UploadErrors, uploadTypes } from "@/core/constants";
export { fileChooseTypes };

export const FileChooseTypes = fileChooseTypes;
export type FileChooseTypes = ValueOf<typeof FileChooseTypes>;

/** Messages that the web pages for quizzes and discussions receive while the app uploads a file for them. */
export const UploaderEvents = uploaderEvents;
export type UploaderEvents = ValueOf<typeof UploaderEvents>;
