import { apiErrorCodes } from "@/core/constants";
import type { ApiError } from "@/core/http";
import { requestSignature, SIGNED_URL_REQUEST_CONTENT_TYPE } from "@/courses";
import { type ErrorDesc, errorType, type PlayerStore, type SlideProps } from "../core";

const lies = (uri: string, folder: string) => uri.indexOf(folder) > 0;

const { LESSON, QUESTION } = SIGNED_URL_REQUEST_CONTENT_TYPE;

const askForSignature = ({ data, params }: SlideProps) =>
  requestSignature({
    uri: data.uri,
    authToken: params.lr_token,
    url_type: 1,
    content_type: params.lessonId ? LESSON : QUESTION,
    content_path: lies(data.uri, "/v6/") ? data.contentPath : undefined,
  });

const missingPath: ErrorDesc = {
  errType: errorType.DRM_EXCEPTION,
  errCode: -1,
  subErrCode: -1,
  errString: "Invalid contentpath/id",
  funcName: "connectDrmV4: startDrm()",
  exceptionTrace: "Invalid contentpath/id",
};

const unsigned = (reason: unknown): ErrorDesc => {
  const { error } = (reason ?? {}) as Partial<ApiError>;
  return {
    errType: errorType.DRM_EXCEPTION,
    errCode: error?.errorCode ?? apiErrorCodes.UNKNOWN_ERROR,
    subErrCode: 0,
    errString: error?.errorMessage ?? "Cannot fetch signed URL",
    funcName: "onSignedUrlPlayError",
    exceptionTrace: "",
  };
};

/**
 * Resolves to the query string for the slide's URL. For paid content, the school's server signs a new query string.
 * Other content uses the query string of the lesson.
 */
async function readySlide(props: SlideProps): Promise<Readiness> {
  const { uri, contentPath, contentId } = props.data;
  const isByPath = lies(uri, "/v6/") || lies(uri, "RARAD_");
  if (isByPath && (!contentPath || !contentId)) return { error: missingPath };
  const isFree = uri.startsWith("file://") || (!lies(uri, "/v6/") && !uri.includes("/paid/"));
  if (isFree) return { queryparams: props.params.queryparams };
  try {
    const signedUrl = await askForSignature(props);
    if (signedUrl === undefined) return { error: unsigned(undefined) };
    return { queryparams: signedUrl.split("?")[1] ?? "" };
  } catch (reason) {
    return { error: unsigned(reason) };
  }
}

export type Readiness = { queryparams: string } | { error: ErrorDesc };

/** Maximum age of a URL signature that was requested in advance. */
const FRESH_MS = 60_000;
const ahead = new WeakMap<PlayerStore, { slideId: number; since: number; answer: Promise<Readiness> }>();

/**
 * Signs the slide's URL while the learner still sees the thumbnail. A failed request is repeated when
 * playback starts.
 */
export function readyAhead(store: PlayerStore, props: SlideProps): void {
  const answer = readySlide(props);
  const asked = { slideId: props.data.mySlideId, since: Date.now(), answer };
  ahead.set(store, asked);
  void answer.then((ready) => {
    if ("error" in ready && ahead.get(store) === asked) ahead.delete(store);
  });
}

/**
 * Resolves to the query string for the slide's URL, or to an error. If `readyAhead` has requested the signature
 * recently, no second request is sent.
 */
export function readyNow(store: PlayerStore, props: SlideProps): Promise<Readiness> {
  const asked = ahead.get(store);
  ahead.delete(store);
  const isFresh = asked?.slideId === props.data.mySlideId && Date.now() - asked.since < FRESH_MS;
  return isFresh ? asked.answer : readySlide(props);
}
