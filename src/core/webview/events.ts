/** Name of the DOM event that the app dispatches inside a web page. */
export const tavor_web_view_bridge_name = "tavor_web_view_bridge";

/**
 * Each value equals its key, since the names travel as plain text inside JSON messages.
 * `readPageMessage` treats only `navigate` specially; it passes other names on without looking
 * them up here.
 */
export const TavorWebViewEvents = Object.freeze({
  onGoBackCalled: "onGoBackCalled",
  onAnswerExplanationOpened: "onAnswerExplanationOpened",
  onCopyToClipboard: "onCopyToClipboard",
  onCommunityOpened: "onCommunityOpened",
  onViewTestReport: "onViewTestReport",
  onSupplementPlayerOpen: "onSupplementPlayerOpen",
  navigate: "navigate",
} as const);

/**
 * Four of these names also occur in `TavorWebViewEvents`, with the same spelling.
 */
export const NativeAppEvents = Object.freeze({
  onGoBackCalled: "onGoBackCalled",
  onCopyToClipboard: "onCopyToClipboard",
  onCommunityOpened: "onCommunityOpened",
  onViewTestReport: "onViewTestReport",
  onAppWentBackground: "onAppWentBackground",
  onOpenLinkInBrowser: "onOpenLinkInBrowser",
} as const);
