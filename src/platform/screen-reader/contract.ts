/** Whether a screen reader is on. Its users couldn't reach controls that hide automatically. */
export type UseScreenReader = () => boolean;
