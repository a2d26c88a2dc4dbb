// Copies the files that browsers need to show PDFs (a worker, fonts and decoders) from their package to the public
// folder. The folder's name contains the version, so browsers may cache the files permanently.
const { cpSync, existsSync, mkdirSync, readdirSync, renameSync, rmSync } = require("node:fs");
const { dirname, join, resolve } = require("node:path");

const PROJECT = resolve(__dirname, "../..");
const FOLDER = join(PROJECT, "public/pdf");
const PARTS = ["cmaps", "iccs", "standard_fonts", "wasm"];

exports.providePdfFiles = () => {
  const { version } = require("pdfjs-dist/package.json");
  const target = join(FOLDER, version);
  if (existsSync(target)) return;
  const source = dirname(require.resolve("pdfjs-dist/package.json"));
  mkdirSync(FOLDER, { recursive: true });
  for (const old of readdirSync(FOLDER))
    if (old !== version) rmSync(join(FOLDER, old), { recursive: true, force: true });
  // Another build may start at the same moment, and builds copy the whole public folder. So the files are copied
  // elsewhere, and appear in the public folder all at once.
  const draft = join(PROJECT, `dist/pdf-${process.pid}`);
  for (const part of PARTS) cpSync(join(source, part), join(draft, part), { recursive: true });
  cpSync(join(source, "legacy/build/pdf.worker.min.mjs"), join(draft, "worker.mjs"));
  try {
    renameSync(draft, target);
  } catch (error) {
    rmSync(draft, { recursive: true });
    if (!existsSync(target)) throw error;
  }
};
