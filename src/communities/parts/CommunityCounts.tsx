import { useTranslation } from "@/i18n";

/** "1 member", "2 members" and the same of posts. */
export function useCounts({ memberCount, postCount }: { memberCount: number; postCount: number }) {
  const { t } = useTranslation("community");
  return {
    members: `${memberCount} ${t("member", { count: memberCount })}`,
    posts: `${postCount} ${t("post", { count: postCount })}`,
  };
}
