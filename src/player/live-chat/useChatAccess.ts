import { useCallback, useEffect, useRef, useState } from "react";
import { type LiveDataQueryState, type LiveStatus, liveDataQueryState, liveStatus } from "@/core/enums";
import { executeCall } from "@/core/http";
import { describeError, KvoLogger } from "@/core/log";
import { useStore } from "@/core/store";
import { API_URLS } from "@/courses";
import { chat } from "@/platform/chat";

const TIMEOUT_MS = 20_000;
const { IDLE, IN_PROGRESS, SUCCESS, FAILED } = liveDataQueryState;

/** Signs in to the chat with a token that is valid for one lesson. */
async function signIn(lessonId: number, token: string | null): Promise<void> {
  const { response } = await executeCall({
    url: API_URLS.CHAT_TOKEN_URL,
    method: "get",
    params: { lesson_id: lessonId },
    authToken: token,
    timeout: TIMEOUT_MS,
    // Otherwise, a new attempt would be refused while the previous request is still pending.
    skipDuplicateCheck: true,
  });
  await chat.signIn(String(response?.live_chat_token ?? ""));
}

const underWay: LiveStatus[] = [liveStatus.COMPLETED, liveStatus.STREAMING, liveStatus.INTERRUPTED];

/** Signs in to the chat when the class starts, or immediately if the learner opens a class that has already started. */
export function useChatAccess(lessonId: number, status: LiveStatus) {
  const { sharedAuthToken: token } = useStore("selectSharedAuthToken");
  const [state, setState] = useState<LiveDataQueryState>(IDLE);
  const attempt = useRef<symbol>(undefined);
  const enter = useCallback(async () => {
    const mine = Symbol();
    attempt.current = mine;
    const settle = (outcome: LiveDataQueryState) => {
      if (mine === attempt.current) setState(outcome);
    };
    setState(IN_PROGRESS);
    try {
      await signIn(lessonId, token);
      settle(SUCCESS);
    } catch (error) {
      KvoLogger.warn("lplayer: live chat", "signIn()", describeError(error));
      settle(FAILED);
    }
  }, [lessonId, token]);
  useEffect(() => {
    if (status === liveStatus.IDLE) {
      attempt.current = undefined;
      setState(IDLE);
    } else if (status === liveStatus.STARTED || (underWay.includes(status) && !attempt.current)) void enter();
  }, [status, enter]);
  return { state, enter, lose: useCallback(() => setState(FAILED), []) };
}
