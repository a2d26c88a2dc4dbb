// Installs what the other commands need: the packages, and a browser if it is requested. This is plain JavaScript
// without imports from packages, because it runs before they are installed.
import { spawnSync } from "node:child_process";
import { existsSync, statSync } from "node:fs";
import { findChromium } from "./lib/chromium.mjs";

const run = (command, args) =>
  spawnSync(command, args, { stdio: "inherit", shell: process.platform === "win32" }).status === 0;

const installed = "node_modules/.package-lock.json";
if (!existsSync(installed) || statSync(installed).mtimeMs < statSync("package-lock.json").mtimeMs) {
  console.log("Installing packages");
  if (!run("npm", ["ci", "--no-audit", "--no-fund"])) process.exit(1);
}

if (process.argv.includes("--browser") && !findChromium()) {
  console.log("Installing a browser");
  const byRoot = process.getuid?.() === 0 && existsSync("/usr/bin/apt-get");
  const install = (name) => run("apt-get", ["install", "-y", "-qq", name]);
  const done = byRoot
    ? run("apt-get", ["update", "-qq"]) && (install("chromium-headless-shell") || install("chromium"))
    : run("npx", ["playwright", "install", "chromium"]);
  if (!done || !findChromium()) {
    console.error("No Chromium was found or could be installed. Install one, or name it in CHROMIUM_PATH.");
    process.exit(1);
  }
}
