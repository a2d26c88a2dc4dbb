import { type IconName, iconConstants } from "@/assets";
import { getDisplayTimeInMinSec } from "@/core/utils";
import type { TextKey } from "@/i18n";
import { lessonKind } from "@/ui-mobile/lesson-icons";
import type { Hit } from "../models/search";

export function kindOfHit({ lessonType }: Hit): { name: TextKey<"product">; icon: IconName } {
  const { foundName = "product:lessonTags.video", foundIcon = "alertCircular" } = lessonKind(lessonType);
  return { name: foundName, icon: iconConstants[foundIcon] };
}

/** The duration of a lesson as text, for example "1h 5m 9s". Empty if the lesson has no duration. */
export const durationOfHit = ({ duration }: Hit): string =>
  duration ? getDisplayTimeInMinSec(duration).trim() : "";
