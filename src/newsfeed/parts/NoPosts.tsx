/*
 * Shows an illustration with a title and a message for a list without posts, with wording that
 * depends on whether a filter is set.
 */
import { useTranslation } from "@/i18n";
import { Illustration } from "@/ui-mobile/images";

interface NoPostsProps {
  title: string;
  message: string;
}

export const NoPosts = (texts: NoPostsProps) => <Illustration {...texts} />;

export function NoPostsOfType({ isFiltered }: { isFiltered: boolean }) {
  const { t } = useTranslation("newsfeed");
  return (
    <NoPosts
      title={t("emptyFeedTitle")}
      message={t(isFiltered ? "emptyFeedTypeMessage" : "emptyFeedMessage")}
    />
  );
}
