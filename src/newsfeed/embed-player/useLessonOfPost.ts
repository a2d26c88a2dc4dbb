import { useRef } from "react";
import type { NewsfeedPost } from "@/catalog";
import { useStore } from "@/core/store";
import type { NewsfeedProps } from "../newsfeed-data/Newsfeed";

const isNamed = ({ id, slug }: NewsfeedPost, name: unknown) => slug === name || String(id) === String(name);

/**
 * The post whose lesson the page shows. The last value is kept while the post is reloaded, for example after
 * the learner returns from another page.
 */
function usePost({ data, route }: NewsfeedProps): NewsfeedPost | null {
  const { newsfeedPost: post } = data.newsfeedData;
  const held = useRef<NewsfeedPost | null>(null);
  if (post) held.current = post;
  if (held.current && !isNamed(held.current, route?.params?.postId)) held.current = null;
  return post ?? held.current;
}

export interface PostCourse {
  id?: number;
  seoTitle?: string;
  courseType?: number;
  isFree?: boolean;
}

/** The lesson that belongs to a post, and the learner's access to it. */
export function useLessonOfPost(props: NewsfeedProps) {
  const post = usePost(props);
  const store = useStore(
    "selectCurrentCourseDetails",
    "selectCurrentLessonDetails",
    "selectOwnership",
    "selectHasAccessToPlay",
    "selectIsCourseExpired",
  );
  const { hasAccessToPlay, ownership } = store;
  return {
    post,
    postCourse: post?.contentDetails?.course as PostCourse | undefined,
    isPodcast: Boolean(post?.postTypeName?.toLowerCase().includes("podcast")),
    course: store.currentCourseDetails,
    lesson: store.currentLessonDetails,
    hasAccessToPlay,
    isCourseExpired: store.isCourseExpired,
    /** True until the server has confirmed whether the learner may play the lesson. */
    isAccessAwaited: !hasAccessToPlay && ownership === "awaited",
  };
}
export type LessonOfPost = ReturnType<typeof useLessonOfPost>;
