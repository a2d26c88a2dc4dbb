/*
 * Checks how a host's content is turned into ids, file addresses, a start position and button
 * settings. Each row of the first table goes through both `idsOf` and `slidesOf`, which choose
 * their ids separately. The functions are called directly, without a store or rendering.
 */
import { ContentType, CourseType, QRTypes } from "@/core/enums";
import { makeSlides } from "@/courses";
import { configurationsOf, idsOf, lessonStartOf, slidesOf } from "./content";
import type { EmbeddedContent } from "./models";

beforeAll(() => jest.spyOn(console, "info").mockImplementation());

const LessonSlideData = makeSlides([{ fileName: "moss.pdf", fileType: ContentType.UNENCRYPTED_PDF }]);
/**
 * The expected addresses have the folder and file name in place of `*`, and no query string.
 */
const contentSignedUrl = "https://c.test/v5/trial/7/1003/ndrm/*?sig=1";
const { QR_LESSON_PLAYER, QR_QUESTION_PLAYER, QR_COURSE_TYPE } = QRTypes;
const code = { qrToken: "t", qrSrcId: 1003, sourceCourseId: 1003 };

test.each<[string, EmbeddedContent, object, string]>([
  [
    "a lesson",
    { sourceCourseId: 1003, sourceLessonId: 88 },
    { courseId: 1003, lessonId: 88, courseType: CourseType.COURSE },
    "/88",
  ],
  [
    "an explanation without a test id",
    { isMockTest: true, sourceQuestionId: 5 },
    { courseId: 0, lessonId: 0, mocktestId: 999_999, questionId: 5, courseType: CourseType.TEST },
    "",
  ],
  [
    "a scanned lesson",
    { ...code, qrType: QR_LESSON_PLAYER, qrContentId: 88 },
    { qrToken: "t", courseId: 1003, lessonId: 88 },
    "/88",
  ],
  [
    "another scanned QR code",
    { ...code, qrType: QR_COURSE_TYPE, qrContentId: 0 },
    { courseId: 1003, lessonId: 8_888_888 },
    "",
  ],
  ["a scanned question", { ...code, qrType: QR_QUESTION_PLAYER }, { mocktestId: 999_999 }, ""],
])("determines ids and file path for %s", (_, content, ids, folder) => {
  // `toMatchObject` compares just the ids listed in the row, so an id that a row leaves out isn't
  // checked.
  expect(idsOf(content)).toMatchObject(ids);
  const [slide] = slidesOf({ ...content, LessonSlideData, contentSignedUrl });
  expect(slide.uri).toBe(`https://c.test/v5/trial/7/1003/ndrm${folder}/moss_uenc.pdf`);
  expect(slidesOf({ ...content, LessonSlideData, contentSignedUrl: "" })).toEqual([]);
});

/**
 * Split at the colons, the link gives `?link`, `0`, `75` and `moss.pdf`, and `lessonStartOf` reads
 * the third part. The second slide has no stored position, so it starts at 0.
 */
const left = [{ link: "?link:0:75:moss.pdf" }, undefined];
test.each([
  [{}, 0, 75, false],
  [{ initialSlideSeekPos: 30 }, 0, 30, true],
  [{ initialSlideIdx: 1 }, 1, 0, true],
  [{ initialSlideIdx: -1 }, 0, 0, false],
])("starts the content for %j at slide %i, second %i", (asked, slide, second, isStartAskedFor) => {
  const start = { initialSlideIdx: slide, initialSlideSeekPos: second, isStartAskedFor };
  expect(lessonStartOf(asked, left)).toMatchObject(start);
});

test("hides options that the host hasn't set with a boolean", () => {
  const given = {
    hideFullscreen: false,
    hideBookmark: "false" as unknown as boolean,
    isEmbeddedPlayer: false,
  };
  // The string "false" is dropped because it isn't a boolean, so the default `true` remains.
  // `isEmbeddedPlayer` is set last and can't be overridden.
  expect(configurationsOf(given)).toMatchObject({
    hideFullscreen: false,
    hideBookmark: true,
    hideMarkAsComplete: true,
    isEmbeddedPlayer: true,
  });
});
