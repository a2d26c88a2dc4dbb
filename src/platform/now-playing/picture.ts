let count = 0;

/**
 * Downloads the artwork. If the library did this, the new title would only appear after the download, and
 * artwork that arrives late would replace newer artwork.
 */
export async function fetchPicture(address: string): Promise<string> {
  if (!address.startsWith("http")) return address;
  const { cacheDirectory, downloadAsync } = await import("expo-file-system/legacy");
  // Four file names are used in turn, because the previous download may still be writing to its file.
  count = (count + 1) % 4;
  return (await downloadAsync(address, `${cacheDirectory}now-playing-${count}`)).uri;
}
