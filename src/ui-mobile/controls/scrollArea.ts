import { createContext, useContext } from "react";

export type Direction = "vertical" | "horizontal";

const AreaContext = createContext<Direction | undefined>(undefined);

/** Tells what is drawn inside in which direction its surroundings scroll. Lists put one around their rows. */
export const ScrollArea = AreaContext.Provider;

/** Whether the page around scrolls this way already, so that a list here has to take its full length. */
export const useIsScrolledAlong = (direction: Direction) => useContext(AreaContext) === direction;
