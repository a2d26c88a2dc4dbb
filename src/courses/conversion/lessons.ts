/*
 * Converts the lessons of a product response into lesson details by id, with separate lists of
 * visible and hidden ids. `setLessonDetails` prepares what the lessons share, such as locks and
 * tests, once per product and passes it to `toLesson` for each visible lesson. Texts, locks and
 * attachments are converted at once, while slides, chapters and what depends on the files stay
 * behind getters until they are read. Drip data decides whether a lesson is released, and that in
 * turn controls its attachments and downloads.
 */
import { lessonsType } from "@/core/enums";
import { toDate } from "@/core/utils";
import { constructChaptersDataForPlayer } from "../lesson-files/chapters";
import { isSlideDownloadable } from "../lesson-files/downloadable";
import type { MockTests } from "../models/quizzes";
import type { Lesson, LessonAttachment, Lessons, LiveLessonDetails } from "../models/syllabus";
import type { LessonAnswer, ProductAnswer, SlideAnswer } from "./answers";
import { getUnlockedContentForCourse, isLocked, setDripData } from "./dripping";
import { toNumber } from "./figures";
import { readJson } from "./readJson";
import { type SlideSource, setSlideData } from "./slides";
import { testsForSlides } from "./testSlides";
import { getMarketingEventsForLessons, getUnlockAtData } from "./unlocking";

const { CODE, LIVE, TAVO_LIVE, VIDEO } = lessonsType;

/**
 * Text that is invalid or isn't a list gives an empty list, and empty entries are dropped, so
 * callers can read properties of every item. For example, `[null, {"id": 1}]` becomes a list with
 * one item.
 */
const readList = <Item>(text: unknown, name: string): Item[] => {
  const list = readJson<(Item | null)[]>(text, name, []);
  return Array.isArray(list) ? list.filter((item): item is Item => Boolean(item)) : [];
};

export const attachmentsOf = (lesson: LessonAnswer) =>
  readList<LessonAttachment>(lesson.pdf_file_name, `pdf_file_name of lesson ${lesson.id}`);

const setLiveLessonDetails = (lesson: LessonAnswer): LiveLessonDetails => ({
  provider: lesson.provider ?? 0,
  startTime: lesson.start_time ?? "",
  endTime: lesson.end_time ?? "",
  embededText: lesson.embedded_text ?? null,
  isCancelld: Boolean(lesson.is_cancelled),
  cancelReason: lesson.reason ?? null,
  isLink: Boolean(lesson.is_link),
});

/** Everything that can lock a lesson, read once for the whole product. */
function locksOf(product: ProductAnswer) {
  // Null means that sequential learning is off for this product, which differs from a course in
  // which nothing has been unlocked yet.
  const unlocked = product.sequential_learning_enabled
    ? getUnlockedContentForCourse(product.unlocked_content)
    : null;
  const dripDataOf = setDripData(product);
  const events = getMarketingEventsForLessons(product.marketing_event_batch);
  return ({ id }: LessonAnswer) => ({
    isLessonLocked: isLocked(id, unlocked),
    unlocksAt: getUnlockAtData(product, id, events),
    dripData: dripDataOf(id),
  });
}

/**
 * `createdAt` is missing from the result, not null, if the response has no creation time.
 */
const textsOf = (lesson: LessonAnswer) => ({
  id: lesson.id,
  resourceLessonId: lesson.resource_lesson_id ?? 0,
  lessonTitle: lesson.title,
  lessonShortDescription: lesson.short_description ?? "",
  lessonLongDescription: lesson.long_description ?? "",
  lessonDuration: toNumber(lesson.duration),
  lessonType: lesson.lesson_type as Lesson["lessonType"],
  lessonTag: lesson.tag ?? "",
  lessonVersion: lesson.version ?? 0,
  lessonThumbnailSrc: lesson.thumbnail_file_name ?? "",
  isTrialLesson: Boolean(lesson.is_trial),
  isHidden: Boolean(lesson.hide_lesson),
  mockTestId: lesson.quiz_id ?? null,
  sectionId: lesson.section_id,
  likeId: lesson.like_id ?? null,
  isLiked: Boolean(lesson.like_id),
  likeCount: lesson.like_count ?? 0,
  ...(lesson.created_at && { createdAt: toDate(lesson.created_at) }),
});

