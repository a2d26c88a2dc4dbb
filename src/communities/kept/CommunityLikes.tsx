/*
 * Shows the community posts that the learner has liked, using the newsfeed's general list with its
 * own row. The same content type selects the posts and is sent along when a like is removed, so
 * the two must match.
 */
import { likeContentTypes } from "@/core/constants";
import { useAppStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { LikedList } from "@/newsfeed";
import { KeptPage } from "./KeptPage";
import { KeptPostRow } from "./KeptPostRow";

const { COMMUNITY } = likeContentTypes;

export function CommunityLikes() {
  const { t } = useTranslation("community");
  const app = useAppStore();
  return (
    <KeptPage title={t("newsfeed:viewLikes")}>
      <LikedList
        kind={COMMUNITY}
        nothing={t("noLikes")}
        drawRow={(post) => (
          <KeptPostRow
            post={post}
            communitySlug={post.communitySlug}
            mark="like"
            onRemove={() => app.doRemoveLike(post.likeId, post.id, COMMUNITY)}
          />
        )}
      />
    </KeptPage>
  );
}
