// Generates the README's tables of values and files from the same data that validates a school's file.
import { readFileSync, writeFileSync } from "node:fs";
import groups from "../src/platform/build/values.json";
import { kinds } from "./lib/schoolFaults";
import files from "./lib/schoolFiles";

/**
 * The keys pick the groups in values.json and their order is the order in the README. A group
 * without a title here is left out of the README.
 */
const titles = {
  school: "The school",
  release: "Releases",
  look: "Look",
  signIn: "Ways to sign in",
  features: "What the app offers",
  services: "URLs of the platform's services, which its operator can tell you",
  tests: "Only for tests",
};

interface Value {
  kind: string;
  needed?: string;
  with?: string[];
  about: string;
}

const table = (head: string[], rows: string[][]) =>
  [head, head.map(() => "---"), ...rows].map((cells) => `| ${cells.join(" | ")} |`).join("\n");

/**
 * Names in bold have `needed` set to "always" or "one". The kind's description loses its examples:
 * "a colour, such as red" would become "a colour". A value whose `with` is ["a", "b"] gets "Needs
 * `a` and `b`." after its description.
 */
const rowOf = ([name, { kind, needed, with: others, about }]: [string, Value]) => [
  needed === "always" || needed === "one" ? `**\`${name}\`**` : `\`${name}\``,
  kinds[kind][1].replace(/,? such as .*/, ""),
  others ? `${about} Needs ${others.map((other) => `\`${other}\``).join(" and ")}.` : about,
];

const valueTables = Object.entries(titles).map(([group, title]) => {
  const values = Object.entries(groups[group as keyof typeof titles]) as [string, Value][];
  return `**${title}**\n\n${table(["value", "must be", "what it does"], values.map(rowOf))}`;
});

/**
 * A size of [512, 512] is shown as "512 × 512", and a file without a size gets an empty cell.
 */
const fileTable = table(
  ["file", "size", "what it is"],
  Object.entries(files).map(([name, { size, isOptional, about }]) => [
    isOptional ? `\`${name}\`` : `**\`${name}\`**`,
    size ? size.join(" × ") : "",
    about,
  ]),
);

/**
 * The keys are the names in the README's marker comments, between which `withTables` puts the
 * content.
 */
const sections = { files: fileTable, values: valueTables.join("\n\n") };

/** Returns the README with up-to-date tables. */
export const withTables = (readme: string) =>
  Object.entries(sections).reduce(
    (text, [name, content]) =>
      text.replace(
        new RegExp(`(<!-- ${name} -->\n)[^]*(<!-- end of ${name} -->)`),
        (_, start, end) => `${start}${content}\n${end}`,
      ),
    readme,
  );

// Writes the README only when this is run as a script, so the test can import `withTables` without
// changing it.
if (process.argv[1]?.endsWith("readme.ts"))
  writeFileSync("README.md", withTables(readFileSync("README.md", "utf8")));
