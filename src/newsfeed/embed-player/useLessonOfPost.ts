import { useRef } from "react";
import type { NewsfeedPost } from "@/catalog";
import { useStore } from "@/core/store";
import type { NewsfeedProps } from "../newsfeed-data/Newsfeed";

const isNamed = ({ id, slug }: NewsfeedPost, name: unknown) => slug === name || String(id) === String(name);

/** The post of the page. It stays while it is read once more, as after another page lay over the lesson. */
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

/** The lesson to which a post leads, and how the learner stands to it. */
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
    /** The platform has still to say whether the learner may play it. */
    isAccessAwaited: !hasAccessToPlay && ownership === "awaited",
  };
}
export type LessonOfPost = ReturnType<typeof useLessonOfPost>;
