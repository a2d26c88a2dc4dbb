import type { ComponentType, ReactNode } from "react";

/** Moves a new screen in where the navigator does not do it. */
export type ScreenEntry = ComponentType<{ children: ReactNode }>;
