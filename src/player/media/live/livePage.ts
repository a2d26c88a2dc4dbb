import { urls } from "@/core/constants";
import type { LiveClass } from "./details";

/** `btoa` only accepts Latin characters, so all others are replaced by HTML entities. */
const asLatin = (code: string) =>
  code.replace(/[\u0100-\u{10ffff}]/gu, (character) => `&#${character.codePointAt(0)};`);

/** URL of the page that plays the live stream of a class. */
export const livePageOf = ({ isLink, embedded }: Pick<LiveClass, "isLink" | "embedded">): string =>
  isLink ? embedded : `${urls.CDN_BASE_URL}/livePlayer/livePlayer_v5?live_code=${btoa(asLatin(embedded))}`;
