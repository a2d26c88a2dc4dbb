/*
 * Runs the app's web modules for files, downloads and archives in a real browser against the
 * sample school's media and files. The modules are bundled once, and the bundle is added to a
 * fresh page before each test as the global `device`. The test bodies then work inside
 * `page.evaluate`, which can pass only serializable values, so outcomes are collected as plain
 * lists and compared outside of the page.
 */
import { build } from "esbuild";
import { strToU8, zipSync } from "fflate";
import type { Transfers } from "../src/platform/downloads";
import type { Files } from "../src/platform/files";
import type { Unzip } from "../src/platform/unzip";
import { expect, test } from "./support";

// The private file system (OPFS) exists only in real browsers, so unit tests can't use it. These tests load the modules
// for files, downloads and ZIP archives into an empty page, without the app.
declare const device: { files: Files; transfers: Transfers; unzip: Unzip };

/**
 * The build starts when the module is loaded, and the tests share its promise. `.web.ts` comes
 * first among the extensions, so imports without an extension find the web variant before a
 * general one.
 */
const bundled = build({
  stdin: {
    contents: ["files", "downloads", "unzip"].map((name) => `export * from "./${name}/index.web";`).join(""),
    resolveDir: "src/platform",
  },
  bundle: true,
  write: false,
  resolveExtensions: [".web.ts", ".ts", ".js"],
  globalName: "device",
});

test.beforeEach(async ({ page, site }) => {
  // Any file of the site gives the page the site's origin without starting the app. The private
  // file system belongs to an origin, and the quota in a later test is set for the same one.
  await page.goto(`${site}/favicon.ico`);
  const { outputFiles } = await bundled;
  await page.addScriptTag({ content: outputFiles[0].text.replace("var device", "globalThis.device") });
});

test("a transfer reports its progress, and a cancelled one lets the next one start", async ({
  page,
  school,
}) => {
  const media = school.settings.CDNV6_BASE_URL;
  const seen = await page.evaluate(async (host) => {
    const { files, transfers } = device;
    const destination = `${files.getHome()}/courseDownloads/9/a.part`;
    const fetchFile = (url: string, isStopped = false) =>
      new Promise<unknown[]>((resolve) => {
        const reports: unknown[] = [];
        // Ends the list with the outcome and the size of the file. `at(-2)` below therefore picks
        // the outcome, however many progress reports came before it.
        const end = async (report: unknown) =>
          resolve([...reports, report, await files.getSize(destination)]);
        const transfer = transfers.start(
          { id: "a", url, destination },
          {
            onBegin: (bytes) => {
              reports.push(bytes);
              if (!isStopped) return;
              // `transfer` is assigned when `start` returns, so this relies on `onBegin` being
              // called later than that.
              transfer.stop();
              resolve(["stopped"]);
            },
            // Records whether the value lies between 0 and 1, because the exact value would be
            // less predictable.
            onProgress: (part) => reports.push(part >= 0 && part <= 1),
            onDone: () => end("done"),
            onError: (code) => end(code),
          },
        );
      });
    // The properties are evaluated in order, and each call waits for the one before it. All use
    // the same ID and destination, so `whole` shows that the stopped transfer doesn't block its
    // successor or leave bytes in its file.
    return {
      stopped: await fetchFile(`${host}/long.mp4`, true),
      whole: await fetchFile(`${host}/short.mp4`),
      refused: (await fetchFile(`${host}/none.mp4`)).at(-2),
      cutOff: (await fetchFile(`${host}/v6/trial/7/1/Cut-off/x/ldrm/pdfFile_lenc.epdf`)).at(-2),
      unreachable: (await fetchFile("http://127.0.0.1:1/a")).at(-2),
    };
  }, media);
  expect(seen).toEqual({
    stopped: ["stopped"],
    whole: [73015, true, "done", 73015],
    refused: 100,
    cutOff: 5,
    unreachable: 1,
  });
});

test("a full disk has its own error, and the transfer succeeds when there is space", async ({
  page,
  school,
  site,
}) => {
  const session = await page.context().newCDPSession(page);
  const fetchFilm = async (quotaSize?: number) => {
    // Without `quotaSize`, the override is removed and the browser's normal quota applies again.
    await session.send("Storage.overrideQuotaForOrigin", { origin: site, quotaSize });
    return page.evaluate(
      (url) =>
        new Promise((resolve) => {
          const destination = `${device.files.getHome()}/film.part`;
          const handlers = { onProgress: () => {}, onDone: () => resolve("done"), onError: resolve };
          device.transfers.start({ id: "a", url, destination }, handlers);
        }),
      `${school.settings.CDNV6_BASE_URL}/long.mp4`,
    );
  };
  // The calls run one after the other: with room for 100,000 bytes the film fails with code 0, and
  // without the limit it is stored.
  expect([await fetchFilm(100_000), await fetchFilm()]).toEqual([0, "done"]);
});

const page = strToU8("<h1>Roots</h1>");
/**
 * The name with a percent sign, a space and a hash tests the escaping of addresses. `cutOff` keeps
 * 60 bytes and so loses the directory at the end of the archive. `outwards` enters one folder and
 * leaves two, which ends one level above the target.
 */
const archives = {
  whole: zipSync({ "a_lenc/": new Uint8Array(), a_lenc: { "index.html": page, "50% #1.js": page } }),
  cutOff: zipSync({ "index.html": strToU8("x".repeat(9999)) }).subarray(0, 60),
  empty: zipSync({}),
  outwards: zipSync({ "a/../../index.html": page }),
};

test("an archive is unpacked, but not if it is damaged or contains paths outside of its folder", async ({
  page,
  school,
}) => {
  const stored = school.data().files.stored;
  for (const [name, body] of Object.entries(archives))
    stored.set(`${name}.zip`, { body: Buffer.from(body), type: "application/zip" });
  const seen = await page.evaluate(async (host) => {
    const { files, unzip } = device;
    const root = `${files.getHome()}/archives`;
    const unpack = async (name: string) => {
      const archive = `${root}/${name}.zip`;
      await files.download({ url: `${host}/files/${name}.zip`, path: archive, onProgress: () => {} }).result;
      // Turns a rejection into a value, so that a refused archive doesn't end the loop.
      return unzip(archive, `${root}/${name}`).then(
        () => "unpacked",
        () => "refused",
      );
    };
    const results = [];
    for (const name of ["whole", "cutOff", "empty", "outwards"]) results.push(await unpack(name));
    const shown = await fetch(await files.getAddress(`${root}/whole/a_lenc/50% #1.js`));
    return [results, await shown.text(), (await files.list(`${root}/whole/a_lenc`)).length];
  }, school.url);
  expect(seen).toEqual([["unpacked", "refused", "refused", "refused"], "<h1>Roots</h1>", 2]);
});
