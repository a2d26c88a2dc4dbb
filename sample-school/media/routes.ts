import { existsSync, readFileSync } from "node:fs";
import { extname, join, normalize } from "node:path";
import { mainColour } from "../config/data";
import { bytes, picture, refuse } from "../kernel/reply";
import { type Call, open } from "../kernel/routes";
import { cover, icon } from "./covers";
import { lessonFile, stretch } from "./lessonFiles";
import { personPicture, schoolLogo, unknownPerson } from "./pictures";

function logo({ school, params }: Call) {
  const document = school.configurations.get(Number(params.school));
  return document
    ? bytes(schoolLogo(mainColour(document)), "image/png")
    : refuse(404, "There is no such school.");
}

function assetIcon({ params }: Call) {
  const drawing = icon(params.file.replace(/\.png$/, ""));
  return drawing ? picture(drawing) : refuse(404, "There is no such icon.");
}

const types: Record<string, string> = {
  mpd: "application/dash+xml",
  m3u8: "application/vnd.apple.mpegurl",
  mp4: "video/mp4",
  mp3: "audio/mpeg",
  png: "image/png",
};

function film({ params }: Call) {
  const lesson = lessonFile(params.rest);
  if (lesson && "status" in lesson) return lesson;
  const file = join(__dirname, "films", normalize(`/${lesson?.film ?? params.rest}`));
  const kind = extname(file).slice(1);
  if (!types[kind] || !existsSync(file)) return refuse(404, "There is no such film.");
  const content = readFileSync(file);
  return lesson?.seconds && kind === "mpd"
    ? bytes(Buffer.from(stretch(String(content), lesson.seconds)), types[kind])
    : bytes(content, types[kind]);
}

const still = () => bytes(readFileSync(join(__dirname, "films", "still.png")), types.png);

export const mediaRoutes = [
  open("thumbnails", "GET", "/*", still),
  open("stream", "GET", "/*", film),
  open("media", "GET", "/school/:school/logo.png", logo),
  open("media", "GET", "/covers/:file", ({ params }) => picture(cover(params.file.replace(/\.svg$/, "")))),
  open("media", "GET", "/people/:file", ({ params }) => bytes(personPicture(params.file), "image/png")),
  open("media", "GET", "/assets/defaultProfile-mobile-app.jpeg", () => bytes(unknownPerson(), "image/png")),
  open("media", "GET", "/assets/icons/:file", assetIcon),
];
