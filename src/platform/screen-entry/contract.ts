import { type ComponentType, createContext, type ReactNode, useContext } from "react";

/** Animates a new screen in browsers. On phones, the navigator does this. */
export type ScreenEntry = ComponentType<{ children: ReactNode }>;

export const HasEntered = createContext(true);

/**
 * False while the surrounding screen is being animated. Views that take long to create should wait, because they would
 * make the animation stutter.
 */
export const useHasEntered = (): boolean => useContext(HasEntered);
