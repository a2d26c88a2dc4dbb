import { executeCall } from "@/core/http";
import { API_URLS } from "../constants";
import { checkRootPathForMedia } from "./contentFolder";

const TIMEOUT = 20_000;

interface Wish {
  uri: string;
  authToken?: string | null;
  /** 1 to play the file, 2 to download it. */
  url_type: 1 | 2;
  content_type: number;
  /** The file's content path. Only sent for URLs with "/v6/", the content host's newest folder structure. */
  content_path?: string | null;
  token?: string;
}

/** Requests a signed URL for a purchased file. The signed URL is never cached, because signatures expire soon. */
export async function requestSignature({ uri, authToken, ...wish }: Wish): Promise<string | undefined> {
  const { response } = await executeCall<{ signed_url?: unknown } | null>({
    url: API_URLS.LESSON_SIGNED_URL,
    method: "post",
    body: { content_folder: checkRootPathForMedia(uri), ...wish },
    authToken,
    timeout: TIMEOUT,
    lastFetchId: Date.now(),
    skipDuplicateCheck: true,
  });
  return typeof response?.signed_url === "string" ? response.signed_url : undefined;
}
