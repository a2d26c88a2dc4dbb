// Reads JSON files that people edit by hand, and explains in plain words why a file is invalid.
const { readFileSync, statSync } = require("node:fs");

exports.isFile = (path) =>
  typeof path === "string" && Boolean(statSync(path, { throwIfNoEntry: false })?.isFile());

/** Describes the first syntax error in a text, with its line. */
function faultOfJson(text) {
  try {
    require("esbuild").transformSync(text, { loader: "json", logLevel: "silent" });
  } catch ({ errors: [{ location, text: reason }] }) {
    return `Line ${location.line}: ${reason}. Names and values stand in quotes, with a comma between one line and the next.`;
  }
}

/** Returns the JSON object in a file, or a message that says what is wrong with the file. */
exports.readTable = (path) => {
  const text = readFileSync(path, "utf8");
  // Some editors and shells write a byte order mark, or UTF-16.
  if (/^[\uFEFF\uFFFD]/.test(text)) return { fault: "Save it as UTF-8 without a byte order mark." };
  try {
    const table = JSON.parse(text);
    return /^\s*\{/.test(text) ? { table } : { fault: "It must hold a JSON object: { ... }." };
  } catch (error) {
    return { fault: faultOfJson(text) ?? error.message };
  }
};
