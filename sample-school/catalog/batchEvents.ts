/*
 * Turns a fixed table of live classes into calendar events, placed in time by their distance from
 * the server's start. Title, section and course come from the lesson that each row names.
 */
import { findLesson } from "../courses/lessons";
import type { Call } from "../kernel/routes";

const day = 24 * 3_600_000;

/** Live classes of a learning group, with the number of days from the server's start to each class. */
const classes: [lesson: number, days: number][] = [
  [1_003_001, -20],
  [1_003_003, -17],
  [1_003_004, -13],
  [1_003_005, -10],
  [1_003_006, -6],
  [1_003_009, -5],
  [1_010_001, -3],
  [1_010_004, -1],
  [1_003_046, 1],
  [1_003_047, 3],
  [1_010_008, 9],
];
/**
 * The rows have to stay in order of time, because the dashboard of a group takes the finished
 * classes from the front of this list.
 */
export function eventsOf({ school }: Call) {
  return classes.flatMap(([id, days], index) => {
    const found = findLesson(school, id);
    // A class whose lesson isn't found is left out. The ids of the others don't shift, as they
    // depend on the row's position in the table.
    if (!found) return [];
    const { product, lesson } = found;
    const begins = school.startedAt + days * day;
    return {
      id: 1_701_000 + index,
      title: lesson.title,
      occurs_at: new Date(begins).toISOString(),
      ends_at: new Date(begins + 3_600_000).toISOString(),
      magnet_id: id,
      lesson_id: id,
      lesson_title: lesson.title,
      lesson_type: lesson.lesson_type,
      section_id: lesson.section_id,
      author_id: 1,
      author_name: "Ada Brook",
      author_photo: "{{CDN_BASE_URL}}/people/1.png",
      course_id: product.id,
      seo_title: product.seo_title,
      course_type: product.course_type,
      course_title: product.title,
    };
  });
}
