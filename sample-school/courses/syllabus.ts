/*
 * Turns the drafts of each course into complete lessons with ids. `syllabusOf` picks a product's
 * sections, numbers their drafts across section borders and lets `place` fill in the remaining
 * fields. It builds new records on each call, and their ids stay the same as long as the order of
 * the drafts does.
 */
import type { Product } from "../catalog/data";
import { hasLessons } from "../catalog/kinds";
import { quizzes } from "../exams/quizzes";
import { liveClasses } from "../live/classes";
import { botany } from "./botany";
import { exam } from "./exercises";
import { fieldBiology } from "./fieldBiology";
import { astronomy, dripping, episodes, few, paper, type Sections, single, weather } from "./otherCourses";
import { type Draft, encrypted, film, type LessonRecord, sheet, sound } from "./slides";

export interface Section {
  id: number;
  title: string;
}

export interface Syllabus {
  sections: Section[];
  lessons: LessonRecord[];
}

/**
 * Must stay above `written`, whose initializer calls `testSections`, which reads this constant.
 */
const trial = { is_trial: true };

const kitchen: Sections = [
  [
    "Bread",
    [
      encrypted(film("Why It Rises", "Rises.mp4", 90)),
      sheet("Ratios", "Ratios.pdf"),
      sound("The Crust", "Sounds of a crust.mp3", 90),
    ],
  ],
  [
    "Two hundred experiments",
    Array.from({ length: 200 }, (_, index) => film(`Experiment ${index + 1}`, `Short ${index + 1}.mp4`, 45)),
  ],
  ["Live", liveClasses],
];

/**
 * An empty list means a course without sections. That differs from a missing entry, for which
 * `sectionsOf` uses `few`.
 */
const written: Record<number, Sections> = {
  1001: weather,
  1002: astronomy,
  1003: fieldBiology,
  1004: dripping,
  1005: paper,
  1007: kitchen,
  1010: botany,
  1014: single("Seven Knots"),
  1016: [],
  1017: [],
  1019: single("What a Page Is"),
  1301: episodes,
  3001: testSections(["Cells", "Nothing yet", "Plants", "Animals"], [2, 0, 4, 6], 6101),
  3002: testSections(["Chemistry"], [5], 6201),
};

/** A test series has one test in each lesson. */
function testSections(titles: string[], counts: number[], firstQuiz: number): Sections {
  // The counter runs on across sections. For product 3001, Cells gets quizzes 6101 and 6102, the
  // second section none, Plants 6103 to 6106 and Animals 6107 to 6112.
  let next = firstQuiz;
  return titles.map((title, index) => [
    title,
    Array.from({ length: counts[index] }, () => {
      const quiz = next++;
      const name = quizzes.find(({ id }) => id === quiz)?.title ?? title;
      return exam(name, quiz, quiz === 6201 ? trial : {});
    }),
  ]);
}

/**
 * The order of the fields matters: a draft overrides the defaults above it, but not the numbered
 * slides and the section below it. The first slide of lesson 1003001 gets the `src_id` 10030011.
 */
const place = (draft: Draft, id: number, section_id: number): LessonRecord => ({
  duration: 0,
  short_description: "",
  long_description: null,
  tag: null,
  is_trial: false,
  hide_lesson: false,
  like_count: 0,
  attachments: [],
  quiz_id: null,
  resource_lesson_id: null,
  thumbnail_file_name: null,
  id,
  ...draft,
  slides: draft.slides.map((slide, index) => ({ ...slide, src_id: (draft.id ?? id) * 10 + index + 1 })),
  section_id,
});

type Asked = Pick<Product, "id" | "title" | "course_type">;

const sectionsOf = ({ id, title, course_type }: Asked): Sections =>
  hasLessons(course_type) ? (written[id] ?? few(title)) : [];

/**
 * Assigns ids to sections and lessons. They begin with the product's id: the first section of product 1003 has the id
 * 10031, and its first lesson has the id 1003001.
 */
export function syllabusOf(product: Asked): Syllabus {
  const sections = sectionsOf(product);
  // Advances only for drafts without an id of their own, because `??` skips `next++` otherwise.
  let next = product.id * 1000 + 1;
  const lessons = sections.flatMap(([, drafts], index) =>
    drafts.map((draft) => place(draft, draft.id ?? next++, product.id * 10 + index + 1)),
  );
  // Uses the same formula as the lessons' `section_id` above. `curriculumOf` matches the two, so
  // they must change together.
  return {
    sections: sections.map(([title], index) => ({ id: product.id * 10 + index + 1, title })),
    lessons,
  };
}
