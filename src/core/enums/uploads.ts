import { fileChooseTypes, uploaderEvents } from "@/core/constants";
import type { ValueOf } from "./table";

export { maxLimits, uploadErrors, uploadErrors as UploadErrors, uploadTypes } from "@/core/constants";
export { fileChooseTypes };

/** Where the learner picks a file. */
export const FileChooseTypes = fileChooseTypes;
export type FileChooseTypes = ValueOf<typeof FileChooseTypes>;

/** Messages into a quiz or discussion page while it uploads a file. */
export const UploaderEvents = uploaderEvents;
export type UploaderEvents = ValueOf<typeof UploaderEvents>;
