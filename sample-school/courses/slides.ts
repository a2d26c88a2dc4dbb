import type { LiveClass } from "../live/classes";

/** The platform's numbers for kinds of slides. */
const slideKind = {
  image: 1,
  encryptedVideo: 2,
  encryptedPdf: 3,
  video: 4,
  youtube: 5,
  vimeo: 6,
  pdf: 8,
  audio: 13,
  scorm: 16,
  tincan: 18,
  article: 20,
  liveClass: 21,
} as const;

/** The platform's numbers for kinds of lessons. */
export const lessonKind = { video: 1, slides: 2, pdf: 6, package: 4, live: 7, audio: 8, article: 9 } as const;

export interface SlideRecord {
  src: string;
  src_type: number;
  src_id: number;
  state: number;
  no_of_formats: number;
  /** Where a package begins. */
  url?: string;
}

export interface LessonRecord {
  id: number;
  section_id: number;
  title: string;
  lesson_type: number;
  duration: number;
  short_description: string;
  long_description: string | null;
  tag: string | null;
  is_trial: boolean;
  hide_lesson: boolean;
  like_count: number;
  slides: SlideRecord[];
  attachments: { name: string; url?: string }[];
  live?: LiveClass;
}

const ready = 4;

const slide = (kind: keyof typeof slideKind, src: string): SlideRecord => ({
  src,
  src_type: slideKind[kind],
  src_id: 1,
  state: ready,
  no_of_formats: 5,
});

type More = Partial<Omit<LessonRecord, "title" | "lesson_type" | "slides">>;
/** A lesson that doesn't know its place yet. */
export type Draft = More & Pick<LessonRecord, "title" | "lesson_type" | "slides">;

export const film = (title: string, src: string, duration: number, more: More = {}): Draft => ({
  title,
  lesson_type: lessonKind.video,
  slides: [slide("video", src)],
  duration,
  ...more,
});

export const encryptedFilm = (title: string, src: string, duration: number): Draft => ({
  ...film(title, src, duration),
  slides: [slide("encryptedVideo", src)],
});

export const hosted = (title: string, host: "youtube" | "vimeo", address: string): Draft => ({
  ...film(title, address, 60),
  slides: [slide(host, address)],
});

export const sound = (title: string, src: string, duration: number, more: More = {}): Draft => ({
  title,
  lesson_type: lessonKind.audio,
  slides: [slide("audio", src)],
  duration,
  ...more,
});

export const sheet = (title: string, src: string, more: More = {}): Draft => ({
  title,
  lesson_type: lessonKind.pdf,
  slides: [slide("pdf", src)],
  ...more,
});

/** A package or an article with the page it begins with; the file's name is its folder's. */
export const webPackage = (
  title: string,
  kind: "scorm" | "tincan" | "article",
  src: string,
  start: string,
): Draft => ({
  title,
  lesson_type: kind === "article" ? lessonKind.article : lessonKind.package,
  slides: [{ ...slide(kind, src), url: start }],
});

export const pictures = (title: string, files: string[], more: More = {}): Draft => ({
  title,
  lesson_type: lessonKind.slides,
  slides: files.map((file) => slide("image", file)),
  ...more,
});

export const mixed = (title: string, drafts: Draft[], more: More = {}): Draft => ({
  title,
  lesson_type: lessonKind.slides,
  slides: drafts.flatMap(({ slides }) => slides),
  ...more,
});
