/*
 * Turns a stored lesson into the API's answer. Slides and attachments become JSON strings, a live
 * class adds its description, and likes are counted from the school's shared list for the learner
 * who asks.
 */
import { lessonContent } from "../communities/likes";
import type { Call } from "../kernel/routes";
import { describeClass } from "../live/classes";
import type { LessonRecord, SlideRecord } from "./slides";
import { schemeOf } from "./traits";

/**
 * In newer courses, each file has a folder of its own. The last part of `content_path` is the file's name without its
 * extension.
 */
const folderOf = (lesson: LessonRecord, { src, src_id }: SlideRecord) => ({
  content_id: `${src_id}/${src_id}`,
  content_path: `7/${lesson.id}/${src.replace(/\.\w+$/, "").replaceAll(" ", "-")}`,
  content_path_extn: "plain/locked",
});

/**
 * The course's id decides the layout: 1003004 belongs to 1003. Outside "v6" the spread of false
 * adds nothing, so slides keep their own fields.
 */
export function contentOf(lesson: LessonRecord) {
  const isInFolders = schemeOf(Math.floor(lesson.id / 1000)) === "v6";
  return lesson.slides.map((slide) => ({ ...slide, ...(isInFolders && folderOf(lesson, slide)) }));
}

const attachmentType = { file: 50, link: 51 } as const;

function attachmentsOf(lesson: LessonRecord) {
  // Attachments of lesson 1003001 get the ids 10030011, 10030012 and so on. One with a URL is a
  // link, others are files.
  return lesson.attachments.map(({ name, url }, index) => ({
    src: name,
    src_id: lesson.id * 10 + index + 1,
    src_type: url ? attachmentType.link : attachmentType.file,
    url: url ?? null,
    content_path: null,
  }));
}

/**
 * These two lessons are damaged only while `isDamaged` is set.
 */
const withoutSlides = 1_003_003;
const withoutAttachments = 1_003_002;

/** A lesson as the API returns it, with its content as a JSON string. */
export function lessonAnswer(lesson: LessonRecord, { school, learner }: Pick<Call, "school" | "learner">) {
  const { startedAt, likes } = school;
  // Added to the lesson's own number: 7 likes and one from this list give 8.
  const likesOfIt = likes.list.filter(
    (like) => like.content_type === lessonContent && like.content_id === lesson.id,
  );
  // Takes out the fields that must not reach the answer in their stored form.
  const { slides: _, attachments: __, code, opensAfter: ___, live, ...known } = lesson;
  const data = JSON.stringify(code ? [{ code_id: code }] : contentOf(lesson));
  const { isDamaged } = school.courses;
  return {
    ...known,
    ...(live && describeClass(live, startedAt)),
    version: 1,
    lesson_data: isDamaged && lesson.id === withoutSlides ? data.slice(0, data.length / 2) : data,
    pdf_file_name:
      isDamaged && lesson.id === withoutAttachments ? null : JSON.stringify(attachmentsOf(lesson)),
    like_id: likesOfIt.find(({ user_id }) => user_id === learner?.id)?.id ?? null,
    like_count: lesson.like_count + likesOfIt.length,
    created_at: new Date(startedAt - 30 * 24 * 3_600_000).toISOString(),
  };
}
