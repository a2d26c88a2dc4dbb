import { type IconName, iconConstants } from "@/assets";
import { getDisplayTimeInMinSec } from "@/core/utils";
import type { TextKey } from "@/i18n";
import { lessonKind } from "@/ui-mobile/lesson-icons";
import type { Hit } from "../models/search";

/** The name and icon for the type of a found lesson. */
export function kindOfHit({ lessonType }: Hit): { name: TextKey<"product">; icon: IconName } {
  const { foundName = "product:lessonTags.video", foundIcon = "alertCircular" } = lessonKind(lessonType);
  return { name: foundName, icon: iconConstants[foundIcon] };
}

/** For example "1h 5m 9s". Empty for a lesson without a duration. */
export const durationOfHit = ({ duration }: Hit): string =>
  duration ? getDisplayTimeInMinSec(duration).trim() : "";
