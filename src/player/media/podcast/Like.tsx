/*
 * Shows a like button for the lesson. The like comes from the store or, before the store knows it,
 * from the slide's parameters, and a press adds or removes it through the callbacks.
 */
import { likeContentTypes } from "@/core/constants";
import { useStore } from "@/core/store";
import { useShownFlag } from "@/ui-mobile/calls";
import { PlayerLikeButton } from "@/ui-mobile/player";
import type { SlideProps } from "../../core";

/** Like button for the lesson. Until the store has loaded the learner's like, `params.likeId` is used. */
export function Like({ params, callbacks }: SlideProps) {
  const { lessonId } = params;
  const { likedContentsMap } = useStore("selectLikedContentsMap");
  const known = likedContentsMap[likeContentTypes.LESSON]?.[lessonId];
  // Only `undefined` counts as not loaded. A stored null means that there is no like, so
  // `params.likeId` must not override it.
  const likeId = known === undefined ? params.likeId : known?.id;
  const [isLiked, flip] = useShownFlag(Boolean(likeId));
  const send = async () =>
    Boolean(await (likeId ? callbacks.removeLike?.(likeId, lessonId) : callbacks.addLike?.(lessonId)));
  return <PlayerLikeButton isLiked={isLiked} onPress={() => flip(send)} />;
}
