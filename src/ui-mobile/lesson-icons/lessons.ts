import type { IconKey } from "@/assets";
import type { Translate } from "@/i18n";
import { lessonKind } from "./lessonKinds";

/** The icon of a kind of lesson, as a key of `iconConstants`. */
export const getIcons = (lessonType: unknown): IconKey => lessonKind(lessonType).icon ?? "alertCircular";

/** The name of a kind of lesson. Kinds without a name are called videos. */
export const getLessonTypeText = (lessonType: unknown, translate: Translate): string =>
  translate(lessonKind(lessonType).name ?? "product:lessonTags.video");
