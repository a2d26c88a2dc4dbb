import { type ComponentType, createContext, type ReactNode, useContext } from "react";

/** Animates a new screen on platforms where the navigator doesn't. */
export type ScreenEntry = ComponentType<{ children: ReactNode }>;

/** True for views outside a `ScreenEntry`. */
export const HasEntered = createContext(true);

/**
 * False while the surrounding screen is being animated. Views that take long to create should wait, because they would
 * make the animation stutter.
 */
export const useHasEntered = (): boolean => useContext(HasEntered);
