import { createContext, useContext } from "react";

const RoundContext = createContext(0);

/** Provides the time at which the network connection last returned. */
export const NetworkRound = RoundContext.Provider;

/** This value changes whenever the network connection returns, so that failed images can be loaded again. */
export const useNetworkRound = () => useContext(RoundContext);
