/*
 * Checks the download request built for a course by following small made-up courses through
 * `getAllFilesToDownload` to the online address, local path and name of each file. The builders
 * `lesson` and `courseOf` make the course, `request` fills in a default wish, and `filesOf` and
 * `namesOf` reduce the result to the files of one slide. The signed URL passed in decides which
 * folder layout and file names are expected. The last test writes a persisted setting that nothing
 * here resets, and the video tests before it expect the largest size, so it has to stay last.
 */
import { downloadQuality } from "@/core/enums";
import { persist } from "@/core/storage";
import { fileType } from "../constants";
import type { CourseDetails } from "../models/product";
import type { Slide } from "../models/syllabus";
import { pictureSizeFor } from "./downloadQuality";
import { type DownloadWish, getAllFilesToDownload } from "./downloadRequest";

// The factory replaces the whole `urls` object, so the thumbnail host is the only address left in
// it, while the other constants stay real. Jest hoists this call above the imports, so the modules
// under test already load with the replaced value.
jest.mock("@/core/constants", () => ({
  ...jest.requireActual("@/core/constants"),
  urls: { THUMBNAIL_CDN_BASE_URL: "https://t.test" },
}));
beforeAll(() => {
  jest.spyOn(console, "info").mockImplementation();
  jest.spyOn(console, "log").mockImplementation();
});

const film = { fileType: fileType.ENCRYPTED_VIDEO, fileName: "Moss.mp4", fileId: 512, numOfFormats: 4 };
/**
 * Spreading the slide array into an object gives the keys 0, 1 and so on, which match the indexes
 * in `slideIds`. `more` comes last so that a test can override any default.
 */
const lesson = (id: number, slides: Partial<Slide>[], more: object = {}) => ({
  id,
  sectionId: 5,
  lessonVersion: 3,
  hasDownloadableSlides: true,
  slides: { slideIds: slides.map((_, index) => index), slideDetails: { ...slides } },
  ...more,
});
/**
 * Section 5 holds the given lessons, section 6 exists without lessons, and section 8 is listed but
 * has no details, so every request also passes the branches that skip a section.
 */
const courseOf = (...lessons: ReturnType<typeof lesson>[]) =>
  ({
    masterSchoolId: 7,
    sections: {
      sectionIds: [5, 6, 8],
      sectionDetails: { 5: { lessonIds: lessons.map(({ id }) => id) }, 6: { lessonIds: [] } },
    },
    lessons: { lessonDetails: Object.fromEntries(lessons.map((one) => [one.id, one])) },
  }) as unknown as CourseDetails;

const V5 = "https://c.test/v5/paid/7/9/sdrm/*?sig=1";
const request = (course: CourseDetails, more: Partial<DownloadWish> = {}) =>
  getAllFilesToDownload(course, {
    courseId: 9,
    signedUrl: V5,
    storageDir: "/d",
    isTrial: false,
    quality: downloadQuality.BEST,
    ...more,
  });
/**
 * A lesson without files is left out of the request, so `lessons[0]` can be undefined, and the
 * result is then an empty list.
 */
const filesOf = (slide: Partial<Slide>, signedUrl: string, more?: object) =>
  request(courseOf(lesson(88, [slide], more)), { signedUrl })?.sections[0].lessons[0]?.slides ?? [];
/**
 * Only the content host is cut off, so a poster image, which comes from the thumbnail host, keeps
 * its full address in the expectations.
 */
const namesOf = (slide: Partial<Slide>, signedUrl: string, more?: object) =>
  filesOf(slide, signedUrl, more).map(({ onlineUrl, downloadPath, fileName }) => [
    onlineUrl.replace("https://c.test/", ""),
    downloadPath,
    fileName,
  ]);

test("an encrypted video needs its manifest, its streams and its poster image", () => {
  const folder = "v5/paid/7/9/sdrm/88/audio_video/Moss_ctr";
  // The order is manifest, video, audio, poster. In the local names, 9 is the course, 88 the
  // lesson, 512 the file and 3 the lesson version; the two streams carry 0 in place of the
  // version. The poster's address has no `?sig=1`.
  expect(namesOf(film, V5)).toEqual([
    [
      `${folder}/OfflineDash_Video_HQ_ctr.mpd?sig=1`,
      "/d/9/5/PTAVO_9_88_512-1_3_stream_ctr.mpd",
      "Moss_stream_ctr.mpd",
    ],
    [
      `${folder}/MossdashHighQualityVideoStream.mp4?sig=1`,
      "/d/9/5/PTAVO_9_88_512-5_0_videostream.mp4",
      "Moss_videostream.mp4",
    ],
    [
      `${folder}/MossdashAudioStream.mp4?sig=1`,
      "/d/9/5/PTAVO_9_88_512-6_0_audiostream.mp4",
      "Moss_audiostream.mp4",
    ],
    ["https://t.test/v5/schools/7/courses/9/88/Moss_HQ.png", "/d/9/5/PTAVO_9_88_512_3_HQ.png", "Moss_HQ.png"],
  ]);
});

