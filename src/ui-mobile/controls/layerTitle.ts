import { createContext, useContext } from "react";

const TitleIdContext = createContext<string | undefined>(undefined);

/** Provides the id for the title of a layer. Screen readers use the element with this id as the layer's name. */
export const LayerTitleId = TitleIdContext.Provider;

export const useLayerTitleId = () => useContext(TitleIdContext);
