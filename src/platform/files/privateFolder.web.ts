declare global {
  interface FileSystemFileHandle {
    /** All browsers with a private file system support this method, but TypeScript's types lack it. */
    move(folder: FileSystemDirectoryHandle, name: string): Promise<void>;
  }
}

/** Root folder of the stored files in a browser. */
export const HOME = "/device";

export function split(path: string) {
  const end = path.lastIndexOf("/");
  return { folder: path.slice(0, end), name: path.slice(end + 1) };
}

export async function openFolder(
  path: string,
  options?: FileSystemGetDirectoryOptions,
): Promise<FileSystemDirectoryHandle> {
  let folder = await navigator.storage.getDirectory();
  for (const name of path.replace(HOME, "").split("/").filter(Boolean))
    folder = await folder.getDirectoryHandle(name, options);
  return folder;
}

export async function openFile(
  path: string,
  options?: FileSystemGetFileOptions,
): Promise<FileSystemFileHandle> {
  const { folder, name } = split(path);
  return (await openFolder(folder, options)).getFileHandle(name, options);
}
