import { type ComponentType, useEffect, useState } from "react";
import { apiErrorCodes } from "@/core/constants";
import { type ApiError, executeHttpRequest } from "@/core/http";
import { API_URLS, checkRootPathForMedia, SIGNED_URL_REQUEST_CONTENT_TYPE } from "@/courses";
import { navigateBack } from "@/navigation";
import { Loading } from "@/ui-mobile/loading";
import { PlayerContainer } from "@/ui-mobile/player";
import {
  type ErrorDesc,
  errorType,
  getMediaType,
  isMediaLive,
  isMediaPdf,
  isMediaSth,
  playerError,
  type SlideData,
  type SlideProps,
  usePlayerStore,
} from "../core";

/** What a player gets once its address is ready. */
export interface ReadySlideProps extends SlideProps {
  data: SlideData & { origuri: string };
}

const lies = (uri: string, folder: string) => uri.indexOf(folder) > 0;
const TIMEOUT_MS = 20_000;

function askForSignature({ data, params }: SlideProps) {
  const { LESSON, QUESTION } = SIGNED_URL_REQUEST_CONTENT_TYPE;
  const body = {
    content_folder: checkRootPathForMedia(data.uri),
    url_type: 1,
    content_path: lies(data.uri, "/v6/") ? data.contentPath : undefined,
    content_type: params.lessonId ? LESSON : QUESTION,
  };
  const { LESSON_SIGNED_URL: url } = API_URLS;
  const sentAt = Date.now();
  return executeHttpRequest(
    url,
    "post",
    null,
    body,
    "json",
    params.lr_token,
    null,
    TIMEOUT_MS,
    null,
    sentAt,
    true,
  );
}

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

/** The query to play with: the lesson's own, or for what was paid for one that the platform signs. */
async function readySlide(props: SlideProps): Promise<{ queryparams: string } | { error: ErrorDesc }> {
  const { uri, contentPath, contentId } = props.data;
  const isByPath = lies(uri, "/v6/") || lies(uri, "RARAD_");
  if (isByPath && (!contentPath || !contentId)) return { error: missingPath };
  const isFree = uri.startsWith("file://") || (!lies(uri, "/v6/") && !uri.includes("/paid/"));
  if (isFree) return { queryparams: props.params.queryparams };
  try {
    const { response } = await askForSignature(props);
    if (typeof response?.signed_url !== "string") return { error: unsigned(undefined) };
    return { queryparams: response.signed_url.split("?")[1] ?? "" };
  } catch (reason) {
    return { error: unsigned(reason) };
  }
}

/** These kinds fill a screen of their own, which has nothing to show without an address. */
const hasOwnScreen = ({ uri, fileType }: SlideData) => {
  const kind = getMediaType(uri, fileType);
  return isMediaPdf(kind) || isMediaSth(kind) || isMediaLive(kind);
};

/** Readies a slide's address before its player is there. A new try makes it anew. */
export function connectDrmSwitch<Props extends ReadySlideProps>(Player: ComponentType<Props>) {
  function ReadySlide(props: SlideProps) {
    const { dispatch } = usePlayerStore();
    const [ready, setReady] = useState<{ queryparams: string } | { error: ErrorDesc }>();
    // biome-ignore lint/correctness/useExhaustiveDependencies: one address for each time the slide is opened
    useEffect(() => {
      let isOver = false;
      void readySlide(props).then((answer) => {
        if (isOver) return;
        setReady(answer);
        if (!("error" in answer)) return;
        dispatch(playerError(props.data.mySlideId, answer.error, props.data.uri));
        if (hasOwnScreen(props.data)) navigateBack();
      });
      return () => {
        isOver = true;
      };
    }, []);
    if (!ready)
      return (
        <PlayerContainer level="3">
          <Loading size="medium" status="primary" />
        </PlayerContainer>
      );
    if ("error" in ready) return null;
    const data = { ...props.data, origuri: props.data.uri };
    const params = { ...props.params, queryparams: ready.queryparams };
    return <Player {...(props as Props)} data={data} params={params} />;
  }
  return ReadySlide;
}
