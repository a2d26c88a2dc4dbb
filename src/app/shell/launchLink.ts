import { deviceType, OS } from "@/core/constants";
import { links } from "@/platform/links";

const followed = new Set<string>();

export const noteFollowed = (link: string): void => void followed.add(link);

/** The link that started the app, unless it has been followed: the system keeps naming it for as long as the app runs. */
export async function takeLaunchLink(): Promise<string | null> {
  if (OS !== deviceType.DEVICE_ANDROID) return null;
  const link = await links.getLaunchUrl().catch(() => null);
  return link && !followed.has(link) ? link : null;
}
