import { links } from "@/platform/links";

/**
 * The link that waits until the learner may open it: after signing in, or after the choices that the school asks for
 * first. Whoever opens it takes it away.
 */
export const navigationDeepLinkUrl: { current: string | null } = { current: null };

// The system names the link that started the app for as long as the app runs, and some phones name the latest one.
let named: string | null = null;
let followed: string | null = null;

/** Told of every link that is followed, so that none opens twice. */
export function noteFollowed(link: string): void {
  followed = link;
}

/** The link that started the app or brought it back, once. */
export async function takeLaunchLink(): Promise<string | null> {
  const link = await links.getLaunchUrl().catch(() => null);
  const isNew = link !== named && link !== followed;
  named = link;
  return isNew && link?.trim() ? link : null;
}
