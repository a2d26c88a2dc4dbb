import { describeError } from "@/core/log";
import { transfers } from "@/platform/downloads";
import { say } from "../records/lookups";

let ending: Promise<void> | undefined;

async function endAll(): Promise<void> {
  try {
    for (const transfer of await transfers.getSurviving()) transfer.stop();
  } catch (error) {
    say(`nobody tells of transfers that go on, ${describeError(error)}`);
  }
}

/**
 * Ends the transfers that the app's last run has left, once in each run and before any of its own begins: they would
 * write into the same files.
 */
export const endSurvivingTransfers = (): Promise<void> => {
  ending ??= endAll();
  return ending;
};
