import type { TextKey } from "@/i18n";
import { lessonsType } from "@/ui-mobile/enums";

const tags: Partial<Record<number, TextKey<"player">>> = {
  [lessonsType.VIDEO]: "lessonTag.video",
  [lessonsType.AUDIO]: "lessonTag.audio",
  [lessonsType.SLIDE]: "lessonTag.slides",
  [lessonsType.ARTICLE]: "lessonTag.article",
  [lessonsType.SCORM_TINCAN]: "lessonTag.scorm",
  [lessonsType.TEST]: "lessonTag.quiz",
  [lessonsType.PDF]: "lessonTag.pdf",
  [lessonsType.LIVE]: "lessonTag.live",
};

/** What a kind of lesson is called in the syllabus; some have no name there. */
export const lessonTag = (kind: number): TextKey<"player"> | undefined => tags[kind];

const units = [
  ["h", 3600, 24],
  ["m", 60, 60],
  ["s", 1, 60],
] as const;

/** "1h 2m 5s", without the parts that are 0. */
export const durationText = (seconds: number): string =>
  units
    .map(([name, size, limit]) => [Math.floor(seconds / size) % limit, name] as const)
    .flatMap(([count, name]) => (count ? `${count}${name}` : []))
    .join(" ");
