// Looks into a finished browser app: is it wholly the school's that SCHOOL_BUILD names, with nothing of the sample's?
import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { readSchoolBuild } from "./lib/schoolBuild";

const [folder] = process.argv.slice(2);
const own = readSchoolBuild().values;
const others = readSchoolBuild("schools/sample.json").values;
const texts = readdirSync(folder, { recursive: true, encoding: "utf8" })
  .filter((file) => /\.(js|html)$/.test(file))
  .map((file) => readFileSync(join(folder, file), "utf8"));
const holds = (value: string) => texts.some((text) => text.replaceAll("\\", "").includes(value));

// A colour or a switch may stand for something else, and both schools live on one server; what names a school is its own.
const isName = (value: string) => value.length > 8 && !value.includes("127.0.0.1");
const lacking = Object.keys(own).filter((name) => isName(own[name]) && !holds(own[name]));
const foreign = Object.keys(others).filter(
  (name) => isName(others[name]) && !Object.values(own).includes(others[name]) && holds(others[name]),
);

for (const name of lacking) console.error(`${folder} lacks ${name}, ${own[name]}`);
for (const name of foreign) console.error(`${folder} has ${name} of another school, ${others[name]}`);
process.exit(lacking.length || foreign.length ? 1 : 0);
