import type { ImagePickerOptions } from "expo-image-picker";
import { alerts } from "../alerts";
import { openStore } from "../storage";
import type { PickedFile, Pickers, PickResult, RefusalTexts } from "./contract";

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

/** When the camera was opened that has not answered yet. */
const ASKED_AT = "cameraAskedAt";
/** Who comes back later than this wants another photo. */
const SOON = 600_000;

const forgetPhoto = () => openStore("pickers").delete(ASKED_AT);
const readAskedAt = () => Number(openStore("pickers").getString(ASKED_AT) ?? 0);

/** What the camera has put where it was told to. */
async function findTaken(askedAt: number): Promise<PickedFile | undefined> {
  if (Date.now() - askedAt > SOON) return undefined;
  const { cacheDirectory, getInfoAsync, readDirectoryAsync } = await import("expo-file-system/legacy");
  const folder = `${cacheDirectory}ImagePicker/`;
  for (const name of await readDirectoryAsync(folder).catch(() => [])) {
    const file = await getInfoAsync(folder + name);
    const isTaken = file.exists && file.size > 0 && file.modificationTime * 1000 >= askedAt;
    if (isTaken) return { uri: file.uri, size: file.size, name };
  }
  return undefined;
}

/**
 * The system may end the app behind the camera, and then tells nobody of the photo. Who asks for a photo again soon gets
 * that one.
 */
function findLostPhoto(): Promise<PickedFile | undefined> {
  const askedAt = readAskedAt();
  forgetPhoto();
  return findTaken(askedAt);
}

async function takePhoto(options: ImagePickerOptions) {
  const { launchCameraAsync } = await import("expo-image-picker");
  openStore("pickers").set(ASKED_AT, String(Date.now()));
  return launchCameraAsync(options).finally(forgetPhoto);
}

let photosAwaited = 0;

async function giveUpPhoto(): Promise<boolean> {
  if (!photosAwaited) return false;
  const photo = await findTaken(readAskedAt());
  // As the code ends, the picker deletes the file that it had made for the camera.
  if (photo) {
    const { moveAsync } = await import("expo-file-system/legacy");
    await moveAsync({ from: photo.uri, to: `${photo.uri}.jpeg` });
  }
  return true;
}

async function pickPhoto(source: "library" | "camera", refusal: RefusalTexts): Promise<PickResult> {
  const { launchImageLibraryAsync } = await import("expo-image-picker");
  const isCamera = source === "camera";
  if (isCamera && !(await hasCameraRight(refusal))) return { kind: "cancelled" };
  // What is chosen from the library comes to lie beside it: then nobody could tell them apart.
  const lost = await findLostPhoto();
  if (isCamera && lost) return { kind: "picked", file: lost };
  photosAwaited++;
  const launch = isCamera ? takePhoto : launchImageLibraryAsync;
  const { assets } = await launch({ mediaTypes: "images", selectionLimit: 1 }).finally(() => {
    photosAwaited--;
  });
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
  giveUpPhoto: () => giveUpPhoto().catch(() => true),
  forgetPhoto,
};
