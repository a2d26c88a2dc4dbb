/*
 * Bundles the web file module with esbuild, adds it to a page as a script and calls it there
 * through the global `files`. The school supplies the file to download, and the page returns plain
 * values that the test compares. One test follows a file from download to deletion, the other
 * checks which types open in a tab and which are downloaded.
 */
import { build } from "esbuild";
import type { Files } from "../src/platform/files";
import { expect, test } from "./support";

// The private file system (OPFS) exists only in real browsers, so unit tests can't use it. These tests load the file
// module into an empty page, without the app.
declare const files: Files;

/**
 * The tests of a worker process share this promise, so the bundle is built once per process.
 * esbuild puts the exports into the global `device`, and the footer copies `files` from there.
 */
const bundled = build({
  entryPoints: ["src/platform/files/index.web.ts"],
  bundle: true,
  write: false,
  globalName: "device",
  footer: { js: "globalThis.files = device.files" },
});

test.beforeEach(async ({ page, site, school }) => {
  school.data().files.stored.set("notes.txt", { body: Buffer.from("page 1"), type: "text/plain" });
  // OPFS belongs to an origin, so the page must come from the site. An icon has that origin but
  // runs no app code.
  await page.goto(`${site}/favicon.ico`);
  const { outputFiles } = await bundled;
  await page.addScriptTag({ content: outputFiles[0].text });
});

test("downloaded files are stored, listed, moved, opened and deleted in a browser", async ({
  page,
  school,
}) => {
  const url = `${school.url}/files/notes.txt`;
  const seen = await page.evaluate(async (address) => {
    const folder = `${files.getHome()}/notes/12`;
    const reports: number[][] = [];
    const download = (name: string) =>
      files.download({
        url: address,
        path: `${folder}/${name}`,
        onProgress: (...report) => reports.push(report),
      });
    const { status, headers } = await download("50% off?.temp").result;
    // The move must replace this existing file: `shown` is "page 1" afterwards, not "replaced".
    await files.write(`${folder}/old.txt`, "replaced");
    await files.move(`${folder}/50% off?.temp`, `${folder}/old.txt`);
    const shown = await (await fetch(await files.getAddress(`${folder}/old.txt`))).text();
    const cancelled = download("b.temp");
    cancelled.cancel();
    const reason = await cancelled.result.catch((error) => error.message);
    const entries = [await files.list(`${files.getHome()}/notes`), await files.list(folder)];
    const sizes = [await files.getSize(folder), await files.getSize(`${folder}/none`)];
    await files.remove(`${files.getHome()}/notes`);
    // The folder is already gone here, so this call checks that removing a missing path doesn't
    // throw.
    await files.remove(`${files.getHome()}/notes`);
    return {
      status,
      length: headers["content-length"],
      reports,
      shown,
      reason,
      entries,
      sizes,
      left: await files.getSize(folder),
    };
  }, url);
  expect(seen).toEqual({
    status: 200,
    length: "6",
    reports: [[6, 6]],
    shown: "page 1",
    reason: "canceled",
    entries: [[{ name: "12", isFolder: true }], [{ name: "old.txt", isFolder: false }]],
    sizes: [6, 0],
    left: 0,
  });
});

test("documents open in a new tab, and files that could run scripts are saved instead", async ({ page }) => {
  const open = (name: string, type: string) =>
    page.evaluate(
      async ([path, kind]) => {
        await files.write(path, "<script>document.title = 'run'</script>");
        await files.open(path, kind);
      },
      [`/device/${name}`, type],
    );
  // The wait starts before the file is opened, or the new tab could appear unnoticed.
  const tab = page.context().waitForEvent("page");
  await open("notes.txt", "text/plain");
  await expect((await tab).locator("body")).toContainText("<script>");
  const saved = page.waitForEvent("download");
  await open("notes.html", "text/html");
  expect((await saved).suggestedFilename()).toBe("notes.html");
});
