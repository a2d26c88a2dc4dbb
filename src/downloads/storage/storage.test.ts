/*
 * Runs scans, additions and deletions against a storage volume in memory, where `stored` maps each
 * path to its content. The tests share `stored` and the one `scannedFileList`, so they first set
 * up the files they depend on. Each scan empties the list of keys before it fills it again.
 */
import type { createMemoryFiles } from "@/platform/files/testing/memoryFiles";
import { makeCurrent, resetDownloaderData } from "../transfer/current";
import { deleteFiles } from "./deleteFiles";
import { scanListOfDownloadedFiles } from "./scan";
import { addToScannedFiles, scannedFileList } from "./scannedFiles";

jest.mock("@/platform/files", () =>
  jest.requireActual("@/platform/files/testing/memoryFiles").createMemoryFiles(),
);
const { stored, files }: ReturnType<typeof createMemoryFiles> = jest.requireMock("@/platform/files");
/**
 * Jest moves `jest.mock` calls to the top of the file, and their factories may only refer to outer
 * variables whose names begin with "mock".
 */
const mockStop = jest.fn();
jest.mock("@/platform/downloads", () => ({
  transfers: { getSurviving: async () => [{ id: "a", stop: mockStop }] },
}));
const log = jest.spyOn(console, "warn").mockImplementation();

const LESSON = "/phone/courseDownloads/120/4501";
const keysAfter = async (...paths: string[]) => {
  stored.clear();
  for (const path of paths) stored.set(path, "content");
  const { fileListByFileId } = await scanListOfDownloadedFiles();
  return Object.keys(fileListByFileId);
};

// In the "RARAD_1_1" row, the ids 120 and 4501 come from the folders, because "1" is a
// placeholder. A folder with "tmpunzip" in its name isn't entered, and "TTAVO_120_4501" has three
// fields where four are needed.
test.each([
  ["PTAVO_120_4501_88120_3_HQ.png", ["THUMBNAIL_120_4501_88120"]],
  ["PTAVO_120_4501_88120_3_HQ.jpg", ["PAID_120_4501_88120"]],
  ["TTAVO_120_4501_88120_3_lenc.PDF", ["TRIAL_120_4501_88120"]],
  ["RARAD_1_1_77-5_videostream.mp4", ["PAID_120_4501_77-5", "TRIAL_120_4501_77-5"]],
  ["PTAVO_120_4501_88120-1_3_stream_ctr.mpd", ["PAID_120_4501_88120-1"]],
  ["PTAVO_120_4501_88120_2_lenc/index.html", ["PAID_120_4501_88120"]],
  ["PTAVO_120_4501_88120_2.CENCM4F", ["PAID_120_4501_88120"]],
  ["PTAVO_120_4501_88120_2_cencm4f.mp4", ["PAID_120_4501_88120"]],
  ["PTAVO_120_4501_88120_2_dcf/index.html", ["PAID_120_4501_88120"]],
  ["x_tmpunzip/PTAVO_120_4501_88120_2_lenc.pdf", []],
  ["TTAVO_120_4501.mp4", []],
  ["notes_120_4501_88120.pdf", []],
])("%s has the keys %j", async (name, keys) => {
  expect(await keysAfter(`${LESSON}/${name}`)).toEqual(keys);
});

test("a scan finds files in the lesson folders of all storage volumes, and ignores empty files", async () => {
  const name = "PTAVO_1_2_3_lenc.pdf";
  expect(
    await keysAfter(
      `/phone/courseDownloads/${name}`,
      `/card/courseDownloads/9/${name}`,
      "/card/pdfDownloads/PTAVO_7_7_7_lenc.pdf",
      "/card/courseDownloads/kvoTstFile.txt",
    ),
  ).toEqual(["PAID_1_2_3"]);
  // Both volumes contain a file with the same key, and the path that is listed last replaces the
  // earlier one.
  expect(scannedFileList.fileListByFileId.PAID_1_2_3).toBe(`/card/courseDownloads/9/${name}`);
  // Sizes are recorded even for files that get no key. The text "content" has 7 bytes.
  expect(scannedFileList.fileSizeStats["kvoTstFile.txt"]).toBe(7);
  stored.set(`${LESSON}/PTAVO_5_5_5_lenc.pdf`, "");
  await addToScannedFiles(`${LESSON}/PTAVO_5_5_5_lenc.pdf`, false);
  expect(Object.keys(scannedFileList.fileListByFileId)).toEqual(["PAID_1_2_3"]);
});

