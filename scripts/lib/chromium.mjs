import { spawnSync } from "node:child_process";
import { existsSync, readdirSync } from "node:fs";
import { homedir } from "node:os";
import { delimiter, join } from "node:path";

/** The complete browser: names of its executable on the PATH, and paths under which Playwright installs it. */
const whole = {
  names: ["chromium", "chromium-browser", "google-chrome", "google-chrome-stable"],
  builds: ["chrome-linux/chrome", "chrome-linux64/chrome"],
};
/** The headless shell, a browser that can't open windows but needs only half the CPU time. */
const light = {
  names: ["chromium-headless-shell"],
  builds: ["chrome-headless-shell-linux64/chrome-headless-shell"],
};

/**
 * The full path of a Chromium: the one named in CHROMIUM_PATH, one on the PATH, or one that Playwright installed. With
 * `isLight`, the headless shell is preferred.
 */
export function findChromium(isLight = false) {
  const named = process.env.CHROMIUM_PATH;
  if (named) return existsSync(named) ? named : undefined;
  const kinds = isLight ? [light, whole] : [whole, light];
  return kinds.map(onPath).find(Boolean) ?? kinds.map(installedByPlaywright).find(Boolean);
}

function onPath({ names }) {
  const folders = (process.env.PATH ?? "").split(delimiter);
  return names
    .flatMap((name) => folders.map((folder) => join(folder, name)))
    .find((file) => existsSync(file));
}

function installedByPlaywright({ builds }) {
  const cache = process.env.PLAYWRIGHT_BROWSERS_PATH ?? join(homedir(), ".cache", "ms-playwright");
  if (!existsSync(cache)) return undefined;
  return readdirSync(cache)
    .filter((name) => name.startsWith("chromium"))
    .flatMap((folder) => builds.map((build) => join(cache, folder, build)))
    .find((file) => spawnSync(file, ["--version"]).status === 0);
}
