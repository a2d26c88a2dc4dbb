/** The text of a file under `pageAssetsUrl`, for pages that bear another site's address and so can't load it. */
export async function readPageAsset(name: string): Promise<string> {
  const { readAsStringAsync } = await import("expo-file-system/legacy");
  return readAsStringAsync(`asset:///${name}`);
}
