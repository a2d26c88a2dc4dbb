/*
 * Tests the store's product list and the lesson search through requests to a sample school that is
 * really started. One server and one learner's token, both set in beforeAll, serve all tests here,
 * so a test that changed data would affect those after it.
 */
import { type SampleSchool, startSampleSchool } from "../index";
import { createClient } from "../testClient";

let school: SampleSchool;
let token: string;
const ask = async (method: string, path: string, body?: unknown) =>
  (await createClient(school).ask(method, `/learner/${path}`, { body, token })).body;

beforeAll(async () => {
  school = await startSampleSchool();
  token = (await createClient(school).signIn("learner@lumen.school")).token;
});
afterAll(() => school.close());

interface Listed {
  id: number;
  course_type: number;
  lesson_count: number;
}
/**
 * Keeps the ids of courses that have lessons, in the order of the answer. The comparisons below
 * therefore check the order too.
 */
const coursesOf = (list: Listed[]) =>
  list.filter((one) => one.course_type === 1 && one.lesson_count).map(({ id }) => id);

test("the store lists products that the learner doesn't own, and the numbers that the app's tests expect", async () => {
  const { courses, enrolled_courses } = await ask("GET", "v17/courses/?school_id=7");
  expect(coursesOf(courses)).toEqual([1001, 1002, 1008, 1010, 1011, 1012, 1013, 1014]);
  // A course without an exam date counts as running.
  const isRunning = ({ exam_date }: { exam_date: string | null }) =>
    !exam_date || Date.parse(exam_date) > Date.now();
  const bought = enrolled_courses.filter(
    (one: { activation_type: number; exam_date: string | null }) =>
      one.activation_type === 2 && isRunning(one),
  );
  expect(coursesOf(bought.map(({ course }: { course: Listed }) => course))).toEqual([1003, 1004, 1005, 1007]);
});

test.each([
  ["cell", {}, 25],
  ["cloud", { bundle_id: 4002 }, 25],
  ["zzzz", {}, 0],
])("a search for %s returns lessons page by page", async (keyword, more, total) => {
  // `page` is the number of hits to skip, not a page number: with 25 hits and 20 skipped, 5
  // remain.
  const search = { type: 1, keyword, page_size: 10, page: 20, ...more };
  const { hits } = (await ask("POST", "v1/search", { search })).message;
  expect([hits.total.value, hits.hits.length]).toEqual([total, total ? 5 : 0]);
});
