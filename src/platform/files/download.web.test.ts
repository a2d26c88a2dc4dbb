/*
 * Checks the silence limit with fake timers and a `fetch` that settles only when aborted.
 */
import { startDownload } from "./download.web";

test("a download fails if the server doesn't respond", async () => {
  jest.useFakeTimers();
  globalThis.fetch = (_, init) =>
    new Promise((_resolve, reject) =>
      init?.signal?.addEventListener("abort", () => reject(new Error("aborted"))),
    );
  const { result } = startDownload({ url: "https://cdn.test/a", path: "/a", onProgress: () => undefined });
  // Attached before the clock advances, so the rejection already has a handler when it occurs.
  const ended = expect(result).rejects.toThrow("canceled");
  await jest.advanceTimersByTimeAsync(61_000);
  await ended;
  jest.useRealTimers();
});
