import { Parser } from "htmlparser2";
import { KvoLogger } from "@/core/log";
import type { LessonChapter } from "./models";
import { convertTimeStringToSeconds, formatTimeStringToHHMMSS } from "./times";

const FILE = "lessonChapters";
const TIME_STAMP = /\b\d{1,2}:\d{2}(?::\d{2})?\b/;
/** Their text is no text of the page. */
const UNSEEN = ["script", "style"];

/** The lines of a text in HTML. Only line breaks part them: blocks such as paragraphs don't. */
function linesOf(html: string): string[] {
  const pieces: string[] = [];
  let unseen = 0;
  const parser = new Parser({
    onopentagname(name) {
      if (UNSEEN.includes(name)) unseen++;
      else if (name === "br") pieces.push("\n");
    },
    onclosetag(name) {
      if (UNSEEN.includes(name)) unseen--;
    },
    ontext(text) {
      if (!unseen) pieces.push(text);
    },
    onerror: (error) => KvoLogger.error(FILE, "linesOf()", `Error in DomHandler:: ${error}`),
  });
  parser.end(html);
  return pieces.join("").split("\n");
}

function readChapter(line: string, duration: number): LessonChapter | undefined {
  const [timeStamp] = line.match(TIME_STAMP) ?? [];
  if (!timeStamp) return undefined;
  const timeFrame = convertTimeStringToSeconds(timeStamp);
  const position = timeFrame / duration;
  if (!(position <= 1)) return undefined;
  const startTime = formatTimeStringToHHMMSS(timeStamp);
  return { startTime, name: line.replace(timeStamp, "").trim(), timeFrame, position };
}

/** The chapters of a video: the lines of its description that hold a time. */
export function constructChaptersDataForPlayer(
  description: string | null | undefined,
  duration: number | string | null | undefined,
): LessonChapter[] {
  const seconds = Number(duration);
  if (!description || !seconds) return [];
  try {
    return linesOf(description)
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
