/*
 * Checks uploads over real HTTP against one school that is started for all tests here, so whatever
 * a test stores is still there for the next. The sign helper asks for an upload address, and the
 * tests then use that address or check when it is refused.
 */
import { type SampleSchool, startSampleSchool } from "../index";
import { createClient } from "../testClient";

let school: SampleSchool;
beforeAll(async () => {
  school = await startSampleSchool();
});
afterAll(() => school.close());

const sign = async (body: object) => {
  const response = await fetch(school.settings.PRE_SIGNED_URL, {
    method: "POST",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify(body),
  });
  return { status: response.status, body: await response.json() };
};

test("a signed URL accepts a file, which is then available without the signature", async () => {
  const { body } = await sign({ action: 4, token: "uploads-101", course_id: 1003, file_name: "leaf.png" });
  // The name is percent-encoded because a bare "#" would begin the fragment, and the signature
  // behind it would never be sent.
  const address = body.content_signed_url.replace("*", "leaf%20one%23.png");
  const [permanent] = address.split("?");
  const file = { method: "PUT", headers: { "Content-Type": "image/png" }, body: new Uint8Array([1, 2, 3]) };
  // This comes before the uploads to show that the later success is due to the signed PUT alone.
  expect((await fetch(permanent)).status).toBe(404);
  expect((await fetch(permanent, file)).status).toBe(403);
  expect((await fetch(address, file)).status).toBe(200);
  const stored = await fetch(permanent);
  expect(stored.headers.get("content-type")).toBe("image/png");
  expect(stored.headers.get("content-length")).toBe("3");
});

test("uploading a profile photo requires the learner's own session token", async () => {
  const { token, id } = await createClient(school).signIn("learner@lumen.school");
  const photo = { action: 8, file_name: "me.png", user_id: id };
  expect((await sign({ ...photo, token: "made up" })).status).toBe(401);
  expect((await sign({ ...photo, token })).body.content_signed_url).toContain("*");
});
