/**
 * Whether a screen reader is on. If it is, controls must not hide automatically, because the learner couldn't show them
 * again.
 */
export type UseScreenReader = () => boolean;
