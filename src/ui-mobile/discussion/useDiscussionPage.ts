/*
 * Builds the HTML, CSS and script of a discussion's web page from the props, the theme and the
 * translations. The look and the texts go into a build function, and `useSettledText` decides
 * whether its result replaces the HTML that it keeps in a ref between renders. The CSS and the
 * script bypass that check and are made again on each render that has a discussion id.
 */
import { useRef } from "react";
import { useDrawing } from "@/assets";
import { urls } from "@/core/constants";
import { timeAtSchool } from "@/core/utils";
import { useTranslation } from "@/i18n";
import { useKittenTheme, useTavoroCtx, useTheme } from "@/ui-mobile/theme";
import type { DiscussionWebViewProps } from "./DiscussionWebView";
import type { DiscussionDetails } from "./models";
import { buildDiscussionPage } from "./page/buildDiscussionPage";
import { type DiscussionLook, discussionStyle } from "./page/look";
import { discussionScript } from "./page/script";

function useLook(): DiscussionLook {
  const { isDarkMode } = useTavoroCtx();
  const colors = useKittenTheme();
  const { theme: scales } = useTheme();
  const emptyDrawing = useDrawing("workChat");
  return { colors, scales, isDarkMode, assetHost: urls.CDN_BASE_URL, emptyDrawing };
}

/**
 * Returns the page's HTML. Each change of the HTML reloads the page. To avoid unnecessary reloads, relative times such
 * as "3 minutes ago" only change when other content of the page has changed.
 */
function useSettledText(build: (now: number) => string): string {
  const held = useRef({ text: "", now: 0 });
  // Building with the held time keeps relative times as they were, so a difference comes from
  // other content. If the held page was built at 10:00, a render at 10:05 first builds for 10:00
  // again, and only a mismatch leads to a second build for 10:05.
  if (build(held.current.now) !== held.current.text) {
    const now = timeAtSchool();
    held.current = { text: build(now), now };
  }
  return held.current.text;
}

export function useDiscussionPage(props: DiscussionWebViewProps & { discussion: DiscussionDetails }) {
  const { discussion, comments, discussionUtils, decodeServerData } = props;
  const { isUserLoggedIn, facultyText = "", webviewPos = 0, isCommentEdited } = discussionUtils;
  const { t } = useTranslation("discussion");
  const look = useLook();
  const texts = {
    facultyText,
    allReply: t("allReply", { replyLength: comments.commentIds.length }),
    noReply: t("noReply"),
    attachment: t("fileAttachment"),
    options: t("options"),
  };
  const records = { discussion, comments, isUserLoggedIn, decodeServerData };
  const containerData = useSettledText((now) =>
    discussion.discussionId ? buildDiscussionPage(records, texts, look, now) : "",
  );
  // This exit stands below the hooks, because React needs them to run in the same order with and
  // without an id.
  if (!discussion.discussionId) return {};
  // A position of 0 makes the script leave out its scroll call, so the page scrolls to
  // `webviewPos` only when `isCommentEdited` is set.
  return {
    containerData,
    containerCss: discussionStyle(look),
    containerScript: discussionScript(isCommentEdited ? webviewPos : 0),
  };
}
