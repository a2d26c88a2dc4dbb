/** How the school's content is laid out on its host: an older way, and three that the address names. */
export type Scheme = 3 | 4 | 5 | 6;

export const schemeOf = (signedUrl: string, order: readonly (4 | 5 | 6)[]): Scheme =>
  order.find((version) => signedUrl.includes(`/v${version}/`)) ?? 3;

/** Folder and query of an address that was signed for all files of a course. */
export function splitSignedUrl(signedUrl: string) {
  const [folder, query = ""] = signedUrl.split("?");
  return { base: folder.trim().replace(/\*$/, ""), query };
}

/** The course's folder, in which plain and encrypted files have folders of their own. */
export function withoutContentRoot(base: string): string {
  const root = ["/sdrm/", "/ldrm/", "/ndrm/"].find((folder) => base.includes(folder));
  return root ? base.slice(0, base.indexOf(root)) : base;
}
