// Runs all checks, builds and tests that must pass before a change is merged.
import { processesOf } from "./lib/machine";
import { runStep, type Step, type StepResult } from "./lib/steps";

const quiet = { EXPO_OFFLINE: "1", EXPO_NO_TELEMETRY: "1", CI: "1" };

const checks: Step[] = [
  { name: "lint, format and import rules", command: "npm run lint" },
  { name: "native libraries", command: "tsx scripts/check-libraries.ts" },
  { name: "types, phone and browser", command: "npm run types" },
];
const exportApp = "expo export --max-workers 2";
// Counts 2.5 GB for each Jest worker, which itself needs only 1 GB. The rest, and four cores, are left for
// the builds and checks that run in parallel.
const unitTests: Step = {
  name: "unit tests",
  command: `jest --maxWorkers=${processesOf(2.5, 4)}`,
  env: { CI: "1" },
};
const webBuild: Step = {
  name: "web build",
  command: `${exportApp} -p web --output-dir dist/web`,
  env: quiet,
};
const browserTests: Step = { name: "browser tests", command: "playwright test", env: { CI: "1" } };
// The app of a second school is built after the sample school's, to check that it contains none of the sample school's
// values.
const harbour = { ...quiet, SCHOOL_BUILD: "schools/harbour.json" };
const otherSchool: Step = {
  name: "another school's web build",
  command: `${exportApp} -p web --output-dir dist/harbour && tsx scripts/check-web.ts dist/harbour`,
  env: harbour,
};
const androidBundle: Step = {
  name: "Android app's first start",
  command: `${exportApp} -p android --no-bytecode --output-dir dist/android && tsx scripts/check-start.ts dist/android`,
  env: harbour,
};
const androidProject: Step = {
  name: "Android project",
  command: "expo prebuild --platform android --no-install --clean && tsx scripts/check-android.ts",
  env: harbour,
};

async function inOrder(steps: Step[]): Promise<StepResult[]> {
  const results: StepResult[] = [];
  for (const step of steps) results.push(await runStep(step));
  return results;
}

/** The browser tests need every core, so they run after everything else. */
async function runAll(): Promise<StepResult[]> {
  const [[built, ...others], ...checked] = await Promise.all([
    inOrder([webBuild, otherSchool]),
    inOrder([androidBundle, androidProject]),
    inOrder(checks),
    inOrder([unitTests]),
  ]);
  const results = [built, ...others, ...checked.flat()];
  return built.failed ? results : [...results, await runStep(browserTests)];
}

async function main() {
  const results = await runAll();
  for (const name of results.flatMap(({ flaky }) => flaky)) console.log(`passed at its second try: ${name}`);
  const sum = (key: "passed" | "failed") => results.reduce((total, result) => total + result[key], 0);
  console.log(`\n${sum("passed")} passed, ${sum("failed")} failed`);
  process.exit(sum("failed") ? 1 : 0);
}

main();
