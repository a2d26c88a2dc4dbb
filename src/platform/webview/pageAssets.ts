/**
 * Reads a file from the folder at `pageAssetsUrl`. Pages that have another site's address can't load the file
 * themselves, so the app passes its text to them.
 */
export async function readPageAsset(name: string): Promise<string> {
  const { readAsStringAsync } = await import("expo-file-system/legacy");
  return readAsStringAsync(`asset:///${name}`);
}
