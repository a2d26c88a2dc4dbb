import { openExternal } from "@/core/links";

/** Opens a link of a page in the phone's browser. Links to files and to other apps are ignored. */
export function openWebLink(address: string): void {
  if (/^\s*https?:/i.test(address)) openExternal(address);
}
