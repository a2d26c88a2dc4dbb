import type { IconKey } from "@/assets";
import { type LessonsType, lessonsType } from "@/core/enums";
import type { TextKey } from "@/i18n";

type ProductText = TextKey & `product:${string}`;

/** How the app shows a kind of lesson. If a field is undefined, the view uses its own default. */
export interface LessonKind {
  /** Icon in lists of a product's lessons. */
  icon: IconKey | undefined;
  name: ProductText | undefined;
  /** Icon in search results. */
  foundIcon: IconKey | undefined;
  foundName: TextKey<"product"> | undefined;
  /** Icon in a course's list of free lessons. */
  freeIcon: IconKey | undefined;
  /** Icon of a lesson that the learner hasn't completed yet. */
  openIcon: IconKey | undefined;
  /** Label in the player's syllabus. */
  tag: TextKey<"player"> | undefined;
}

const unnamed = { icon: undefined, name: undefined, foundIcon: undefined, foundName: undefined } as const;
const plain = { freeIcon: undefined, openIcon: undefined, tag: undefined } as const;

const kinds: Record<LessonsType, LessonKind> = {
  [lessonsType.VIDEO]: {
    icon: "video",
    name: "product:lessonTags.video",
    foundIcon: "video",
    foundName: "product:lessonTags.video",
    freeIcon: undefined,
    openIcon: undefined,
    tag: "lessonTag.video",
  },
  [lessonsType.SLIDE]: {
    icon: "film",
    name: "product:lessonTags.slide",
    foundIcon: "film",
    foundName: "product:lessonTags.slide",
    freeIcon: "film",
    openIcon: "film",
    tag: "lessonTag.slides",
  },
  [lessonsType.SCORM_TINCAN]: {
    icon: "code",
    name: "product:lessonTags.scorm",
    foundIcon: "code",
    foundName: "product:lessonTags.scorm",
    freeIcon: "code",
    openIcon: "code",
    tag: "lessonTag.scorm",
  },
  [lessonsType.TEST]: {
    icon: "questionmarkCircular",
    name: "product:lessonTags.quiz",
    foundIcon: "questionmarkCircular",
    foundName: "common:test",
    freeIcon: "graduationHat",
    openIcon: "graduationHat",
    tag: "lessonTag.quiz",
  },
  [lessonsType.PDF]: {
    icon: "fileText",
    name: "product:lessonTags.pdf",
    foundIcon: "fileText",
    foundName: "product:lessonTags.pdf",
    freeIcon: "fileText",
    openIcon: "fileText",
    tag: "lessonTag.pdf",
  },
  [lessonsType.LIVE]: {
    icon: "video",
    name: "product:lessonTags.live",
    foundIcon: "video",
    foundName: "product:lessonTags.live",
    freeIcon: undefined,
    openIcon: undefined,
    tag: "lessonTag.live",
  },
  [lessonsType.AUDIO]: {
    icon: "headphones",
    name: "product:lessonTags.audio",
    foundIcon: "headphones",
    foundName: "product:lessonTags.audio",
    freeIcon: "headphones",
    openIcon: "headphones",
    tag: "lessonTag.audio",
  },
  [lessonsType.ARTICLE]: {
    icon: "bookOpen",
    name: "product:lessonTags.article",
    foundIcon: "bookOpen",
    foundName: "product:lessonTags.article",
    freeIcon: "bookOpen",
    openIcon: "bookOpen",
    tag: "lessonTag.article",
  },
  [lessonsType.TAVO_LIVE]: {
    ...plain,
    icon: "video",
    name: undefined,
    foundIcon: "video",
    foundName: "product:lessonTags.video",
  },
  [lessonsType.ASSIGNMENT]: {
    ...unnamed,
    ...plain,
    icon: "questionmarkCircular",
    name: "product:lessonTags.assignment",
  },
  [lessonsType.CODE]: {
    ...unnamed,
    icon: "quorin",
    name: "product:lessonTags.codingChallenge",
    freeIcon: undefined,
    openIcon: "code",
    tag: undefined,
  },
  [lessonsType.ATTACHMENT_LESSON]: { ...unnamed, ...plain },
  [lessonsType.INVALID]: { ...unnamed, ...plain },
};

/**
 * Returns how the app shows a kind of lesson. The server sends some kinds as strings. For a kind that this
 * app doesn't know, the result is empty.
 */
export const lessonKind = (type: unknown): Partial<LessonKind> =>
  (kinds as Partial<Record<number, LessonKind>>)[Number(type)] ?? {};
