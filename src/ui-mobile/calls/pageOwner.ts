import { createContext, useContext } from "react";

const PageOwnerContext = createContext<() => boolean>(() => true);

/** Tells what a page draws how to find out, at any later time, whether the page's learner is there. */
export const PageOwner = PageOwnerContext.Provider;

/**
 * For what comes late, as the end of an upload does: the page may have been left by then, and somebody else signed in.
 * Nothing of the page's learner may become theirs.
 */
export const useIsOwnerHere = () => useContext(PageOwnerContext);