interface Around extends SlideSource {
  /**
   * Follows from the product's `enc_key`. Without it, no lesson reports downloadable slides.
   */
  isEncrypted: boolean;
  locks: ReturnType<typeof locksOf>;
}

/**
 * Runs `make` on the first call and returns the same value afterwards. The value is wrapped in an
 * object so that a result of null or undefined also counts as made. If `make` throws, nothing is
 * stored and the next call tries again.
 */
function once<Value>(make: () => Value): () => Value {
  let made: { value: Value } | undefined;
  return () => {
    made ??= { value: make() };
    return made.value;
  };
}

/**
 * Slides and chapters are parsed when they are first read, because most lessons of a long course are never
 * opened.
 */
function contentsOf(lesson: LessonAnswer, isReleased: boolean, around: Around) {
  const { id, lesson_type, long_description, duration } = lesson;
  // Shared by the slides, the code id and the download check, so `lesson_data` is parsed at most
  // once per lesson.
  const files = once(() => readList<SlideAnswer>(lesson.lesson_data, `lesson_data of lesson ${id}`));
  // Whether a live class is still open is decided when the slides are first read. The result is
  // then kept, so a class that ends later needs a new conversion to show its files.
  const slides = once(() => setSlideData(lesson, files(), around));
  const chapters = once(() =>
    lesson_type === VIDEO ? constructChaptersDataForPlayer(long_description, duration) : [],
  );
  // Uses only values that are already at hand. The getter below checks it first, so the files of a
  // lesson that can't be downloaded aren't parsed for this question.
  const mayDownload = around.isEncrypted && lesson_type !== CODE && isReleased;
  return {
    get slides() {
      return slides();
    },
    get lessonChapters() {
      return chapters();
    },
    get codeId() {
      // `setSlideData` returns no slides for code lessons, so their id is taken directly from the
      // first file. It is null if there are no files.
      return lesson_type === CODE ? (files()[0]?.code_id ?? null) : null;
    },
    get hasDownloadableSlides() {
      return mayDownload && files().some(({ src_type, src }) => isSlideDownloadable(src_type as number, src));
    },
  };
}

/**
 * The object with the getters has to be the target of `Object.assign`, because only the target
 * keeps them as getters. None of the other objects may have a key with a getter's name: assigning
 * to a property without a setter throws an error.
 */
function toLesson(lesson: LessonAnswer, around: Around): Lesson {
  const { lesson_type } = lesson;
  const held = around.locks(lesson);
  // A lesson without drip data counts as released.
  const isReleased = !held.dripData || held.dripData.isReleased;
  const isLive = lesson_type === LIVE || lesson_type === TAVO_LIVE;
  // Object spread would call the getters of the contents and parse them at once.
  return Object.assign(contentsOf(lesson, isReleased, around), textsOf(lesson), held, {
    attachmentUrls: isReleased ? attachmentsOf(lesson) : [],
    liveLessonDetails: isLive ? setLiveLessonDetails(lesson) : null,
  });
}

/** Converts a product's lessons. For hidden lessons, only the ids are kept. */
export function setLessonDetails(product: ProductAnswer, mockTests: MockTests): Lessons {
  const all = product.lessons ?? [];
  const visible = all.filter(({ hide_lesson }) => !hide_lesson);
  const around = {
    locks: locksOf(product),
    tests: testsForSlides(mockTests),
    hasPaths: Boolean(product.content_signed_url?.includes("/v6/")),
    isEncrypted: Boolean(product.enc_key),
  };
  // Objects list integer keys in ascending order, so `lessonDetails` loses the order of the
  // response. `lessonIds` preserves it: lessons 9 and 4 stay in that order there.
  return {
    lessonDetails: Object.fromEntries(visible.map((lesson) => [lesson.id, toLesson(lesson, around)])),
    lessonIds: visible.map(({ id }) => id),
    totalHiddenLessonsIds: all.filter(({ hide_lesson }) => hide_lesson).map(({ id }) => id),
  };
}
