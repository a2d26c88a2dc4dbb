import { builtKey, useTranslation } from "@/i18n";
import { communityPostTypeNamesMap } from "@/ui-mobile/enums";

/** What a post is; empty for kinds that the app doesn't know. */
export function useKindName() {
  const { t } = useTranslation("community");
  return (typeId?: number): string => {
    const name = communityPostTypeNamesMap[typeId ?? 0];
    return name ? t(builtKey(name)).toUpperCase() : "";
  };
}
