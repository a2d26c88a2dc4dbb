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
 * Cancels transfers that are still running from before the app was restarted. This happens once, before any new
 * transfer, because both would write into the same files.
 */
export const endSurvivingTransfers = (): Promise<void> => {
  ending ??= endAll();
  return ending;
};
