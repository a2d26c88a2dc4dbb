import { iconConstants } from "@/assets";
import { getDisplayTimeInMinSec } from "@/core/utils";
import type { TextKey } from "@/i18n";
import { lessonsType } from "@/ui-mobile/enums";
import type { Hit } from "../models/search";

interface LessonKind {
  name: TextKey<"product">;
  icon: string;
}

const video: LessonKind = { name: "product:lessonTags.video", icon: iconConstants.video };

const kinds: Partial<Record<number, LessonKind>> = {
  [lessonsType.VIDEO]: video,
  [lessonsType.SLIDE]: { name: "product:lessonTags.slide", icon: iconConstants.film },
  [lessonsType.SCORM_TINCAN]: { name: "product:lessonTags.scorm", icon: iconConstants.code },
  [lessonsType.TEST]: { name: "common:test", icon: iconConstants.questionmarkCircular },
  [lessonsType.PDF]: { name: "product:lessonTags.pdf", icon: iconConstants.fileText },
  [lessonsType.LIVE]: { name: "product:lessonTags.live", icon: iconConstants.video },
  [lessonsType.AUDIO]: { name: "product:lessonTags.audio", icon: iconConstants.headphones },
  [lessonsType.ARTICLE]: { name: "product:lessonTags.article", icon: iconConstants.bookOpen },
  [lessonsType.TAVO_LIVE]: video,
};

export const kindOfHit = ({ lessonType }: Hit): LessonKind =>
  kinds[lessonType] ?? { ...video, icon: iconConstants.alertCircular };

/** Such as "1h 5m 9s"; empty for a lesson without a duration. */
export const durationOfHit = ({ duration }: Hit): string =>
  duration ? getDisplayTimeInMinSec(duration).trim() : "";
