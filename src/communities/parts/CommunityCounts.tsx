import { useTranslation } from "@/i18n";

/** Texts for the counts, such as "1 member" and "2 posts". */
export function useCounts({ memberCount, postCount }: { memberCount: number; postCount: number }) {
  const { t } = useTranslation("community");
  return {
    members: `${memberCount} ${t("member", { count: memberCount })}`,
    posts: `${postCount} ${t("post", { count: postCount })}`,
  };
}
