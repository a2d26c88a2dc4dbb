/**
 * Unpacks an archive into a folder. Fails for one that is damaged or holds no files, and for names that lead out of the
 * folder; what was written until then stays.
 */
export type Unzip = (archive: string, folder: string) => Promise<void>;
