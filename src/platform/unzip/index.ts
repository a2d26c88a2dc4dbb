import { unzip as unpack } from "react-native-zip-archive";
import type { Unzip } from "./contract";

export type { Unzip } from "./contract";

/** The library refuses names that lead out of the folder, and checks each file's sum. */
export const unzip: Unzip = async (archive, folder) => {
  await unpack(archive, folder);
};
