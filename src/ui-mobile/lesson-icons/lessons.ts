import type { IconKey } from "@/assets";
import type { Translate } from "@/i18n";
import { lessonKind } from "./lessonKinds";

/** The icon of a kind of lesson, as a key of `iconConstants`. */
export const getIcons = (lessonType: unknown): IconKey => lessonKind(lessonType).icon ?? "alertCircular";

/** The translated name of a kind of lesson. Some kinds have no name of their own, and are called "video". */
export const getLessonTypeText = (lessonType: unknown, translate: Translate): string =>
  translate(lessonKind(lessonType).name ?? "product:lessonTags.video");
