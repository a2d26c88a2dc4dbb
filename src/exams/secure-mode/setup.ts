import { t } from "@/i18n";
import { alerts } from "@/platform/alerts";
import { examLock } from "@/platform/exam-lock";

export type SetupResult = "success" | "dndFailed" | "pinFailed" | "cancelled";

const CHECK_EVERY = 1500;
const CHECKS = 21;

interface Setup {
  isStopped: boolean;
  stopListening: () => void;
}

/** The setup of the secure exam mode for the open test. A new setup stops the previous one. */
let current: Setup | undefined;

const wait = () => new Promise((resolve) => setTimeout(resolve, CHECK_EVERY));

const askForConsent = () =>
  new Promise<"ok" | "cancel">((resolve) => {
    alerts.alert(
      t("testPlayer:examInstructionsTitle"),
      t("testPlayer:examInstructions"),
      [
        { text: t("common:ok"), onPress: () => resolve("ok") },
        { text: t("testPlayer:cancel"), style: "cancel", onPress: () => resolve("cancel") },
      ],
      { cancelable: false },
    );
  });

/**
 * Asks the learner for a permission and polls until it is granted. Returns false if the learner doesn't grant the
 * permission within 30 seconds.
 */
async function obtain(setup: Setup, isGranted: () => Promise<boolean>, ask: () => void): Promise<boolean> {
  if (await isGranted()) return true;
  if (setup.isStopped) return false;
  ask();
  for (let check = 0; check < CHECKS; check += 1) {
    await wait();
    if (setup.isStopped) return false;
    if (await isGranted()) return true;
  }
  return false;
}

const hasAccess = () => examLock.hasDndAccess({});
const isPinned = () => examLock.isAppPinnned({});

async function lockPhone(setup: Setup): Promise<SetupResult> {
  if ((await askForConsent()) === "cancel") return "cancelled";
  if (!(await obtain(setup, hasAccess, () => examLock.requestDndAccess({})))) return "dndFailed";
  console.log("SDT: calling isAppPinnned");
  if (!(await obtain(setup, isPinned, () => examLock.pinApp({})))) return "pinFailed";
  if (setup.isStopped) return "cancelled";
  console.log("SDT: calling startSecureTestModeDetection");
  examLock.startSecureTestModeDetection({});
  return "success";
}

/** Cancels the setup in progress. Its promise then resolves to undefined. */
export function stopSetupSecureTestEnv(): void {
  if (!current) return;
  current.isStopped = true;
  current.stopListening();
  current = undefined;
}

/** Cancels a setup in progress, and stops detecting whether the learner leaves the app. */
export function stopSecureTestMode(): void {
  stopSetupSecureTestEnv();
  examLock.stopSecureTestModeDetection({});
}

/**
 * Prepares the phone for an exam: after the learner has agreed, the phone is muted and the app is pinned. `onExit` is
 * called whenever the learner leaves the app. Resolves to undefined if the setup was stopped.
 */
export async function setupSecureTestEnv(onExit: () => void): Promise<SetupResult | undefined> {
  stopSetupSecureTestEnv();
  const setup: Setup = { isStopped: false, stopListening: examLock.onExit(onExit) };
  current = setup;
  const result = await lockPhone(setup);
  return setup.isStopped ? undefined : result;
}

export const isSecureTestEnvReady = async (): Promise<boolean> => (await hasAccess()) && (await isPinned());
