import { type IconName, iconConstants } from "@/assets";
import type { TextKey } from "@/i18n";

/** An author's profiles in social networks. Each value is a URL or a user name. */
export interface SocialNames {
  fb?: string | null;
  youtube?: string | null;
  linkedIn?: string | null;
  telegram?: string | null;
  whatsapp?: string | null;
  twitter?: string | null;
}

export interface SocialLink {
  service: TextKey<"common">;
  icon: IconName;
  address: string;
}

/** The networks in the order in which they are shown, with the URL that comes before a user name. */
const services: [field: keyof SocialNames, service: TextKey<"common">, icon: IconName, base: string][] = [
  ["fb", "common:facebook", iconConstants.facebook, "https://www.facebook.com/"],
  ["youtube", "common:youtube", iconConstants.youtube, "https://www.youtube.com/"],
  ["linkedIn", "common:linkedIn", iconConstants.linkedIn, "https://www.linkedin.com/in/"],
  ["telegram", "common:telegram", iconConstants.telegram, "https://t.me/"],
  ["whatsapp", "common:whatsapp", iconConstants.whatsapp, "https://chat.whatsapp.com/"],
  ["twitter", "common:twitter", iconConstants.twitter, "https://twitter.com/"],
];

/**
 * Returns the URL of a profile from a URL or a user name. User names can contain dots, such as "jane.doe", but only
 * URLs contain a slash.
 */
function addressOf(value: string, base: string): string {
  if (/^[a-z][a-z0-9+.-]*:/i.test(value)) return value;
  return value.includes("/") ? `https://${value.replace(/^\/+/, "")}` : base + encodeURI(value);
}

export const socialLinksOf = (author: SocialNames): SocialLink[] =>
  services.flatMap(([field, service, icon, base]) => {
    const value = author[field]?.trim();
    return value ? [{ service, icon, address: addressOf(value, base) }] : [];
  });
