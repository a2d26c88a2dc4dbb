import type { IconKey } from "@/assets";
import type { Translate } from "@/i18n";
import { lessonKind } from "./lessonKinds";

/** The icon of a kind of lesson, as a key of `iconConstants`. */
export const getIcons = (lessonType: unknown): IconKey => lessonKind(lessonType).icon ?? "alertCircular";

/** What a kind of lesson is called; a kind without a name of its own counts as a video. */
export const getLessonTypeText = (lessonType: unknown, translate: Translate): string =>
  translate(lessonKind(lessonType).name ?? "product:lessonTags.video");
