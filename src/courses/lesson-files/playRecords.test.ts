/*
 * Checks which URL the player gets for a slide, and which slides are dropped, by calling
 * `constructSlideDataForLessonPlay`. `lessonOf` builds lesson 88 in section 5 with the slides'
 * indexes as their ids, and `play` opens it in course 1003. Without download records everything is
 * streamed, and the signed URL decides the folder layout. The group for stored lessons adds
 * records, which are found only if their course, section and lesson ids match.
 */
import { downloadState } from "@/core/enums";
import { fileType } from "../constants";
import type { Lesson, Slide } from "../models/syllabus";
import { constructSlideDataForLessonPlay, type LessonSource } from "./playRecords";

beforeAll(() => jest.spyOn(console, "info").mockImplementation());

/**
 * The query and the trailing `*` are cut off, so the base ends in `/ndrm/`. The expected URLs show
 * this folder replaced by `/sdrm/` or `/ldrm/` for some kinds of slides.
 */
const V5 = "https://c.test/v5/trial/7/1003/ndrm/*?sig=1";
const V6 = "https://c.test/v6/*?sig=1";
const LEGACY = "https://c.test/7/1003/sdrm/*";

const lessonOf = (...slides: Partial<Slide>[]) =>
  ({
    id: 88,
    sectionId: 5,
    slides: { slideIds: slides.map((_, index) => index), slideDetails: { ...slides } },
  }) as unknown as Lesson;
const play = (lesson: Lesson, contentSignedUrl: string, more?: Partial<LessonSource>) =>
  constructSlideDataForLessonPlay(lesson, { courseId: 1003, contentSignedUrl, ...more });

const {
  UNENCRYPTED_PDF,
  ENCRYPTED_VIDEO,
  ENCRYPTED_IMAGE,
  ENCRYPTED_HTML,
  UNENCRYPTED_VIDEO,
  ENCRYPTED_AUDIO,
  UNENCRYPTED_HTML,
} = fileType;

// The URL with `/v4/v6/` pins the search order of `schemeOf`: 4 is tried before 6, so the path has
// the lesson id and `a_cenc`. With `/v6/` alone, the path has `p/q` and the 2 of `1/2` instead of
// the lesson id.
test.each([
  [UNENCRYPTED_PDF, "Moss.Notes.PDF", V5, "https://c.test/v5/trial/7/1003/ndrm/88/Moss.Notes_uenc.pdf"],
  [ENCRYPTED_VIDEO, "a.mp4", V5, "https://c.test/v5/trial/7/1003/sdrm/88/audio_video/a_ctr/stream.mpd"],
  [
    ENCRYPTED_VIDEO,
    "a.mp4",
    "https://c.test/v4/v6/*",
    "https://c.test/v4/v6//sdrm/88/audio_video/a_cenc/stream.mpd",
  ],
  [ENCRYPTED_IMAGE, "A.PNG", V5, "https://c.test/v5/trial/7/1003/ldrm/88/A_lenc.png"],
  [ENCRYPTED_HTML, "quiz.zip", V5, "https://c.test/v5/trial/7/1003/ndrm/88/sth/quiz_uenc/start.html"],
  [ENCRYPTED_VIDEO, "a.mp4", V6, "https://c.test/v6/p/q/2/sdrm/ctr/audio_video/stream.mpd"],
  [ENCRYPTED_VIDEO, "a.mp4", LEGACY, "https://c.test/7/1003/sdrm/88/audio_video/a_cenc/stream.mpd"],
  [ENCRYPTED_HTML, "quiz.zip", LEGACY, "https://c.test/7/1003/ldrm/88/sth/quiz_uenc/start.html"],
  [UNENCRYPTED_HTML, "quiz.zip", LEGACY, "https://c.test/7/1003/sdrm/88/sth/quiz_uenc/start.html"],
])("a slide of kind %i, %s at %s, is streamed from %s", (kind, fileName, signedUrl, uri) => {
  const slide = {
    fileType: kind,
    fileName,
    startFile: "start.html",
    contentPath: "p/q",
    contentPathExtn: "1/2",
  };
  // `toMatchObject` also compares the array's length, so a row fails if its slide is left out.
  expect(play(lessonOf(slide), signedUrl)).toMatchObject([{ uri, bookmarkFileName: fileName }]);
});

test("a stream that is still being transcoded is in another folder", () => {
  const slide = { fileType: UNENCRYPTED_VIDEO, fileName: "a.mp4", hasFullyTranscoded: false };
  const [{ uri, hasFullyTranscoded }] = play(lessonOf(slide), V5);
  expect(uri).toBe("https://c.test/v5/trial/7/1003/ndrm_p/88/audio_video/a_uenc/stream.mpd");
  expect(hasFullyTranscoded).toBe(false);
});

