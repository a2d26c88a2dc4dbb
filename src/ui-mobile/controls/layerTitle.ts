import { createContext, useContext } from "react";

const TitleIdContext = createContext<string | undefined>(undefined);

/** Provides the id for the title of a modal layer. Screen readers announce the layer with this title. */
export const LayerTitleId = TitleIdContext.Provider;

export const useLayerTitleId = () => useContext(TitleIdContext);
