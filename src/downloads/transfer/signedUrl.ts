import { getCustomerConfig } from "@/core/config";
import { executeHttpRequest, waitForRoom } from "@/core/http";
import { describeError } from "@/core/log";
import { API_URLS, checkRootPathForMedia, SIGNED_URL_REQUEST_CONTENT_TYPE } from "@/courses";
import { say } from "../records/lookups";
import type { SignedUrlWish } from "./models";

const TIMEOUT_MS = 20_000;
const FOR_DOWNLOAD = 2;

const isByPath = (url: string) => url.indexOf("/v6/") > 0;

/** Names who asks for what. It grants nothing: the platform goes by the learner's sign-in. */
const requestTokenFor = ({ userId, courseId, lessonId }: SignedUrlWish) =>
  userId ? [getCustomerConfig().SCHOOL_ID, userId, courseId || 0, lessonId || 0].join("_") : undefined;

async function askForSignature(wish: SignedUrlWish, token: string): Promise<unknown> {
  const { url, authToken, contentPath } = wish;
  const body = {
    token,
    content_folder: checkRootPathForMedia(url),
    url_type: FOR_DOWNLOAD,
    content_type: SIGNED_URL_REQUEST_CONTENT_TYPE.LESSON,
    content_path: isByPath(url) ? contentPath : undefined,
  };
  // A course can have hundreds of files.
  await waitForRoom();
  const sentAt = Date.now();
  const { response } = await executeHttpRequest(
    API_URLS.LESSON_SIGNED_URL,
    "post",
    null,
    body,
    "json",
    authToken,
    null,
    TIMEOUT_MS,
    null,
    sentAt,
    true,
  );
  return response?.signed_url;
}

/** Gives an address of paid content the query that opens it. Without one it stays as it is. */
export async function fetchLessonSignedUrl(wish: SignedUrlWish) {
  const { url } = wish;
  if (!isByPath(url) && !url.includes("/paid/")) return { isRequestSuccess: true, modifiedContentUrl: url };
  const unsigned = { isRequestSuccess: false, modifiedContentUrl: url };
  const token = requestTokenFor(wish);
  if (!token) return unsigned;
  try {
    const signedUrl = await askForSignature(wish, token);
    if (typeof signedUrl !== "string" || !signedUrl) return unsigned;
    const query = signedUrl.split("?")[1];
    return { isRequestSuccess: true, modifiedContentUrl: query ? `${url.split("?")[0]}?${query}` : url };
  } catch (error) {
    say(`no signed address, ${describeError(error)}`);
    return unsigned;
  }
}
