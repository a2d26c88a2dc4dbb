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

/** Storage key for the time at which the camera was opened. It is deleted when the camera returns a result. */
const ASKED_AT = "cameraAskedAt";
/**
 * If Android ends the app while the camera is open, the photo can be recovered for this long, in
 * milliseconds. Later, the learner probably wants to take a new one.
 */
const SOON = 600_000;

const forgetPhoto = () => openStore("pickers").delete(ASKED_AT);
const readAskedAt = () => Number(openStore("pickers").getString(ASKED_AT) ?? 0);

/** Finds the photo that the camera has saved since the given time. */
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
 * Android may end the app while the camera is open, and then never reports the photo. If the learner soon asks for a
 * photo again, this photo is returned.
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
  // The photo is renamed, because the picker deletes the original file when the app restarts its JavaScript.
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
  // Looks for a photo that was lost when Android ended the app. This must happen before the picker opens,
  // because the picker copies photos from the library to the same folder, where they look like photos
  // from the camera.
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
  // By default, the picker copies the file on the UI thread. For a document in the cloud, this would block the screen
  // for a long time.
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
