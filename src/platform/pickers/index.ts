import { alerts } from "../alerts";
import type { Pickers, PickResult, RefusalTexts } from "./contract";

export type { PickedFile, PickResult, RefusalTexts } from "./contract";
export { temporaryName } from "./contract";

const failed = (error: unknown): PickResult => ({
  kind: "failed",
  message: error instanceof Error ? error.message : String(error),
});

function askToRetry({ title, text, retry, close }: RefusalTexts): Promise<boolean> {
  return new Promise((resolve) => {
    const buttons = [
      { text: close, onPress: () => resolve(false) },
      { text: retry, onPress: () => resolve(true) },
    ];
    alerts.alert(title, text, buttons, { onDismiss: () => resolve(false) });
  });
}

async function hasCameraRight(refusal: RefusalTexts): Promise<boolean> {
  const { requestCameraPermissionsAsync } = await import("expo-image-picker");
  const { granted } = await requestCameraPermissionsAsync();
  return granted || ((await askToRetry(refusal)) && hasCameraRight(refusal));
}

const startedAt = Date.now();
/** Who comes back later than this wants another photo. */
const SOON = 600_000;

/**
 * The system may end the app behind the camera, and hands the photo to the next run. Who asks for a photo again soon
 * gets that one.
 */
async function findLostPhoto(picker: typeof import("expo-image-picker")) {
  if (Date.now() - startedAt > SOON) return undefined;
  const result = await picker.getPendingResultAsync();
  return (result && "assets" in result && result.assets) || undefined;
}

async function pickPhoto(source: "library" | "camera", refusal: RefusalTexts): Promise<PickResult> {
  const picker = await import("expo-image-picker");
  if (source === "camera" && !(await hasCameraRight(refusal))) return { kind: "cancelled" };
  const launch = source === "camera" ? picker.launchCameraAsync : picker.launchImageLibraryAsync;
  const lost = await findLostPhoto(picker);
  const assets = lost ?? (await launch({ mediaTypes: "images", selectionLimit: 1 })).assets;
  if (!assets) return { kind: "cancelled" };
  const { uri, fileSize, fileName } = assets[0];
  return { kind: "picked", file: { uri, size: fileSize, name: fileName ?? undefined } };
}

async function pickDocument(types: string[]): Promise<PickResult> {
  const { getDocumentAsync } = await import("expo-document-picker");
  // The picker would copy the file on the thread that draws the screen, which a document in a cloud holds up for long.
  const { assets } = await getDocumentAsync({ type: types, copyToCacheDirectory: false });
  if (!assets) return { kind: "cancelled" };
  const { uri, size, name, mimeType } = assets[0];
  return { kind: "picked", file: { uri, size, name, type: mimeType } };
}

export const pickers: Pickers = {
  pickPhoto: (source, refusal) => pickPhoto(source, refusal).catch(failed),
  pickDocument: (types) => pickDocument(types).catch(failed),
};
