import { sendRequest } from "@/core/http";

/** A host that doesn't respond must not block the download queue. */
const TIMEOUT_MS = 20_000;

async function answers(url: string): Promise<boolean> {
  try {
    await sendRequest({ method: "head", url, responseType: "text", timeout: TIMEOUT_MS });
    return true;
  } catch {
    return false;
  }
}

/** Returns the first of the file's URLs that can be reached, or `url` if none can. */
export async function getValidOnlineUrl(url: string, alternateUrls: string[] = []): Promise<string> {
  if (!alternateUrls.length) return url;
  for (const one of [url, ...alternateUrls]) if (await answers(one)) return one;
  return url;
}
