/** Whether the system font contains country flags. A font without flags shows letters or empty boxes. */
export type DrawsFlags = () => boolean;
