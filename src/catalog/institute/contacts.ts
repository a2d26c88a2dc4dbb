import { assets } from "@/assets";
import type { CustomerConfig } from "@/core/config";
import type { InstitutePageInfo } from "./institutePage";

export interface SocialPlace {
  name: string;
  /** A picture's address. */
  icon: string;
  link: string;
}

export interface Contacts {
  phone?: string | null;
  email?: string | null;
  places: SocialPlace[];
}

type Places = [name: string, icon: keyof typeof assets.icons, link?: string | null][];

const known = (places: Places): SocialPlace[] =>
  places.flatMap(([name, icon, link]) => (link ? [{ name, icon: assets.icons[icon], link }] : []));

/** Of a school that has an app of its own, which brings them along. */
export const contactsOfBuild = (config: CustomerConfig): Contacts => ({
  phone: config.MOBILE_NO,
  email: config.SUPPORT_EMAIL,
  places: known([
    ["Google+", "googlePlus", config.GPLUS_LINK],
    ["LinkedIn", "linkedin", config.LINKEDIN_LINK],
    ["Facebook", "facebook", config.FACBOOK_LINK],
    ["Instagram", "instagram", config.INSTAGRAM_LINK],
    ["YouTube", "youtube", config.YOUTUBE_LINK],
    ["Twitter", "twitter", config.twitter_link],
    ["Telegram", "telegram", config.telegram_link],
  ]),
});

/** Of any other school: the platform knows them. */
export const contactsOfSchool = (school: InstitutePageInfo): Contacts => ({
  phone: school.supportMobile,
  email: school.supportEmail,
  places: known([
    ["Google+", "googlePlus", school.gplusLink],
    ["LinkedIn", "linkedin", school.linkedinLink],
    ["Facebook", "facebook", school.fbLink],
    ["Instagram", "instagram", school.instagramLink],
    ["YouTube", "youtube", school.youtubeLink],
    ["Twitter", "twitter", school.twitterLink],
    ["Telegram", "telegram", school.telegramLink],
  ]),
});
