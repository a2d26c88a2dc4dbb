import { ConnectStandalonePlayer } from "../../core";
import { connectDrmSwitch, connectOverlayPlayerControls, connectWatermark } from "../../gates";
import { SthPlayer } from "./SthPlayer";

/** Where articles and packages open: over the lesson that opened them. */
export default ConnectStandalonePlayer(
  connectOverlayPlayerControls(connectDrmSwitch(connectWatermark(SthPlayer))),
);
