import type { LiveClass } from "../live/classes";

/** The API's codes for kinds of slides. */
export const slideKind = {
  image: 1,
  encryptedVideo: 2,
  encryptedPdf: 3,
  video: 4,
  youtube: 5,
  vimeo: 6,
  test: 7,
  pdf: 8,
  encryptedAudio: 12,
  audio: 13,
  encryptedImage: 14,
  encryptedPackage: 15,
  scorm: 16,
  tincan: 18,
  article: 20,
  liveClass: 21,
} as const;

/** The API's codes for kinds of lessons. */
export const lessonKind = {
  video: 1,
  slides: 2,
  package: 4,
  test: 5,
  pdf: 6,
  live: 7,
  audio: 8,
  article: 9,
  code: 15,
} as const;

export interface SlideRecord {
  src: string;
  src_type: number;
  src_id: number;
  state: number;
  no_of_formats: number;
  /** The first page of a lesson that consists of web pages, or the id of a test. */
  url?: string | number;
}

/** An attached file, or a link if it has a `url`. */
export interface Attachment {
  name: string;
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
  live?: LiveClass;
  attachments: Attachment[];
  quiz_id: number | null;
  /** The id of a coding exercise. */
  code?: number;
  /** The id of another school's lesson that this lesson displays. */
  resource_lesson_id: number | null;
  thumbnail_file_name: string | null;
  /** The number of hours from the server's start until the lesson opens. */
  opensAfter?: number;
}

const ready = 4;

export const slide = (kind: keyof typeof slideKind, src: string): SlideRecord => ({
  src,
  src_type: slideKind[kind],
  src_id: 1,
  state: ready,
  no_of_formats: 5,
});

const encryptedKind: Record<number, number> = {
  [slideKind.video]: slideKind.encryptedVideo,
  [slideKind.pdf]: slideKind.encryptedPdf,
  [slideKind.audio]: slideKind.encryptedAudio,
  [slideKind.image]: slideKind.encryptedImage,
};

/** Set `id` only if it can't be derived from the lesson's position in the course. */
type More = Partial<Omit<LessonRecord, "title" | "lesson_type" | "slides">>;
/** A lesson whose id and section are not assigned yet. */
export type Draft = More & Pick<LessonRecord, "title" | "lesson_type" | "slides">;

export const film = (title: string, src: string, duration: number, more: More = {}): Draft => ({
  title,
  lesson_type: lessonKind.video,
  slides: [slide("video", src)],
  duration,
  ...more,
});

/** Marks a lesson's files as encrypted. Only encrypted files can be downloaded in the app. */
export const encrypted = (draft: Draft): Draft => ({
  ...draft,
  slides: draft.slides.map((one) => ({ ...one, src_type: encryptedKind[one.src_type] ?? one.src_type })),
});

export const hosted = (
  title: string,
  host: "youtube" | "vimeo",
  address: string,
  more: More = {},
): Draft => ({
  ...film(title, address, 60, more),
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

/** Assigns consecutive ids to lessons whose ids can't be derived from their position. */
export const numbered = (first: number, drafts: Draft[]): Draft[] =>
  drafts.map((draft, index) => ({ ...draft, id: first + index }));

/**
 * A lesson that consists of web pages: a SCORM package, a similar package, or an article. `src` is the name
 * of the uploaded file. The pages are in a folder that is named after this file, and `start` is the first
 * page.
 */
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
