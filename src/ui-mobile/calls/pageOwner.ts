import { createContext, useContext } from "react";

const PageOwnerContext = createContext<() => boolean>(() => true);

/** Provides a function that checks whether the learner for whom the page was opened is still signed in. */
export const PageOwner = PageOwnerContext.Provider;

/**
 * Returns a function that checks whether the learner for whom the page was opened is still signed in.
 * Callbacks that run late, for example after an upload, must call it before they store data. Otherwise, they
 * could store the data under another learner.
 */
export const useIsOwnerHere = () => useContext(PageOwnerContext);
