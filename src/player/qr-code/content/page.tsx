/*
 * Connects the player view for QR codes to the store and to navigation. The route carries no
 * parameters: the page shows whichever code is current in the store, so a code has to be opened
 * there first.
 */
import { useAppStore, useStore } from "@/core/store";
import { navigateBack, navigationGate, type PageProps } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import type { PlayerTicket } from "../../embedded";
import { navigateToSupportTicket } from "../../navigation";
import { QrPlayer } from "./QrPlayer";

const QrPlayerComponent = templateSelector("QrPlayerComponent", { default: QrPlayer });

const ISSUE = "TroubleShoot: Player Issue";
/**
 * The issue texts come after the spread, so they replace fields of the same name in the ticket.
 */
const navigateToTroubleshoot = (ticket: PlayerTicket) =>
  navigateToSupportTicket({ ...ticket, issueTitle: ISSUE, issueDescription: ISSUE });

function QRPlayerComponentPage() {
  const app = useAppStore();
  const data = useStore(
    "selectCurrentAccessingQrDetails",
    "selectCurrentAccessingQrFetchStatus",
    "selectCurrentAccessingQrError",
  );
  // The request puts the current code back in progress, so the error gives way to the loading
  // message. Without a current code, nothing is sent.
  const fetchAgain = () => {
    const qrCode = app.selectCurrentAccessingQrCode();
    if (qrCode) void app.doFetchQrCodeDetails(qrCode);
  };
  return <QrPlayerComponent data={data} callbacks={{ navigateBack, fetchAgain, navigateToTroubleshoot }} />;
}

export default navigationGate<PageProps<"QrCodePlayer">>(QRPlayerComponentPage);
