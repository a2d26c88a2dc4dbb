/**
 * Reads a file under `pageAssetsUrl`, for pages that have another site's address and therefore can't load it
 * themselves.
 */
export async function readPageAsset(name: string): Promise<string> {
  const { readAsStringAsync } = await import("expo-file-system/legacy");
  return readAsStringAsync(`asset:///${name}`);
}
