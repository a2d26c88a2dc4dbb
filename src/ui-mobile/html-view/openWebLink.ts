import { openExternal } from "@/core/links";

/** Opens a page's link in the phone's browser. Links into other apps and files stay without effect. */
export function openWebLink(address: string): void {
  if (/^\s*https?:/i.test(address)) openExternal(address);
}
