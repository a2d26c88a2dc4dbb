import type { ComponentProps } from "react";
import { communityPostTypeNamesMap } from "@/core/enums";
import { builtKey, useTranslation } from "@/i18n";
import { PostRow } from "@/newsfeed";
import { communityNavigation } from "../parts/communityNavigation";

interface KeptPostRowProps extends Pick<ComponentProps<typeof PostRow>, "mark" | "onRemove"> {
  post: { id: number; title?: string | null; featuredImage?: string | null; postTypeId?: number | null };
  communitySlug?: string | null;
  /** Called in addition to the navigation when the post is opened. */
  onOpen?: () => void;
}

/** List row for a community post that the learner has bookmarked or liked. */
export function KeptPostRow({ post, communitySlug, onOpen, ...row }: KeptPostRowProps) {
  const { t } = useTranslation("community");
  const { id, title, featuredImage, postTypeId } = post;
  const kind = communityPostTypeNamesMap[postTypeId ?? 0];
  const open = () => {
    communityNavigation.navigateToCommunityPostDetails(communitySlug ?? "", id, { hideNextAndPrev: true });
    onOpen?.();
  };
  return (
    <PostRow
      {...row}
      title={title}
      image={featuredImage}
      typeName={kind ? t(builtKey(kind)).toUpperCase() : ""}
      age=""
      iconColor="color-primary-500"
      onPress={open}
    />
  );
}
