import { executeCall } from "@/core/http";
import { API_URLS } from "../constants";
import { checkRootPathForMedia } from "./contentFolder";

const TIMEOUT = 20_000;

interface Wish {
  /** Where the file lies. */
  uri: string;
  authToken?: string | null;
  /** 1 to play the file, 2 to download it. */
  url_type: 1 | 2;
  content_type: number;
  /** For addresses that name no folder of their own. */
  content_path?: string | null;
  token?: string;
}

/** Has the platform sign the address of a file that was paid for. Each time anew: a signature soon runs out. */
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
