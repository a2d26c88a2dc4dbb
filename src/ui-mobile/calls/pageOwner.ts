import { createContext, useContext } from "react";

const PageOwnerContext = createContext<() => boolean>(() => true);

/** Provides a function that checks whether the learner for whom the page was opened is still signed in. */
export const PageOwner = PageOwnerContext.Provider;

/**
 * Returns the function that `PageOwner` provides. Callbacks that run late, for example after an upload, must call it
 * before they store data. By then, another learner may have signed in, and the data would be stored under the wrong
 * learner.
 */
export const useIsOwnerHere = () => useContext(PageOwnerContext);
