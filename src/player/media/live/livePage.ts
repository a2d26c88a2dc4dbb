import { urls } from "@/core/constants";
import type { LiveClass } from "./details";

/** A page reads these as the same characters, and Base64 can hold them. */
const asLatin = (code: string) =>
  code.replace(/[\u0100-\u{10ffff}]/gu, (character) => `&#${character.codePointAt(0)};`);

/** The address of a class that is neither a meeting nor in one of the school's rooms. */
export const livePageOf = ({ isLink, embedded }: Pick<LiveClass, "isLink" | "embedded">): string =>
  isLink ? embedded : `${urls.CDN_BASE_URL}/livePlayer/livePlayer_v5?live_code=${btoa(asLatin(embedded))}`;
