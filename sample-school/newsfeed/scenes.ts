import type { Scene } from "../kernel/scenes";
import { film } from "./posts";

const liveCount = 6;
const firstId = 9_450;

export const newsfeedScenes: Scene[] = [
  {
    name: "live-films",
    shows: "six films of the newsfeed that are live now",
    set: (school) => {
      const films = school.posts.filter((post) => post.post_type_id === film);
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
    name: "many-likes",
    shows: "a learner who likes forty posts",
    set: (school) => {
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
];
