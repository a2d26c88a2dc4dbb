// Checks a finished web build: it must contain all values of the school that SCHOOL_BUILD names, and none of the
// sample school's.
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

// Only values that identify a school are compared. Short values, such as colours and switches, can be the same for two
// schools, and the builds of both schools use the server on this machine.
const isName = (value: string) => value.length > 8 && !value.includes("127.0.0.1");
const lacking = Object.keys(own).filter((name) => isName(own[name]) && !holds(own[name]));
const foreign = Object.keys(others).filter(
  (name) => isName(others[name]) && !Object.values(own).includes(others[name]) && holds(others[name]),
);

for (const name of lacking) console.error(`${folder} lacks ${name}, ${own[name]}`);
for (const name of foreign) console.error(`${folder} has ${name} of another school, ${others[name]}`);
process.exit(lacking.length || foreign.length ? 1 : 0);
