import { createContext, useContext } from "react";

const TitleIdContext = createContext<string | undefined>(undefined);

/** Tells what a layer draws which id its title gets. Screen readers call the layer by it. */
export const LayerTitleId = TitleIdContext.Provider;

export const useLayerTitleId = () => useContext(TitleIdContext);
