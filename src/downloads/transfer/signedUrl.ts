import { getCustomerConfig } from "@/core/config";
import { waitForRoom } from "@/core/http";
import { describeError } from "@/core/log";
import { requestSignature, SIGNED_URL_REQUEST_CONTENT_TYPE } from "@/courses";
import { say } from "../records/lookups";
import type { SignedUrlWish } from "./models";

const isByPath = (url: string) => url.indexOf("/v6/") > 0;

/**
 * Returns a text that tells the server for which learner and lesson the URL is signed. The text is no credential: the
 * server checks the learner's session.
 */
const requestTokenFor = ({ userId, courseId, lessonId }: SignedUrlWish) =>
  userId ? [getCustomerConfig().SCHOOL_ID, userId, courseId || 0, lessonId || 0].join("_") : undefined;

/** Adds the signature to the URL of paid content. If the request fails, the URL is returned unchanged. */
export async function fetchLessonSignedUrl(wish: SignedUrlWish) {
  const { url } = wish;
  if (!isByPath(url) && !url.includes("/paid/")) return { isRequestSuccess: true, modifiedContentUrl: url };
  const unsigned = { isRequestSuccess: false, modifiedContentUrl: url };
  const token = requestTokenFor(wish);
  if (!token) return unsigned;
  try {
    // A course can have hundreds of files, and each one needs a signed URL. Without a delay, these requests
    // would use up the app's request limit, and the learner's next pages couldn't load.
    await waitForRoom();
    const signedUrl = await requestSignature({
      uri: url,
      authToken: wish.authToken,
      token,
      url_type: 2,
      content_type: SIGNED_URL_REQUEST_CONTENT_TYPE.LESSON,
      content_path: isByPath(url) ? wish.contentPath : undefined,
    });
    if (!signedUrl) return unsigned;
    const query = signedUrl.split("?")[1];
    return { isRequestSuccess: true, modifiedContentUrl: query ? `${url.split("?")[0]}?${query}` : url };
  } catch (error) {
    say(`no signed address, ${describeError(error)}`);
    return unsigned;
  }
}
