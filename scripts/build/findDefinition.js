const { existsSync, readFileSync } = require("node:fs");
const { dirname, join, resolve } = require("node:path");
const { parseSync } = require("@babel/core");

const SOURCE = resolve(__dirname, "../../src");
const ENDINGS = [".ts", ".tsx", "/index.ts", "/index.tsx"];

/** The file that an import inside the app names; none for a library's, nor where each device has its own half. */
function locate(source, from) {
  if (!/^(@\/(?!platform)|\.)/.test(source)) return undefined;
  const path = source.startsWith("@/") ? join(SOURCE, source.slice(2)) : resolve(dirname(from), source);
  return ENDINGS.map((ending) => path + ending).find(existsSync);
}

const parsed = new Map();

function statementsOf(file) {
  const plugins = ["typescript", ...(file.endsWith("x") ? ["jsx"] : [])];
  const options = { filename: file, babelrc: false, configFile: false, parserOpts: { plugins } };
  if (!parsed.has(file)) parsed.set(file, parseSync(readFileSync(file, "utf8"), options).program.body);
  return parsed.get(file);
}

const declares = ({ declaration }, name) =>
  declaration?.id?.name === name || declaration?.declarations?.some(({ id }) => id.name === name);

/** The file that defines what `file` exports as `name`. Where it bears another name there, `file` has to hand it on. */
function search(file, name) {
  for (const node of statementsOf(file)) {
    const target = node.source && locate(node.source.value, file);
    if (node.type === "ExportAllDeclaration" && target) {
      const found = search(target, name);
      if (found) return found;
    }
    const specifier = node.specifiers?.find(({ exported }) => exported?.name === name);
    if (specifier) return (target && specifier.local?.name === name && search(target, name)) || file;
    if (declares(node, name)) return file;
  }
  return undefined;
}

/** For an import of one name, "@/core/utils?name", the file to load. */
exports.findDefinition = (request) => {
  const [source, name] = request.split("?");
  const file = name && locate(source);
  return file && (search(file, name) ?? file);
};
