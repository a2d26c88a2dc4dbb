/**
 * Reads one of the app's own files, such as a script, as text. A page whose `baseUrl` is another site can't
 * load the file itself, so the app inserts the text into the page.
 */
export async function readPageAsset(name: string): Promise<string> {
  const { readAsStringAsync } = await import("expo-file-system/legacy");
  return readAsStringAsync(`asset:///${name}`);
}