test("with the newest content layout, courses share the stream files", () => {
  const shared = { ...film, contentId: "a1/b2", contentPath: "p/q", contentPathExtn: "1/2" };
  // The folder is now named after lesson 88 instead of section 5. The stream names contain `a1`,
  // the first half of the content id, and neither course nor lesson, while the manifest and the
  // poster keep 9_88_512. Of the path extension "1/2", the encrypted files use the 2.
  expect(namesOf(shared, "https://c.test/v6/*")).toEqual([
    [
      "v6/p/q/2/sdrm/ctr/audio_video/OfflineDash_Video_HQ_ctr.lds",
      "/d/9/88/RARAD_9_88_512-1_3_stream_ctr.lds",
      "Moss_stream_ctr.lds",
    ],
    [
      "v6/p/q/2/sdrm/ctr/audio_video/vHQStream.mp4",
      "/d/9/88/RARAD_1_1_a1-5_videostream.mp4",
      "Moss_videostream.mp4",
    ],
    [
      "v6/p/q/2/sdrm/ctr/audio_video/aStream.mp4",
      "/d/9/88/RARAD_1_1_a1-6_audiostream.mp4",
      "Moss_audiostream.mp4",
    ],
    ["https://t.test/v6/schools/p/q/thumbnail_HQ.png", "/d/9/88/RARAD_9_88_512_3_HQ.png", "Moss_HQ.png"],
  ]);
  // Without a content id there are no stream files, and then the poster is left out too.
  expect(filesOf({ ...shared, contentId: null }, "https://c.test/v6/*")).toEqual([]);
});

const { ENCRYPTED_PDF, ENCRYPTED_HTML, ENCRYPTED_AUDIO, UNENCRYPTED_IMAGE, UNENCRYPTED_VIDEO } = fileType;
// The last two columns are the online address and the local name. An extension in capitals ends up
// in lower case, and an encrypted PDF is `.epdf` online but `.pdf` on the device. Two undefined
// values mean that the slide gives no file at all, as for an unencrypted image at a v5 address.
test.each([
  [ENCRYPTED_PDF, "a.PDF", V5, "v5/paid/7/9/ldrm/88/a_lenc.epdf?sig=1", "PTAVO_9_88_512_3_lenc.pdf"],
  [
    ENCRYPTED_HTML,
    "a.zip",
    "https://c.test/v4/v5/*",
    "v4/v5/ldrm/88/offline_sth/a_lenc.zip",
    "TTAVO_9_88_512_3_lenc.zip",
  ],
  [ENCRYPTED_PDF, "a.pdf", "https://c.test/7/*", "7/88/a_dcf.pdf", "TTAVO_9_88_512_3_dcf.pdf"],
  [UNENCRYPTED_IMAGE, "a.PNG", "https://c.test/7/*", "7/88/a_uenc.png", "TTAVO_9_88_512_3_uenc.png"],
  [UNENCRYPTED_IMAGE, "a.png", V5, undefined, undefined],
  [UNENCRYPTED_VIDEO, "a.mp4", V5, undefined, undefined],
])("a slide of kind %i, %s at %s, is downloaded from %s", (kind, fileName, signedUrl, url, localName) => {
  const [found] = namesOf({ fileType: kind, fileName, fileId: 512 }, signedUrl);
  expect([found?.[0], found?.[1].split("/").at(-1)]).toEqual([url, localName]);
});

test("while audio is still being transcoded, its manifest is in a separate folder, but its stream isn't", () => {
  const sound = { ...film, fileType: ENCRYPTED_AUDIO, hasFullyTranscoded: false };
  // Splitting the address at slashes puts "https:" at index 0, the host at 2 and "v5" at 3, so
  // index 7 is the folder that follows the course id.
  const folders = filesOf(sound, V5).map(({ onlineUrl }) => onlineUrl.split("/")[7]);
  expect(folders).toEqual(["sdrm_p", "sdrm"]);
});

test("a lesson from another school is downloaded from that school's folder, and stored under its own id", () => {
  const [{ onlineUrl, downloadPath }] = filesOf(film, V5, { resourceLessonId: 4 });
  expect(onlineUrl).toContain("/sdrm/4/");
  expect(downloadPath).toContain("PTAVO_9_88_");
});

test("a download request contains only the wanted section or lesson, and only lessons with files", () => {
  const course = courseOf(lesson(88, [film]), lesson(89, [{ fileType: fileType.YOUTUBE, fileName: "x" }]));
  const ids = (more: Partial<DownloadWish>) =>
    request(course, more)?.sections.map(({ sectionId, lessons }) => [
      sectionId,
      ...lessons.map((one) => one.lessonId),
    ]);
  // A section id of 0 counts as no filter. Lesson 89 has no downloadable file, so only 88 remains
  // behind its section id.
  expect(ids({ sectionId: 0 })).toEqual([[5, 88]]);
  // The section stays in the request with an empty lesson list, whereas a section that has no
  // lessons of its own, such as 6 below, is dropped.
  expect(ids({ lessonId: 89 })).toEqual([[5]]);
  expect(ids({ sectionId: 6 })).toEqual([]);
  expect(request(course, { isTrial: true })?.courseId).toBe(2000000009);
  // The wish can be empty here because a missing course ends the call before the wish is read.
  expect(getAllFilesToDownload(null, {} as DownloadWish)).toBeUndefined();
});

test("a video is downloaded in the chosen size, if the video has it and the phone can play it", () => {
  const letter = (wish: string, formats: number) => pictureSizeFor(wish, formats).letter;
  const { BEST, AVERAGE } = downloadQuality;
  // AVERAGE is wish 3. With 5 formats the index stays 3, "L"; with 2 formats it is cut to 1, "M".
  // Zero formats count as one, and an unknown wish counts as the best, so both give "H".
  expect([letter(AVERAGE, 5), letter(AVERAGE, 2), letter(BEST, 0), letter("other", 5)]).toEqual([
    "L",
    "M",
    "H",
    "H",
  ]);
  // This has to follow the checks above, since `letter("other", 5)` would give "M" once the
  // setting exists. The largest size is skipped only from three formats upwards, so a video with
  // two still gives "H".
  persist.setValue("playerIgnore1080pTrack", { val: 1 }, 1);
  expect([letter(BEST, 3), letter(BEST, 2)]).toEqual(["M", "H"]);
});
