/** Whether the screen is read aloud: what hides by itself would be out of reach then. */
export type UseScreenReader = () => boolean;
