import type { CustomerConfig } from "@/core/config";
import { MOBILE_APPS } from "@/core/constants";
import { isOpenable } from "@/core/links";
import { safeJsonParse } from "@/core/utils";

export interface ExternalDrawerLink {
  label: string;
  link: string;
  /** The name of an icon or the address of a picture. */
  src: string;
  type: "icon" | "image";
}

function readLink(entry: Record<string, unknown> | null): ExternalDrawerLink[] {
  const { label, link, src, type = "icon" } = entry ?? {};
  if (typeof label !== "string" || !label || !isOpenable(link)) return [];
  return [{ label, link, src: String(src ?? ""), type: type === "icon" ? "icon" : "image" }];
}

/** Reads the school's own links for the drawer. Entries that can't be shown or opened are left out. */
export function readExternalLinks(text?: string | null): ExternalDrawerLink[] {
  const entries = text ? safeJsonParse<unknown>(text) : [];
  return Array.isArray(entries) ? entries.flatMap(readLink) : [];
}

/**
 * Returns the link to the institute's own app in the App Store or on Google Play, if the learner currently
 * uses the app that serves several institutes.
 */
export function storeLinkOf(school: Partial<CustomerConfig>, isIos: boolean): string | undefined {
  const own = isIos ? MOBILE_APPS.IOS_APP : MOBILE_APPS.ANDROID_APP;
  const isPublished = school.mobile_apps === own || school.mobile_apps === MOBILE_APPS.IOS_AND_ANDROID_APP;
  const link = isIos ? school.ios_app_link : school.android_app_link;
  return (school.IS_PELLUMO_APP && isPublished && link) || undefined;
}
