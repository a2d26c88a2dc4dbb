/*
 * Builds the separate screen for documents: `PdfPlayer` sits inside the watermark, which sits
 * inside the DRM switch and the overlay controls.
 */
import type { PageProps } from "@/navigation";
import { ConnectStandalonePlayer } from "../../core";
import { connectDrmSwitch, connectOverlayPlayerControls, connectWatermark } from "../../gates";
import { PdfPlayer } from "./PdfPlayer";

const StandAlonePdfPlayer = ConnectStandalonePlayer<PageProps<"StandalonePdfPlayer">>(
  connectOverlayPlayerControls(connectDrmSwitch(connectWatermark(PdfPlayer))),
);
export default StandAlonePdfPlayer;
