import { openExternal } from "@/core/links";

/** Opens a web page in the phone's browser. Ignores other URLs, such as `file:` and `mailto:`. */
export function openWebLink(address: string): void {
  if (/^\s*https?:/i.test(address)) openExternal(address);
}
