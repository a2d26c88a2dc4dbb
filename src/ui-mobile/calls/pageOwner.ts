import { createContext, useContext } from "react";

const PageOwnerContext = createContext<() => boolean>(() => true);

/** Provides a function that checks whether the learner for whom the page was opened is still signed in. */
export const PageOwner = PageOwnerContext.Provider;

/**
 * For callbacks that run late, for example after an upload: by then the page may be closed and another learner signed
 * in. The callback must check the owner first, so that it doesn't store data under the wrong learner.
 */
export const useIsOwnerHere = () => useContext(PageOwnerContext);
