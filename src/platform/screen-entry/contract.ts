import { type ComponentType, createContext, type ReactNode, useContext } from "react";

/** Animates a new screen in browsers. On phones, the navigator does this. */
export type ScreenEntry = ComponentType<{ children: ReactNode }>;

/** False while the surrounding `ScreenEntry` is being animated. Outside a `ScreenEntry`, the value is always true. */
export const HasEntered = createContext(true);

/**
 * False while the surrounding screen is being animated. Views that take long to create should wait, because they would
 * make the animation stutter.
 */
export const useHasEntered = (): boolean => useContext(HasEntered);
