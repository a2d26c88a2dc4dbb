import type { PageProps } from "@/navigation";
import { ConnectStandalonePlayer } from "../../core";
import { connectDrmSwitch, connectOverlayPlayerControls, connectWatermark } from "../../gates";
import { SthPlayer } from "./SthPlayer";

/** Separate screen for articles and learning packages (such as SCORM). */
export default ConnectStandalonePlayer<PageProps<"StandaloneSthPlayer">>(
  connectOverlayPlayerControls(connectDrmSwitch(connectWatermark(SthPlayer))),
);
