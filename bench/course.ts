/*
 * Measures how the length of a course affects the time until its first lesson shows. `openLong`
 * does the timing and rewrites the server's answer, and this code supplies the course's address
 * and a generated syllabus of the wanted length.
 */
import type { Browser } from "@playwright/test";
import type { SampleSchool } from "../sample-school/index";
import { openLong } from "./opening";

const LESSONS_OF_A_SECTION = 10;

const slides = JSON.stringify([{ src: "moss.mp4", src_type: 2, src_id: 5, state: 4, no_of_formats: 3 }]);

/**
 * Ids start at 1 and titles at 0: index 10 becomes lesson 11 in section 2, titled "Lesson 10 of
 * many". The count must be a multiple of ten, or the last lessons name a section that isn't in the
 * list.
 */
const syllabus = (count: number) => ({
  sections: Array.from({ length: count / LESSONS_OF_A_SECTION }, (_, index) => ({
    id: index + 1,
    title: `Section ${index}`,
  })),
  lessons: Array.from({ length: count }, (_, index) => ({
    id: index + 1,
    section_id: Math.floor(index / LESSONS_OF_A_SECTION) + 1,
    title: `Lesson ${index} of many`,
    lesson_type: 1,
    duration: 600,
    short_description: "Ten minutes outside",
    long_description: "<p>0:00 On the wall<br>4:30 Under the tree</p>",
    lesson_data: slides,
    pdf_file_name: "[]",
  })),
});

/** Compares the time until a course of 5,000 lessons shows its first row with the time for a course of 50 lessons. */
export const openLongCourse = (browser: Browser, url: string, school: SampleSchool): Promise<number> =>
  openLong(browser, url, school, {
    id: 1003,
    path: "/learn/home/field-biology/section/1/lesson/1",
    // The syllabus is spread last, so it replaces the sections and lessons of the sample course
    // and keeps its other fields.
    fill: (answer: object, count) => ({ ...answer, ...syllabus(count) }),
    first: "Lesson 0 of many",
    many: 5000,
    few: 50,
  });
