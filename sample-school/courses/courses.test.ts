/*
 * Runs requests against a real sample school and checks the answers, from finding a course and
 * fetching its files to storing what a learner does. Both tests share one school and one signed-in
 * learner, so changes persist from step to step, and the expected lists build on the records that
 * exist at the start.
 */
import { type SampleSchool, startSampleSchool } from "../index";
import { createClient } from "../testClient";

let school: SampleSchool;
let token: string;
/**
 * Reads `school` and `token` at the time of the call, so it works only after `beforeAll` has set
 * both.
 */
const ask = (method: string, path: string, body?: unknown) =>
  createClient(school).ask(method, `/learner/${path}`, { body, token });

beforeAll(async () => {
  school = await startSampleSchool();
  token = (await createClient(school).signIn("learner@lumen.school")).token;
});
afterAll(() => school.close());

test("a course is found by its name, and its files are at the URLs that the app expects", async () => {
  const found = await ask("GET", "v17/courses/course_ids?seo_title[]=field-biology");
  expect(found.body).toEqual([{ id: 1003, course_type: 1, seo_title: "field-biology" }]);
  const { body } = await ask("GET", "v17/courses/1003");
  expect(body).toMatchObject({ is_bought: true, is_free: false });
  const [video, sheet] = body.lessons;
  // Switches from the trial folder to the paid one and cuts at "*", which also drops the
  // signature; what remains ends with a slash.
  const folder = body.content_signed_url.replace("/trial/", "/paid/").split("*")[0];
  const read = async (path: string) => {
    // `encodeURI` escapes the spaces in file names but keeps the slashes between folders.
    const response = await fetch(folder + encodeURI(path));
    return [response.status, (await response.text()).slice(0, 5)];
  };
  expect(await read(`${video.id}/audio_video/Ninety seconds_uenc/stream.mpd`)).toEqual([200, "<?xml"]);
  expect(await read(`${sheet.id}/Packing list_uenc.pdf`)).toEqual([200, "%PDF-"]);
  expect((await ask("GET", "v17/courses/course_ids?seo_title[]=gone")).status).toBe(404);
});

test("completed lessons, reviews and free courses of a learner are stored", async () => {
  const finished = async () =>
    (await ask("GET", "v4/stats")).body.stats.map((one: { lesson_id: number }) => one.lesson_id);
  await ask("POST", "v4/stats", { lesson_id: 1003004 });
  // The first three ids are there from the start; the new one goes to the end.
  expect(await finished()).toEqual([1003001, 1003002, 1019001, 1003004]);
  await ask("DELETE", "v4/stats/1003001");
  expect(await finished()).toEqual([1003002, 1019001, 1003004]);

  // The course starts with 12 approved reviews. The new one waits with status 0 and isn't counted,
  // so ten per page still make two pages.
  const { body } = await ask("POST", "v6/reviews", { course_id: 4002, comment: "Stars!", rating: 4.5 });
  const reviews = await ask("GET", "v6/reviews?course_id=4002&page=2&per_page=10");
  expect(reviews.body).toMatchObject({
    my_review: { id: body.id, comment: "Stars!", approve_status: 0 },
    summary: { page_number: 2, total_matched_pages: 2, total_matched_records: 12 },
  });

  const isBought = async () => (await ask("GET", "v17/courses/access_data/1001")).body.is_bought;
  expect(await isBought()).toBe(false);
  await ask("PATCH", "v17/courses/1001", { is_enrolled: true });
  expect(await isBought()).toBe(true);

  const lesson = async () =>
    (await ask("GET", "v17/courses/1003")).body.lessons.find((one: { id: number }) => one.id === 1003014);
  // The lesson has no likes of its own, so the count shows just this one.
  const user_like = { content_id: 1003014, content_type: 3 };
  const like = (await ask("POST", "v9/user_likes", { user_like })).body.user_like;
  expect(await lesson()).toMatchObject({ like_id: like.id, like_count: 1 });
  await ask("DELETE", `v9/user_likes/${like.id}`, { content_type: 3 });
  expect(await lesson()).toMatchObject({ like_id: null, like_count: 0 });
});
