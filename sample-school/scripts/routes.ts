/*
 * Serves MathJax files from the installed package, and the scripts, pictures and pages of the
 * imitated video providers.
 */
import { readFile } from "node:fs/promises";
import { dirname, extname, join, sep } from "node:path";
import { bytes, json, refuse } from "../kernel/reply";
import { type Call, open } from "../kernel/routes";
import { stillPicture, vimeoPage, youtubeScript } from "./hostedFilms";

const folder = dirname(require.resolve("mathjax/package.json"));

const types: Record<string, string> = {
  ".js": "text/javascript; charset=utf-8",
  ".woff": "font/woff",
  ".css": "text/css; charset=utf-8",
};

/** Serves the scripts and fonts that render formulas on web pages. */
async function typesetter({ params }: Call) {
  const file = join(folder, params.rest);
  // join resolves .. parts, so a path can end up outside the package; the check on folder plus
  // separator turns it away, as well as a sibling folder like mathjax-old. A failed read, for
  // instance of a directory, becomes undefined and thus a 404.
  const content = file.startsWith(folder + sep) ? await readFile(file).catch(() => undefined) : undefined;
  return content
    ? bytes(content, types[extname(file)] ?? "application/octet-stream")
    : refuse(404, "There is no such script.");
}

export const scriptRoutes = [
  open("scripts", "GET", "/ajax/libs/mathjax/2.7.1/*", typesetter),
  open("youtube", "GET", "/iframe_api", youtubeScript),
  open("stills", "GET", "/vi/:film/sddefault.jpg", stillPicture),
  open("scripts", "GET", "/vimeo-web-view/", vimeoPage),
  open("vimeo", "GET", "/api/oembed.json", ({ settings }) =>
    json({ thumbnail_url: `${settings.YOUTUBE_PICTURES_URL}/vi/any/sddefault.jpg` }),
  ),
];
