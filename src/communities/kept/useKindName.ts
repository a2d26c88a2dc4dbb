import { iconConstants } from "@/assets";
import { builtKey, useTranslation } from "@/i18n";
import { communityPostTypeNamesMap, communityPostTypes } from "@/ui-mobile/enums";

/** The glyphs of the kinds of posts. */
export const kindIcons: Readonly<Record<number, string>> = {
  [communityPostTypes.ARTICLE]: iconConstants.fileText,
  [communityPostTypes.POLL]: iconConstants.analytics,
  [communityPostTypes.TEXT]: iconConstants.message,
  [communityPostTypes.MARKDOWN]: iconConstants.lines,
};

/** What a post is; empty for kinds that the app doesn't know. */
export function useKindName() {
  const { t } = useTranslation("community");
  return (typeId?: number): string => {
    const name = communityPostTypeNamesMap[typeId ?? 0];
    return name ? t(builtKey(name)).toUpperCase() : "";
  };
}
