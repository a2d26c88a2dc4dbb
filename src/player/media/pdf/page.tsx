import type { PageProps } from "@/navigation";
import { ConnectStandalonePlayer } from "../../core";
import { connectDrmSwitch, connectOverlayPlayerControls, connectWatermark } from "../../gates";
import { PdfPlayer } from "./PdfPlayer";

/** Separate screen for documents. */
const StandAlonePdfPlayer = ConnectStandalonePlayer<PageProps<"StandalonePdfPlayer">>(
  connectOverlayPlayerControls(connectDrmSwitch(connectWatermark(PdfPlayer))),
);
export default StandAlonePdfPlayer;
