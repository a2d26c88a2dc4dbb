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
 * Cancels transfers that were started before the app was restarted and are still running. They are cancelled once,
 * before any new transfer, because an old and a new transfer would write to the same file.
 */
export const endSurvivingTransfers = (): Promise<void> => {
  ending ??= endAll();
  return ending;
};
