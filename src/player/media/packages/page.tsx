import type { PageProps } from "@/navigation";
import { ConnectStandalonePlayer } from "../../core";
import { connectDrmSwitch, connectOverlayPlayerControls, connectWatermark } from "../../gates";
import { SthPlayer } from "./SthPlayer";

/** Where articles and packages open: over the lesson that opened them. */
export default ConnectStandalonePlayer<PageProps<"StandaloneSthPlayer">>(
  connectOverlayPlayerControls(connectDrmSwitch(connectWatermark(SthPlayer))),
);
