import { describeClass } from "../live/classes";
import type { LessonRecord, SlideRecord } from "./slides";
import { schemeOf } from "./traits";

/** Newer courses name each file's folder; its last part is the name of what lies in it. */
const folderOf = (lesson: LessonRecord, { src, src_id }: SlideRecord) => ({
  content_id: `${src_id}/${src_id}`,
  content_path: `7/${lesson.id}/${src.replace(/\.\w+$/, "").replaceAll(" ", "-")}`,
  content_path_extn: "plain/locked",
});

const attachmentType = { file: 50, link: 51 } as const;

function attachmentsOf(lesson: LessonRecord) {
  return lesson.attachments.map(({ name, url }, index) => ({
    src: name,
    src_id: lesson.id * 10 + index + 1,
    src_type: url ? attachmentType.link : attachmentType.file,
    url: url ?? null,
    content_path: null,
  }));
}

/** A lesson in the platform's form: what lies in it travels as JSON text. */
export function lessonAnswer(lesson: LessonRecord, startedAt: number) {
  const { slides, attachments: _, code, opensAfter: __, live, ...known } = lesson;
  const isInFolders = schemeOf(Math.floor(lesson.id / 1000)) === "v6";
  const content = isInFolders ? slides.map((slide) => ({ ...slide, ...folderOf(lesson, slide) })) : slides;
  return {
    ...known,
    ...(live && describeClass(live, startedAt)),
    version: 1,
    lesson_data: JSON.stringify(code ? [{ code_id: code }] : content),
    pdf_file_name: JSON.stringify(attachmentsOf(lesson)),
    like_id: null,
    created_at: new Date(startedAt - 30 * 24 * 3_600_000).toISOString(),
  };
}
