import { createContext, useContext } from "react";

const InFrontContext = createContext(true);

/** Tells the components of a page whether the page is in front, and not covered by another page. */
export const PageInFront = InFrontContext.Provider;

export const useIsPageInFront = () => useContext(InFrontContext);
