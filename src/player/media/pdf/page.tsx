import type { PageProps } from "@/navigation";
import { ConnectStandalonePlayer } from "../../core";
import { connectDrmSwitch, connectOverlayPlayerControls, connectWatermark } from "../../gates";
import { PdfPlayer } from "./PdfPlayer";

/** Where a document is read: over the lesson that opened it. */
const StandAlonePdfPlayer = ConnectStandalonePlayer<PageProps<"StandalonePdfPlayer">>(
  connectOverlayPlayerControls(connectDrmSwitch(connectWatermark(PdfPlayer))),
);
export default StandAlonePdfPlayer;
