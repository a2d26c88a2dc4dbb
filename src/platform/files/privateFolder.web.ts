declare global {
  interface FileSystemFileHandle {
    /** Every browser with private files has it; the types don't. */
    move(folder: FileSystemDirectoryHandle, name: string): Promise<void>;
  }
}

/** Where the paths of stored files begin in a browser. */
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
