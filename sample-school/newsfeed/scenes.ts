/*
 * Test scenarios that add posts, likes or bookmarks to a school, joined with the layout scenarios
 * from `formScenes`. They append to the school's arrays and take new ids either from a free range
 * or from the school's own counters, so that they don't clash with existing entries.
 */
import { template } from "../config/scenes";
import type { Scene } from "../kernel/scenes";
import { newsfeedFormScenes } from "./formScenes";
import { createPosts, embedded, film, playlistTypes } from "./posts";
import { keptPost } from "./routes";

const liveCount = 6;
/**
 * Films have ids from 9400 and work sheets from 9500, so 9450 to 9455 are free. Their positions,
 * 50 to 55, have no product, so live films open without a course or lesson.
 */
const firstId = 9_450;

const rails = { showRecentlyPlayed: true, showRecentlyAdded: true, showPopular: true, sectionItemsLength: 5 };
const showRails = template(({ template: variants, screen }) => {
  const entry = { header: { order: [], list: {} }, content: [], config: rails };
  variants.newsfeedCourseDetailsSections = { variant: "sectionsMultiList" };
  variants.newsfeedCourseDetailsLessons = { variant: "lessonsGridList" };
  screen.newsfeedCourseDetailsSections = {
    courseEmbedVideoPlaylist: entry,
    courseEmbedPodcasts: entry,
  } as never;
});

export const newsfeedScenes: Scene[] = [
  ...newsfeedFormScenes,
  {
    name: "live-films",
    shows: "six films of the newsfeed that are live now",
    set: (school) => {
      // Creates the films again, because another test scenario may have removed them.
      const films = createPosts(school.startedAt).filter((post) => post.post_type_id === film);
      // There are only four films, so the fifth and sixth live ones repeat the first two under new
      // ids and slugs. The first has no picture, and `%23` in the title is an encoded "#".
      const live = Array.from({ length: liveCount }, (_, index) => ({
        ...films[index % films.length],
        id: firstId + index,
        slug: `live-${index + 1}`,
        title: `Live from the field %23${index + 1}`,
        featured_image: index ? films[index % films.length].featured_image : null,
        published_at: new Date(school.startedAt).toISOString(),
        isLive: true,
      }));
      school.posts.push(...live);
    },
  },
  {
    name: "course-playlists",
    shows:
      "a course in a post as a playlist and one as podcasts, with all that can stand above their sections",
    set: (school) => {
      showRails(school);
      // The post can be missing, for instance after the scenario that empties the feed; then only
      // the layout changes.
      const post = school.posts.find(({ post_type_id }) => post_type_id === embedded);
      if (!post) return;
      // The ids become 12100 and 12400. Both end in 00, so `contentDetails` picks the first
      // product of each type, 1003 and 1301.
      const posts = playlistTypes.map(({ id, type_name }) => ({
        ...post,
        id: id * 100,
        post_type_id: id,
        slug: type_name.toLowerCase(),
        title: type_name,
      }));
      school.posts.push(...posts);
    },
  },
  {
    name: "many-likes",
    shows: "a learner who likes forty posts",
    set: (school) => {
      // Forty likes make exactly two pages in the list of liked posts.
      const posts = school.posts.filter((post) => post.published_at).slice(0, 40);
      school.likes.list.push(
        ...posts.map(({ id }) => ({
          id: school.likes.next++,
          user_id: 101,
          content_id: id,
          content_type: 1,
        })),
      );
    },
  },
  {
    name: "many-bookmarks",
    shows: "a learner who keeps forty posts",
    set: ({ posts, notebooks }) => {
      const kept = posts.filter((post) => post.published_at).slice(0, 40);
      const entries = kept.map(({ id, published_at }) => ({
        id: notebooks.next++,
        user_id: 101,
        product_type: keptPost,
        post_id: id,
        created_at: published_at ?? "",
      }));
      notebooks.entries.push(...entries);
    },
  },
];