// The mocked `getSurviving` returns the same transfer on each call, so a scan that stopped it
// again would raise the count.
test("only the first scan stops the transfers from before the restart", async () => {
  await scanListOfDownloadedFiles();
  await scanListOfDownloadedFiles();
  expect(mockStop).toHaveBeenCalledTimes(1);
});

test("a scan deletes incomplete files, except those of the running download", async () => {
  // The running download is registered with its final path, while the storage contains the name
  // with ".part".
  const running = { fileId: "a", path: `${LESSON}/PTAVO_1_2_4_lenc.zip` };
  makeCurrent(running);
  const keys = await keysAfter(
    `${LESSON}/PTAVO_1_2_3_lenc.pdf.part`,
    `${LESSON}/PTAVO_1_2_4_lenc.zip.part`,
    `${LESSON}/PTAVO_1_2_4_lenc/index.html`,
    `${LESSON}/PTAVO_1_2_5_lenc.zip.part`,
    `${LESSON}/PTAVO_1_2_5_lenc/index.html`,
    `${LESSON}/PTAVO_1_2_6_lenc/index.html`,
  );
  resetDownloaderData(running);
  // The folder of archive 4 stays on the device but isn't listed, because its archive is
  // unfinished. Folder 6 has no partial archive beside it and counts as complete.
  expect(keys).toEqual(["PAID_1_2_6"]);
  expect([...stored.keys()].map((path) => path.split("PTAVO_1_2_")[1])).toEqual([
    "4_lenc.zip.part",
    "4_lenc/index.html",
    "6_lenc/index.html",
  ]);
});

test("a scan resolves with the result of a newer scan that has started in the meantime", async () => {
  stored.clear();
  stored.set(`${LESSON}/PTAVO_1_2_3_lenc.pdf`, "content");
  const first = scanListOfDownloadedFiles().then((list) => Object.keys(list.fileListByFileId));
  await Promise.resolve();
  // This scan becomes the latest one and empties the list. The first scan then gives up at its
  // next check and waits for this result, instead of returning a half-filled list.
  void scanListOfDownloadedFiles();
  expect(await first).toEqual(["PAID_1_2_3"]);
});

test("a scan reports whether the storage could be read", async () => {
  await scanListOfDownloadedFiles();
  expect(scannedFileList.isStorageRead).toBe(true);
  // Each listing fails, even that of a volume's root folder. The scan logs this and still
  // resolves, but no volume counts as read.
  const list = jest.spyOn(files, "list").mockRejectedValue(new Error("no card"));
  await scanListOfDownloadedFiles();
  list.mockRestore();
  expect(scannedFileList.isStorageRead).toBe(false);
  expect(log).toHaveBeenCalled();
});

test("deleted files are removed from the list immediately, and a file that can't be deleted doesn't stop the others", async () => {
  const paths = ["a", "b"].map((id) => `${LESSON}/PTAVO_1_2_${id}_lenc.pdf`);
  await keysAfter(...paths);
  // `addToScannedFiles` is still reading the size of the first file when this file is deleted.
  const adding = addToScannedFiles(paths[0], false);
  // Only the first removal fails, so the first file stays in the storage while the second is
  // deleted.
  jest.spyOn(files, "remove").mockRejectedValueOnce(new Error("locked"));
  const deleting = deleteFiles([paths[0], " ", null, ` ${paths[1]} `]);
  // Checked without waiting: `deleteFiles` takes all paths off the list before its first `await`.
  expect(scannedFileList.fileListByFileId).toEqual({});
  await Promise.all([adding, deleting]);
  expect([...stored.keys()]).toEqual([paths[0]]);
  // The first file still exists, but its path was taken out of `examined`, so the pending
  // `addToScannedFiles` doesn't list it again.
  expect(scannedFileList.fileListByFileId).toEqual({});
});
