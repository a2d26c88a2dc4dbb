import { files } from "../files";
import type { Unzip } from "./contract";

export type { Unzip } from "./contract";

async function withAddress<T>(address: string, work: (address: string) => Promise<T>): Promise<T> {
  try {
    return await work(address);
  } finally {
    URL.revokeObjectURL(address);
  }
}

const readFile = async (path: string) =>
  withAddress(await files.getAddress(path), async (address) => {
    const answer = await fetch(address);
    return new Uint8Array(await answer.arrayBuffer());
  });

const writeFile = (path: string, content: Uint8Array<ArrayBuffer>) =>
  withAddress(URL.createObjectURL(new Blob([content])), async (url) => {
    await files.download({ url, path, onProgress: () => {} }).result;
  });

const leadsOut = (name: string) =>
  /^(\/|[a-z]:)/i.test(name) || name.split("/").some((part) => part === ".." || part === ".");

export const unzip: Unzip = async (archive, folder) => {
  const [{ unzipSync }, packed] = await Promise.all([import("fflate"), readFile(archive)]);
  const names: string[] = [];
  // The list of files is at the end of an archive. An incomplete archive has no list, so this call throws.
  unzipSync(packed, { filter: ({ name }) => names.push(name) < 0 });
  const inFolder = (name: string) => name.replaceAll("\\", "/");
  const bad = names.find((name) => leadsOut(inFolder(name)));
  if (bad) throw new Error(`${bad} leads out of the archive's folder`);
  const wanted = names.filter((name) => !inFolder(name).endsWith("/"));
  if (!wanted.length) throw new Error("The archive holds no files");
  // Files are unpacked one at a time, so that the page stays responsive and only one file is in memory.
  for (const wish of wanted) {
    const found = unzipSync(packed, { filter: ({ name }) => name === wish });
    await writeFile(`${folder}/${inFolder(wish)}`, found[wish] as Uint8Array<ArrayBuffer>);
  }
};
