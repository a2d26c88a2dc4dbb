// Reads JSON files that people write or save, and says in plain words why one can't be read.
const { readFileSync, statSync } = require("node:fs");

exports.isFile = (path) =>
  typeof path === "string" && Boolean(statSync(path, { throwIfNoEntry: false })?.isFile());

/** Where a text stops being JSON, and why. */
function faultOfJson(text) {
  try {
    require("esbuild").transformSync(text, { loader: "json", logLevel: "silent" });
  } catch ({ errors: [{ location, text: reason }] }) {
    return `Line ${location.line}: ${reason}. Names and values stand in quotes, with a comma between one line and the next.`;
  }
}

/** The table that a JSON file holds, or what is wrong with the file. */
exports.readTable = (path) => {
  const text = readFileSync(path, "utf8");
  // Some editors and shells begin a file with a byte order mark, or write UTF-16.
  if (/^[\uFEFF\uFFFD]/.test(text)) return { fault: "Save it as UTF-8 without a byte order mark." };
  try {
    const table = JSON.parse(text);
    return /^\s*\{/.test(text) ? { table } : { fault: "It must hold a JSON object: { ... }." };
  } catch (error) {
    return { fault: faultOfJson(text) ?? error.message };
  }
};
