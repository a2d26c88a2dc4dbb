// Copies the files that browsers need to show PDFs (a worker, fonts and decoders) from their package to the public
// folder. The folder's name contains the version, so browsers may cache the files permanently.
const { cpSync, existsSync, mkdirSync, readdirSync, renameSync, rmSync } = require("node:fs");
const { dirname, join, resolve } = require("node:path");

const FOLDER = resolve(__dirname, "../../public/pdf");
const PARTS = ["cmaps", "iccs", "standard_fonts", "wasm"];

exports.providePdfFiles = () => {
  const { version } = require("pdfjs-dist/package.json");
  const target = join(FOLDER, version);
  if (existsSync(target)) return;
  const source = dirname(require.resolve("pdfjs-dist/package.json"));
  mkdirSync(FOLDER, { recursive: true });
  for (const old of readdirSync(FOLDER)) rmSync(join(FOLDER, old), { recursive: true, force: true });
  // Another command may copy the files at the same moment. Renaming a finished copy makes sure that no incomplete
  // folder is used.
  const draft = `${FOLDER}-${process.pid}`;
  for (const part of PARTS) cpSync(join(source, part), join(draft, part), { recursive: true });
  cpSync(join(source, "legacy/build/pdf.worker.min.mjs"), join(draft, "worker.mjs"));
  if (!existsSync(target)) renameSync(draft, target);
  rmSync(draft, { recursive: true, force: true });
};
