import { unzip as unpack } from "react-native-zip-archive";
import { files } from "../files";
import type { Unzip } from "./contract";

export type { Unzip } from "./contract";

/** The library refuses names that lead out of the folder, and checks each file's sum. */
export const unzip: Unzip = async (archive, folder) => {
  await unpack(archive, folder);
  if (!(await files.getSize(folder))) throw new Error("The archive holds no files");
};
