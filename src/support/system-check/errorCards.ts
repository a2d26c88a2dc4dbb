import { troubleShootErrorLabels } from "@/core/enums";
import { builtKey } from "@/i18n";

/** Number of advice texts for each error code of the diagnosis. */
const adviceCounts: Record<number, number> = { 1: 3, 2: 4, 3: 4, 4: 5, 5: 2, 6: 2, 11: 3, 12: 1 };

const advice = (name: string, count: number) =>
  Array.from({ length: count }, (_, index) => builtKey(`${name}.info_${index + 1}`));

/** Returns the translation keys that explain an error and its solutions. */
export function errorCard(code: number, isVideoFailed: boolean) {
  const label = troubleShootErrorLabels[code];
  if (label && adviceCounts[code])
    return {
      heading: builtKey(label),
      description: builtKey(`${label}_description`),
      lines: advice(`${label}_info`, adviceCounts[code]),
    };
  if (!isVideoFailed) return undefined;
  return {
    heading: builtKey("testVideoPlayFailed"),
    description: builtKey("testVideoPlayErrorDesc"),
    lines: advice("testVideoErrorInfo", 5),
  };
}
export type ErrorCard = NonNullable<ReturnType<typeof errorCard>>;
