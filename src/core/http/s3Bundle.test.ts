/*
 * Checks what an upload to a signed URL sends, and how downloads fail when there is no answer or a
 * refusal.
 */
import { s3service } from "./s3Bundle";
import { fakeFetch } from "./testing/fakeFetch";

jest.mock("@/platform/build", () => require("./testing/build").testBuild);

const SIGNED = "https://storage.test/answers.json?signature=x";
const network = fakeFetch();

test("an upload to a signed URL contains only the given data and headers", async () => {
  network.answer = () => ({ body: "" });
  await s3service.upload(SIGNED, { a: 1 }, { "x-amz-acl": "bucket-owner-full-control" });
  const [{ method, url, body, headers }] = network.sent;
  // The whole URL is compared, so an added query parameter such as the school's id would fail the
  // test.
  expect({ method, url, body }).toEqual({ method: "PUT", url: SIGNED, body: { a: 1 } });
  expect(headers).toMatchObject({ "x-amz-acl": "bucket-owner-full-control" });
  expect(headers).not.toHaveProperty("Authorization");
});

test("a download without a response fails after 20 seconds, and a refused one at once", async () => {
  jest.useFakeTimers();
  network.answer = () => undefined;
  const outcome = expect(s3service.download(SIGNED)).rejects.toMatchObject({ errorCode: 600 });
  await jest.advanceTimersByTimeAsync(20_000);
  await outcome;

  // The clock is still fake and isn't advanced here, so the rejection can't come from the timeout.
  network.answer = () => ({ status: 403 });
  await expect(s3service.download(SIGNED)).rejects.toMatchObject({ reply: { status: 403 } });
});
