import { createContext, useContext } from "react";

export type Direction = "vertical" | "horizontal";

const AreaContext = createContext<Direction | undefined>(undefined);

/** Provides the direction in which the surrounding view scrolls. Lists wrap their rows in this provider. */
export const ScrollArea = AreaContext.Provider;

/**
 * Whether a surrounding view already scrolls in this direction. If so, a list must render at full length and leave the
 * scrolling to the surrounding view.
 */
export const useIsScrolledAlong = (direction: Direction) => useContext(AreaContext) === direction;
