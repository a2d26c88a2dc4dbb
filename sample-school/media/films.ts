import { existsSync, readFileSync } from "node:fs";
import { extname, join, normalize } from "node:path";
import { findLesson } from "../courses/lessons";
import { bytes, type Reply, refuse } from "../kernel/reply";
import type { Call } from "../kernel/routes";
import { lessonFile } from "./lessonFiles";
import { isSigned } from "./signatures";
import { type Kept, keepable, lengthOf, offlineQuality, streamFile, stretch } from "./streams";

const types: Record<string, string> = {
  mpd: "application/dash+xml",
  lds: "application/dash+xml",
  m3u8: "application/vnd.apple.mpegurl",
  mp4: "video/mp4",
  mp3: "audio/mpeg",
  png: "image/png",
};

function stored(name: string): Reply {
  const file = join(__dirname, "films", normalize(`/${name}`));
  const type = types[extname(file).slice(1)];
  return type && existsSync(file) ? bytes(readFileSync(file), type) : refuse(404, "There is no such film.");
}

interface Asked {
  lesson: number;
  stem: string;
  name: string;
  isEncrypted: boolean;
  isInFolder: boolean;
}

/**
 * Parses the path of a video's file, such as "1003001/audio_video/Moss_uenc/stream.mpd", or in the newer URL
 * layout "1010001/Moss/plain/ndrm/audio_video/stream.mpd".
 */
function readPath(path: string): Asked | undefined {
  const named = /([^/]+)\/(?:offline_)?audio_video\/([^/]+)_(uenc|ctr|cenc)\/([^/]+)$/.exec(path);
  if (named) {
    const [, lesson, stem, mark, name] = named;
    return { lesson: Number(lesson), stem, name, isEncrypted: mark !== "uenc", isInFolder: false };
  }
  const foldered = /(\d+)\/([^/]+)\/\w+\/(ndrm|sdrm\/\w+)\/audio_video\/([^/]+)$/.exec(path);
  if (!foldered) return undefined;
  const [, lesson, stem, root, name] = foldered;
  return { lesson: Number(lesson), stem, name, isEncrypted: root !== "ndrm", isInFolder: true };
}

/** The file names under which the app stores a downloaded video and its audio track. */
function keptNames({ school, params }: Call, { lesson, stem, isInFolder }: Asked): Kept | undefined {
  const found = findLesson(school, lesson);
  const spoken = stem.replaceAll("-", " ");
  const slide = found?.lesson.slides.find(
    ({ src }) => src.replace(/\.\w+$/, "").replaceAll("-", " ") === spoken,
  );
  if (!found || !slide) return undefined;
  const prefix = params.rest.includes("paid") ? "PTAVO" : "TTAVO";
  const own = isInFolder
    ? (part: string) => `RARAD_1_1_${slide.src_id}-${part}`
    : (part: string) => `${prefix}_${found.product.id}_${lesson}_${slide.src_id}-${part.replace("_", "_0_")}`;
  return { video: own("5_videostream.mp4"), audio: own("6_audiostream.mp4") };
}

/** In older courses, a downloaded video is a single file. */
const isWhole = (path: string) => path.endsWith("_cencm4f.mp4");

export function film(call: Call): Reply {
  const { rest } = call.params;
  if (!isSigned(rest, call.query)) return refuse(403, "This address is not signed.");
  if (isWhole(rest)) return stored("short.mp4");
  const asked = readPath(rest);
  if (!asked) return lessonFile(`/${rest}`) ?? stored(rest);
  const { name, stem, isEncrypted } = asked;
  const offline = offlineQuality(name);
  const reply = stored(`stream/${offline ? "stream.mpd" : streamFile(name, stem)}`);
  if (!/\.(mpd|lds)$/.test(name)) return reply;
  if (isEncrypted && !call.query.has("sig")) return refuse(403, "This address is not signed.");
  const names = offline && keptNames(call, asked);
  const manifest = names ? keepable(String(reply.body), offline[2], names) : String(reply.body);
  const seconds = lengthOf(stem);
  return bytes(Buffer.from(seconds ? stretch(manifest, seconds) : manifest), reply.type);
}
