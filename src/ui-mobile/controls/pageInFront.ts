import { createContext, useContext } from "react";

const InFrontContext = createContext(true);

/** Tells what a page draws whether another page covers it. */
export const PageInFront = InFrontContext.Provider;

export const useIsPageInFront = () => useContext(InFrontContext);
