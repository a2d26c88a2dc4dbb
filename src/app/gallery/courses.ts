/*
 * Builds the sample courses that the gallery's cards and lists draw. Short tuples are turned into
 * full course objects once, at load, and the special courses and the long lists are derived from
 * those by copying and overriding fields. The id ranges are kept apart: 1 to 8 for the base
 * courses, 101 and 102 for the special ones, 1000 and up for generated ones.
 */
import { urls } from "@/core/constants";

export interface GalleryCourse {
  id: number;
  title: string;
  about: string;
  teacher: string;
  image: string | null;
  topic: string;
  price: string;
  /** The learner's progress in percent. Missing if the learner has not completed any lesson. */
  completion?: number;
}

/**
 * The order of the elements matters, since the mapping to courses destructures them by position.
 * Leaving out the last one gives a course whose completion is undefined.
 */
type Row = [title: string, about: string, teacher: string, topic: string, price: string, completion?: number];

const rows: Row[] = [
  [
    "Field Biology",
    "A year of looking closely at what grows near you",
    "Ada Brook",
    "Living things",
    "₹3,600",
    64,
  ],
  ["Reading the Weather", "Clouds, wind and one good guess a day", "Henrik Dahl", "Earth and sky", "Free"],
  ["Kitchen Chemistry", "Why bread rises and sauces split", "Ada Brook", "Living things", "₹2,100", 0],
  [
    "Everyday Portuguese",
    "A lesson a week, with homework at the bakery",
    "Beatriz Lemos",
    "Languages",
    "₹2,900",
    100,
  ],
  [
    "Field Astronomy",
    "Find your way round the night sky without an app",
    "Henrik Dahl",
    "Earth and sky",
    "₹2,400",
  ],
  [
    "Paper Engineering",
    "Fold, cut and glue things that hold your weight",
    "Ravi Menon",
    "Making things",
    "₹1,900",
    12,
  ],
  [
    "Drawing from Nature",
    "One pencil, one tree, forty quiet minutes",
    "Ada Brook",
    "Making things",
    "₹1,500",
  ],
  ["Plain Writing", "Say what you mean in half the words", "Grace Achieng", "Languages", "₹1,800", 35],
];

/**
 * Derives the file name of the cover from the title: "Field Biology" becomes "field-biology.svg".
 * Renaming a course therefore also changes the address of its picture.
 */
const coverOf = (title: string) =>
  `${urls.CDN_BASE_URL}/covers/${title.toLowerCase().replaceAll(" ", "-")}.svg`;

/** Courses of the sample school, for cards and lists. */
export const courses: readonly GalleryCourse[] = rows.map(
  ([title, about, teacher, topic, price, completion], place) => ({
    id: place + 1,
    title,
    about,
    teacher,
    topic,
    price,
    completion,
    image: coverOf(title),
  }),
);

/** A course whose texts are too long for most layouts, and a course without a picture. */
export const longCourse: GalleryCourse = {
  ...courses[0],
  id: 101,
  title: "An Introduction to the Extraordinarily Slow and Surprisingly Dramatic Lives of Mosses and Lichens",
  about:
    "Twelve months on one garden wall: how to find them, name them, draw them, and explain to your neighbours what you are doing there with a lens",
  teacher: "Dr. Wilhelmina Featherstonehaugh-Cholmondeley",
};
/**
 * Copied from "Kitchen Chemistry", so it keeps a completion of 0 and differs only in its id and
 * the null image.
 */
export const plainCourse: GalleryCourse = { ...courses[2], id: 102, image: null };

/**
 * Repeats the base courses in order until there are `count` of them; 0 gives an empty array. Ids
 * are unique only within one call, because each call starts at 1000 again.
 */
export const manyCourses = (count: number): GalleryCourse[] =>
  Array.from({ length: count }, (_, place) => {
    // The remainder wraps round the eight courses: place 8 takes the first one again and becomes
    // "Field Biology 9" with id 1008. The copy keeps the original cover, as the number is added to
    // the title only.
    const course = courses[place % courses.length];
    return { ...course, id: 1000 + place, title: `${course.title} ${place + 1}` };
  });