test("slides that can't be played are left out, and the others keep their order", () => {
  const lesson = lessonOf(
    { fileType: fileType.YOUTUBE, fileName: "https://youtu.be/moss1?t=4" },
    { fileType: fileType.ATTACHMENT_TYPE, fileName: "a.doc" },
    { fileType: UNENCRYPTED_PDF, fileName: "nameless" },
    { fileType: UNENCRYPTED_PDF, fileName: "b.pdf" },
  );
  // Id 9 has no entry in `slideDetails`, so `locateSlide` receives undefined.
  lesson.slides.slideIds.push(9);
  const names = play(lesson, V5).map(({ bookmarkFileName }) => bookmarkFileName);
  expect(names).toEqual(["moss1", "b.pdf"]);
  // In "/v6/" URLs, files are located by `contentPath`. The PDF has none, so only the YouTube slide is left.
  expect(play(lesson, V6)).toHaveLength(1);
  // Nothing precedes the question mark in `?sig=1`, so the base is empty and no slide is looked
  // at.
  expect([play(lesson, "?sig=1"), play(lessonOf(), V5)]).toEqual([[], []]);
});

describe("a lesson on the device", () => {
  const { SUCCESS, PARTIALLY_SUCCESS } = downloadState;
  const file = (downloadPath: string) => ({ downloadState: SUCCESS, downloadPath });
  // Must equal what `getFileId` returns, or the file counts as missing. 1000001003 is the virtual
  // id of course 1003 outside a trial.
  const key = (name: string) => `1000001003_5_88_${name}`;
  // `state` is set on the lesson only. Its files are marked as downloaded in either case, which
  // keeps the two checks apart.
  const downloads = (state: typeof SUCCESS | typeof PARTIALLY_SUCCESS, names: Record<string, string>) => ({
    courses: {
      1000001003: {
        sections: {
          5: {
            lessons: {
              88: {
                downloadState: state,
                slides: Object.fromEntries(
                  Object.entries(names).map(([name, path]) => [key(name), file(path)]),
                ),
              },
            },
          },
        },
      },
    },
  });
  const lesson = lessonOf(
    { fileType: ENCRYPTED_VIDEO, fileName: "a.mp4" },
    { fileType: ENCRYPTED_HTML, fileName: "quiz.zip", startFile: "start.html" },
  );
  const stored = {
    a_stream_ctrcenc_mpd: "/d/a.mpd",
    a_videostream_mp4: "/d/v.mp4",
    quiz_zip: "/d/RARAD_1_lenc",
  };
  const all = { ...stored, a_audiostream_mp4: "/d/s.mp4" };

  test("is played from the device, even if another school shares it", () => {
    const lent = { ...lesson, resourceLessonId: 4 };
    expect(play(lent, V5)[0].uri).toContain("/sdrm/4/");
    const played = play(lent, V5, { downloads: downloads(SUCCESS, all) });
    expect(played.map(({ uri }) => uri)).toEqual([
      "file:///d/a.mpd",
      "file:///d/RARAD_1_lenc/quiz_lenc/start.html",
    ]);
    // The slide was declared as `ENCRYPTED_HTML`. `effectiveFileKind` makes it a SCORM package,
    // and therefore `storedAddress` appends the start page.
    expect(played[1].fileType).toBe(fileType.ENCRYPTED_SCORM);
    expect(play(lesson, V6, { downloads: downloads(SUCCESS, all) })[1].uri).toBe(
      "file:///d/RARAD_1_lenc/sthFile_lenc/start.html",
    );
  });

  test("has one file for each video with the oldest content layout", () => {
    const one = { a_mp4: "/d/PTAVO_3_88_1_cencm4f.mp4", quiz_zip: "/d/PTAVO_3_88_2_dcf" };
    // `schemeOf` doesn't look for `/v3/`, so the URL gets the default, 3, and the package's folder
    // ends in `_dcf`.
    const played = play(lesson, "https://c.test/v3/paid/7/*?sig=1", { downloads: downloads(SUCCESS, one) });
    expect(played.map(({ uri }) => uri)).toEqual([
      "file:///d/PTAVO_3_88_1_cencm4f.mp4",
      "file:///d/PTAVO_3_88_2_dcf/quiz_dcf/start.html",
    ]);
  });

  test("streams a slide with a missing file, and all slides while the download is incomplete", () => {
    // `stored` has no audio stream, so the video's file set is incomplete and only that slide is
    // streamed.
    const lacksSound = play(lesson, V5, { downloads: downloads(SUCCESS, stored) });
    expect(lacksSound.map(({ uri }) => uri.slice(0, 5))).toEqual(["https", "file:"]);
    // The files are all there, but the lesson's state isn't `SUCCESS`, so `openStoredLesson`
    // searches an empty record.
    const partly = play(lesson, V5, { downloads: downloads(PARTIALLY_SUCCESS, all) });
    expect(partly.every(({ uri }) => uri.startsWith("https"))).toBe(true);
  });

  test("is not played from purchased copies during a trial", () => {
    // A trial has a different virtual course id, so the records under 1000001003 aren't found.
    const played = play(lesson, V5, { downloads: downloads(SUCCESS, all), isTrial: true });
    expect(played[0].uri).toContain("https");
  });
});

test("encrypted audio in the oldest content layout is in the folder for encrypted files", () => {
  const slide = { fileType: ENCRYPTED_AUDIO, fileName: "a.mp3" };
  expect(play(lessonOf(slide), "https://c.test/7/ldrm/*")[0].uri).toBe(
    "https://c.test/7/ldrm/88/audio_video/a_cenc/stream.mpd",
  );
});
