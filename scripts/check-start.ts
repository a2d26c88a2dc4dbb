// Runs a finished Android bundle like a phone does: first for a push message without any screen, then with the first
// screen.
import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { buildHermesBundleAsync } from "@expo/metro-config/build/serializer/exportHermes";
import { startSampleSchool } from "../sample-school/index";
import { startPhone } from "./lib/phone";
import { readSchoolBuild } from "./lib/schoolBuild";

const [folder] = process.argv.slice(2);
const PATIENCE_MS = 60_000;

function readCode(): string {
  const place = join(folder, "_expo/static/js/android");
  const [file] = readdirSync(place).filter((name) => name.endsWith(".js"));
  return readFileSync(join(place, file), "utf8");
}

async function main() {
  const code = readCode();
  // Phones run the code as Hermes bytecode, and Hermes accepts less syntax than Node. `buildHermesBundleAsync` throws
  // if Hermes can't compile the code.
  await buildHermesBundleAsync({ projectRoot: ".", filename: folder, code, map: null });

  const school = await startSampleSchool();
  const { origin } = new URL(readSchoolBuild().values.API_BASE_URL);
  const phone = startPhone(code, (address) => address.replace(origin, school.url));
  const { faults } = phone;
  const expect = async (what: string, isSo: () => boolean) => {
    const end = Date.now() + PATIENCE_MS;
    while (!isSo() && !faults.length && Date.now() < end)
      await new Promise((resolve) => setTimeout(resolve, 100));
    if (!isSo()) faults.push(`The app doesn't ${what}`);
  };

  phone.runTask("ReactNativeFirebaseMessagingHeadlessTask", { messageId: "a", data: { message_id: "5" } });
  await expect("report a push message that finds it closed", () =>
    school.requests().some(({ path }) => path === "/events"),
  );
  if (!faults.length) phone.open();
  await expect("show the school's courses", () => phone.texts().includes("Field Biology"));
  const lost = phone.pictures().filter((address) => !address || address.startsWith("file:///android_res/"));
  if (lost.length) faults.push(`No image view opens ${lost.join(", ")}`);
  for (const fault of faults) console.error(fault);
  process.exit(faults.length ? 1 : 0);
}

main();
