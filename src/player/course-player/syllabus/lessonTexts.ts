import type { TextKey } from "@/i18n";
import { lessonKind } from "@/ui-mobile/lesson-icons";

/** Translation key of the label that the syllabus shows for a lesson type. Some types have no label. */
export const lessonTag = (kind: number): TextKey<"player"> | undefined => lessonKind(kind).tag;

const units = [
  ["h", 3600, 24],
  ["m", 60, 60],
  ["s", 1, 60],
] as const;

/** Returns a text such as "1h 2m 5s", without the parts that are 0. */
export const durationText = (seconds: number): string =>
  units
    .map(([name, size, limit]) => [Math.floor(seconds / size) % limit, name] as const)
    .flatMap(([count, name]) => (count ? `${count}${name}` : []))
    .join(" ");
