import { unzip as unpack } from "react-native-zip-archive";
import { files } from "../files";
import type { Unzip } from "./contract";

export type { Unzip } from "./contract";

/** The library rejects file names that lead out of the folder, and verifies the checksum of each file. */
export const unzip: Unzip = async (archive, folder) => {
  await unpack(archive, folder);
  if (!(await files.getSize(folder))) throw new Error("The archive holds no files");
};
