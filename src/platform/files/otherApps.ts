import { toAddress } from "./address";

const MAY_READ = 1;
const ALREADY_OPEN = "E_ACTIVITY_ALREADY_STARTED";

/** Hands a file to the app that shows its type. Fails when there is none. */
export async function openInOtherApp(path: string, type: string): Promise<void> {
  const [{ getContentUriAsync }, { startActivityAsync }] = await Promise.all([
    import("expo-file-system/legacy"),
    import("expo-intent-launcher"),
  ]);
  const data = await getContentUriAsync(toAddress(path));
  try {
    await startActivityAsync("android.intent.action.VIEW", { data, type, flags: MAY_READ });
  } catch (error) {
    // A second tap while the first one's viewer comes up.
    if ((error as { code?: string }).code !== ALREADY_OPEN) throw error;
  }
}
