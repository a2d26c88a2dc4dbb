import { execFileSync } from "node:child_process";
import { existsSync, readdirSync, statSync } from "node:fs";

/** Files and folders that affect the build. */
const sources = "src modules public schools scripts/lib index.ts app.config.ts *.config.js package-lock.json";
/** The build writes this folder last, so an interrupted build doesn't have it. */
const code = "dist/web/_expo/static/js/web";

const timeOf = (file: string) => statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? 0;
const newest = (files: string[]) => Math.max(0, ...files.map(timeOf));

function isFresh(): boolean {
  const listed = ["ls-files", "-co", "--exclude-standard", ...sources.split(" ")];
  const written = execFileSync("git", listed, { encoding: "utf8" }).trim().split("\n");
  const built = existsSync(code) ? readdirSync(code).map((name) => `${code}/${name}`) : [];
  return newest(written) <= newest(built);
}

/** Rebuilds the app if its code has changed since the last build, so that the tests run the current code. */
export default function buildWhatChanged(): void {
  if (process.env.APP_SITE || process.env.APP_BUILD || isFresh()) return;
  console.log("The code has changed: building the app");
  const env = { ...process.env, EXPO_OFFLINE: "1", EXPO_NO_TELEMETRY: "1", CI: "1" };
  execFileSync("npx", ["expo", "export", "-p", "web", "--output-dir", "dist/web"], { env, stdio: "inherit" });
}
