import { useState } from "react";
import { useStore } from "@/core/store";
import type { PageLearner } from "@/core/webview";

/**
 * The learner's data for the URL of a page of the school's website. The data stays the same while the page is
 * open, because a new URL would reload the page and delete what was typed there. The data is only replaced if
 * the learner gets a new token, because the page's requests would fail with the old one.
 */
export function usePageLearner(): PageLearner {
  const { signedInLearner: learner } = useStore("selectSignedInLearner");
  const [told, setTold] = useState(learner);
  if (!learner.authToken || learner.authToken === told.authToken) return told;
  setTold(learner);
  return learner;
}
