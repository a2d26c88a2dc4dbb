let count = 0;

/**
 * Downloads the artwork, so that the library doesn't have to. The library would not update the controls until its
 * download has ended, and an older picture that arrives late would replace a newer one.
 */
export async function fetchPicture(address: string): Promise<string> {
  if (!address.startsWith("http")) return address;
  const { cacheDirectory, downloadAsync } = await import("expo-file-system/legacy");
  // Four file names are used in turn, because the previous download may still be writing to its file.
  count = (count + 1) % 4;
  return (await downloadAsync(address, `${cacheDirectory}now-playing-${count}`)).uri;
}
