/** Whether the system's font has the flags of countries; without them it draws letters or empty boxes. */
export type DrawsFlags = () => boolean;
