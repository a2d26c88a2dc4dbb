import type { IconKey } from "@/assets";
import type { TextKey, Translate } from "@/i18n";
import { lessonsType } from "@/ui-mobile/enums";

type Tag = TextKey & `product:lessonTags.${string}`;

interface Kind {
  icon?: IconKey;
  tag?: Tag;
}

const kinds = new Map<number, Kind>([
  [lessonsType.VIDEO, { icon: "video", tag: "product:lessonTags.video" }],
  [lessonsType.SLIDE, { icon: "film", tag: "product:lessonTags.slide" }],
  [lessonsType.SCORM_TINCAN, { icon: "code", tag: "product:lessonTags.scorm" }],
  [lessonsType.TEST, { icon: "questionmarkCircular", tag: "product:lessonTags.quiz" }],
  [lessonsType.PDF, { icon: "fileText", tag: "product:lessonTags.pdf" }],
  [lessonsType.LIVE, { icon: "video", tag: "product:lessonTags.live" }],
  [lessonsType.AUDIO, { icon: "headphones", tag: "product:lessonTags.audio" }],
  [lessonsType.ARTICLE, { icon: "bookOpen", tag: "product:lessonTags.article" }],
  [lessonsType.TAVO_LIVE, { icon: "video" }],
  [lessonsType.ASSIGNMENT, { icon: "questionmarkCircular", tag: "product:lessonTags.assignment" }],
  [lessonsType.CODE, { icon: "quorin", tag: "product:lessonTags.codingChallenge" }],
]);

/** The icon of a kind of lesson, as a key of `iconConstants`. Servers also send the kind as a text. */
export const getIcons = (lessonType: unknown): IconKey =>
  kinds.get(Number(lessonType))?.icon ?? "alertCircular";

/** What a kind of lesson is called; a kind without a name of its own counts as a video. */
export const getLessonTypeText = (lessonType: unknown, translate: Translate): string =>
  translate(kinds.get(Number(lessonType))?.tag ?? "product:lessonTags.video");
