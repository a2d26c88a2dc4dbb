import { fileType, getAllFileSetsOfSlide, type Slide } from "@/courses";
import type { createMemoryFiles } from "@/platform/files/testing/memoryFiles";
import { scanListOfDownloadedFiles } from "../storage/scan";
import { findStoredPath } from "./storedPaths";

jest.mock("@/platform/files", () =>
  jest.requireActual("@/platform/files/testing/memoryFiles").createMemoryFiles(),
);
const { stored }: ReturnType<typeof createMemoryFiles> = jest.requireMock("@/platform/files");
beforeAll(() => {
  jest.spyOn(console, "log").mockImplementation();
});

const { ENCRYPTED_VIDEO, ENCRYPTED_AUDIO, ENCRYPTED_PDF, ENCRYPTED_HTML, ENCRYPTED_IMAGE } = fileType;
const LESSON = "/phone/courseDownloads/120/4501";

// Each row: the slide's file name in the course data, its file type, the name of the stored file, the index of this
// file among the slide's files, and whether it is found for learners who have bought the course ("PAID"), for
// learners in its trial ("TRIAL"), for both or for none.
test.each([
  ["film.mp4", ENCRYPTED_VIDEO, "PTAVO_120_4501_88-1_3_stream_ctr.mpd", 0, "PAID"],
  ["film.mp4", ENCRYPTED_VIDEO, "PTAVO_120_4501_88-5_0_videostream.mp4", 1, "PAID"],
  ["film.mp4", ENCRYPTED_VIDEO, "RARAD_120_4501_88-1_3_stream_ctr.lds", 0, "both"],
  ["film.mp4", ENCRYPTED_VIDEO, "RARAD_1_1_c7-5_videostream.mp4", 1, "both"],
  ["film.mp4", ENCRYPTED_VIDEO, "RARAD_1_1_i7-5_videostream.mp4", 1, "none"],
  ["sound.mp3", ENCRYPTED_AUDIO, "TTAVO_120_4501_88-6_0_audiostream.mp4", 1, "TRIAL"],
  ["sheet.pdf", ENCRYPTED_PDF, "TTAVO_120_4501_88_3_lenc.pdf", 0, "TRIAL"],
  ["sheet.pdf", ENCRYPTED_PDF, "PTAVO_120_4501_88_3_lenc.png", 0, "none"],
  ["box.zip", ENCRYPTED_HTML, "PTAVO_120_4501_88_3_lenc/index.html", 0, "PAID"],
  ["moss.png", ENCRYPTED_IMAGE, "PTAVO_120_4501_88_3_lenc.PNG", 0, "PAID"],
])("%s of kind %i is looked up in %s", async (fileName, kind, name, part, access) => {
  stored.clear();
  stored.set(`${LESSON}/${name}`, "content");
  const index = await scanListOfDownloadedFiles();
  const slide = { fileName, fileType: kind, fileId: 88, contentId: "c7/i7" } as unknown as Slide;
  const [set] = getAllFileSetsOfSlide(kind, fileName, 88);
  const place = { index, courseId: 120, lessonId: 4501 };
  const found = [false, true].map((isTrial) => findStoredPath(slide, set[part], { ...place, isTrial }));
  const isFound = { PAID: [true, false], TRIAL: [false, true], both: [true, true], none: [false, false] };
  expect(found.map(Boolean)).toEqual(isFound[access as keyof typeof isFound]);
});
