/**
 * The version of the folder structure on the content host. Signed URLs contain versions 4 to 6; any other URL
 * means the oldest structure, 3.
 */
export type Scheme = 3 | 4 | 5 | 6;

export const schemeOf = (signedUrl: string, order: readonly (4 | 5 | 6)[]): Scheme =>
  order.find((version) => signedUrl.includes(`/v${version}/`)) ?? 3;

/** Splits the signed URL for all files of a course into its folder and its query. */
export function splitSignedUrl(signedUrl: string) {
  const [folder, query = ""] = signedUrl.split("?");
  return { base: folder.trim().replace(/\*$/, ""), query };
}

/** URL of the course's folder, without the subfolder for encrypted or for unencrypted files. */
export function withoutContentRoot(base: string): string {
  const root = ["/sdrm/", "/ldrm/", "/ndrm/"].find((folder) => base.includes(folder));
  return root ? base.slice(0, base.indexOf(root)) : base;
}
