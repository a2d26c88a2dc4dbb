import { useState } from "react";
import { useStore } from "@/core/store";
import type { PageLearner } from "@/core/webview";

/**
 * What a page of the classroom is told of the learner in its address. It stays as it was when the page opened, for
 * another address loads the page anew, with all that was typed there gone. Only a new token changes it: with the old
 * one the page could send nothing any more.
 */
export function usePageLearner(): PageLearner {
  const { signedInLearner: learner } = useStore("selectSignedInLearner");
  const [told, setTold] = useState(learner);
  if (!learner.authToken || learner.authToken === told.authToken) return told;
  setTold(learner);
  return learner;
}
