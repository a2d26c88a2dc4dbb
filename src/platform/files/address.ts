/** The address of a stored file: a name may hold characters that would end an address or change it. */
export const toAddress = (path: string): string =>
  `file://${path.split("/").map(encodeURIComponent).join("/")}`;
