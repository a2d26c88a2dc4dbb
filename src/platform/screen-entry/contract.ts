import { type ComponentType, createContext, type ReactNode, useContext } from "react";

/** Moves a new screen in where the navigator does not do it. */
export type ScreenEntry = ComponentType<{ children: ReactNode }>;

/** True for views outside such a screen. */
export const HasEntered = createContext(true);

/** False while the screen around a view moves in: what takes long to create would make it stutter. */
export const useHasEntered = (): boolean => useContext(HasEntered);
