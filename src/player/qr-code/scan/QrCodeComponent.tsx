/*
 * Leads the learner through a scan: waiting for the camera permission, the camera itself, and then
 * loading or an error. The view keeps no state. The props decide which step is shown, and the
 * scanned text goes out through `onSuccessCallBack`.
 */
import { retryOf } from "@/core/app-state";
import { type FetchStatus, fetchStatus } from "@/core/constants";
import { useTranslation } from "@/i18n";
import { Layout } from "@/ui-mobile/layout";
import { Loading } from "@/ui-mobile/loading";
import { QrCamera } from "@/ui-mobile/qr-camera";
import { ErrorComponent } from "@/ui-mobile/states";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import type { QrError } from "../models";

export interface QrCodeComponentProps {
  data: {
    canAccessCamera: boolean;
    /** Empty until a code has been scanned. */
    currentScannedQrCode: string;
    currentAccessingQrFetchStatus: FetchStatus;
    currentAccessingQrError: QrError;
  };
  callbacks: {
    navigateBack: () => void;
    onSuccessCallBack: (qrCode: string) => void;
  };
}

function Refusal({ error, goBack }: { error: QrError; goBack: () => void }) {
  const { t } = useTranslation("common");
  // Paid content is recognised only by these words in the error message, so the check depends on
  // their exact spelling. Such an error gets its own heading and no `refresh` action.
  const isPaid = error.errorMessage?.includes("paid content");
  return (
    <Layout level="4" style={{ flex: 1 }}>
      <TopNavBar navigationIcon="back" navigationAction={goBack} />
      <ErrorComponent
        errorHead={isPaid ? t("paidContent") : undefined}
        errorBody={error.errorMessage}
        refresh={isPaid ? undefined : retryOf(error)}
      />
    </Layout>
  );
}

/** Scans a QR code and waits until its content has been fetched. */
export function QrCodeComponent({ data, callbacks }: QrCodeComponentProps) {
  const { t } = useTranslation("common");
  const { navigateBack, onSuccessCallBack } = callbacks;
  if (!data.canAccessCamera) return <Loading message={t("gettingCameraPermission")} useThemeBackground />;
  // This check must come before those of the fetch status, which may still belong to a code that
  // was opened earlier.
  if (!data.currentScannedQrCode)
    return <QrCamera onSuccessCallBack={onSuccessCallBack} closeModal={navigateBack} />;
  if (data.currentAccessingQrFetchStatus === fetchStatus.FAILED)
    return <Refusal error={data.currentAccessingQrError} goBack={navigateBack} />;
  // After a success the view goes on loading, now with a message, until the player replaces the
  // page.
  const isReady = data.currentAccessingQrFetchStatus === fetchStatus.SUCCESS;
  return <Loading size="small" message={isReady ? t("pleaseWait") : undefined} useThemeBackground />;
}
