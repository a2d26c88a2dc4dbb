import { createHmac, randomBytes } from "node:crypto";

export interface StoredFile {
  body: Buffer;
  type: string;
}

export const createFiles = () => ({ key: randomBytes(16), stored: new Map<string, StoredFile>() });

export type Files = ReturnType<typeof createFiles>;

/** Signs a folder. The signature is valid for any file name inside. */
export const signFolder = (files: Files, folder: string) =>
  createHmac("sha256", files.key).update(folder).digest("hex").slice(0, 32);
