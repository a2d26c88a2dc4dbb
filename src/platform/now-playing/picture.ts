let count = 0;

/**
 * Fetches the picture of what plays. The library would load it by itself, tell nothing of a sound before that has ended,
 * and take the older of two for the newer when it ends last.
 */
export async function fetchPicture(address: string): Promise<string> {
  if (!address.startsWith("http")) return address;
  const { cacheDirectory, downloadAsync } = await import("expo-file-system/legacy");
  // A few names in turn: the picture before may still be on its way.
  count = (count + 1) % 4;
  return (await downloadAsync(address, `${cacheDirectory}now-playing-${count}`)).uri;
}
