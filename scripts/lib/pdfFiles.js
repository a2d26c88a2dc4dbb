// What browsers load to read PDF documents: a worker, and the fonts and decoders that some documents need. They come
// with a package and are laid beside the page, in a folder that names their version: browsers may keep them for good.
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
  // Another command may do the same at this moment; whoever comes second finds the folder there.
  const draft = `${FOLDER}-${process.pid}`;
  for (const part of PARTS) cpSync(join(source, part), join(draft, part), { recursive: true });
  cpSync(join(source, "legacy/build/pdf.worker.min.mjs"), join(draft, "worker.mjs"));
  if (!existsSync(target)) renameSync(draft, target);
  rmSync(draft, { recursive: true, force: true });
};
