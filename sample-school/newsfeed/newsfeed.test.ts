/*
 * Checks through HTTP requests to a running sample school that the counts per post type agree with
 * the lists of posts.
 */
import { type SampleSchool, startSampleSchool } from "../index";
import { createClient } from "../testClient";

let school: SampleSchool;
const ask = (path: string) => createClient(school).ask("GET", `/learner/${path}`);

beforeAll(async () => {
  school = await startSampleSchool();
});
afterAll(() => school.close());

test("posts can be listed by type, and every type with a count has posts", async () => {
  const { post_counts } = (await ask("v10/post/post_types")).body;
  for (const { id, total_posts } of post_counts) {
    const { summary } = (await ask(`v10/post?post_type_id=${id}`)).body;
    expect(summary.total_matched_records).toBe(total_posts);
  }
  // The eight highlights and the four posts of the hall of fame, requested with the bracketed
  // parameter name.
  const { summary } = (await ask("v10/post?post_type_id[]=1&post_type_id[]=8")).body;
  expect(summary.total_matched_records).toBe(12);
});
