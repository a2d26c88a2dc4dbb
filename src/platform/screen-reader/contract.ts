/**
 * Whether a screen reader is on. Controls should then not hide automatically, because its users couldn't bring them
 * back.
 */
export type UseScreenReader = () => boolean;
