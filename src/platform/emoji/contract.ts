/** Whether the system font has country flags. Without them, it shows letters or empty boxes. */
export type DrawsFlags = () => boolean;
