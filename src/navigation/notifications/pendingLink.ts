/**
 * The link of a pressed push message that waits until the learner may open it: after signing in, or after the choices
 * that the school asks for first. Whoever opens it takes it away.
 */
export const navigationDeepLinkUrl: { current: string | null } = { current: null };
