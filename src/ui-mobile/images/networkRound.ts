import { createContext, useContext } from "react";

const RoundContext = createContext(0);

/** Tells what is drawn inside when the network has last come back. */
export const NetworkRound = RoundContext.Provider;

/** Another number after each time without a network: what failed in the round before can be had now. */
export const useNetworkRound = () => useContext(RoundContext);
