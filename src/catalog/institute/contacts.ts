/*
 * Brings two sources of contact details, the built-in configuration and the server's record, into
 * one shape, so that the views needn't know the source. Both go through `known`, which removes
 * networks without a link. The networks are listed in the same order for both sources, and this is
 * the order on the screen.
 */
import { assets } from "@/assets";
import type { CustomerConfig } from "@/core/config";
import type { InstitutePageInfo } from "./institutePage";

export interface SocialPlace {
  /**
   * Serves as the React key and the accessibility label in `Places`, so it has to be unique within
   * a list.
   */
  name: string;
  /** URL of the icon. */
  icon: string;
  link: string;
}

export interface Contacts {
  phone?: string | null;
  email?: string | null;
  places: SocialPlace[];
}

type Places = [name: string, icon: keyof typeof assets.icons, link?: string | null][];

/**
 * Returning an empty array from `flatMap` drops the entry, which happens if the link is null,
 * undefined or empty. If Facebook has null and YouTube has a URL, the result is one place, for
 * YouTube.
 */
const known = (places: Places): SocialPlace[] =>
  places.flatMap(([name, icon, link]) => (link ? [{ name, icon: assets.icons[icon], link }] : []));

/** Contacts that were built into the school's own app. */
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

/** Contacts from the server, for schools without their own app. */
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
