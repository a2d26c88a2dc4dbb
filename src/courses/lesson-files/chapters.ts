/*
 * Turns a description into chapters: the HTML becomes text, and each line yields a chapter or
 * nothing. An exception is logged and gives an empty list.
 */
import { KvoLogger } from "@/core/log";
import { readHtmlText } from "@/platform/html-text";
import type { LessonChapter } from "./models";
import { convertTimeStringToSeconds, formatTimeStringToHHMMSS } from "./times";

const FILE = "lessonChapters";
/**
 * The word boundaries reject `123:45` as a whole, instead of reading `23:45` from it.
 */
const TIME_STAMP = /\b\d{1,2}:\d{2}(?::\d{2})?\b/;

function readChapter(line: string, duration: number): LessonChapter | undefined {
  const [timeStamp] = line.match(TIME_STAMP) ?? [];
  if (!timeStamp) return undefined;
  const timeFrame = convertTimeStringToSeconds(timeStamp);
  const position = timeFrame / duration;
  // Written as a negation, this also drops a NaN position, which `position > 1` would let through.
  if (!(position <= 1)) return undefined;
  const startTime = formatTimeStringToHHMMSS(timeStamp);
  return { startTime, name: line.replace(timeStamp, "").trim(), timeFrame, position };
}

/** Reads a video's chapters from the lines of its description that contain a time. */
export function constructChaptersDataForPlayer(
  description: string | null | undefined,
  duration: number | string | null | undefined,
): LessonChapter[] {
  // Null, 0 and text that isn't a number end in an empty list.
  const seconds = Number(duration);
  if (!description || !seconds) return [];
  try {
    return readHtmlText(description)
      .split("\n")
      .map((line) => readChapter(line.trim(), seconds))
      .filter((chapter) => chapter !== undefined);
  } catch (error) {
    KvoLogger.error(
      FILE,
      "constructChaptersDataForPlayer()",
      `Exception in constructing chapters:: ${error}`,
    );
    return [];
  }
}
