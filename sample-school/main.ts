import { parseArgs } from "node:util";
import { demoCode, demoPassword } from "./account/data";
import { startSampleSchool } from "./index";

const { values } = parseArgs({
  options: { port: { type: "string", default: "4707" }, scene: { type: "string", multiple: true } },
});

async function main() {
  const school = await startSampleSchool({ port: Number(values.port), scene: values.scene });
  console.log(`Sample school: ${school.url}
  Learner         learner@lumen.school / ${demoPassword}
  One-time code   ${demoCode}
  Mails           ${school.settings.WEB_URL}/mailbox
  Scenes, faults  ${school.url}/control`);
  for (const signal of ["SIGINT", "SIGTERM"] as const) {
    process.once(signal, () => school.close().then(() => process.exit(0)));
  }
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
