import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { fetchStatus, navigatorScreens } from "@/core/constants";
import { type AppStore, useAppStore, useStore } from "@/core/store";
import { replace } from "@/navigation";
import type { QrDetail } from "../models";

const { SUCCESS, IN_PROGRESS } = fetchStatus;
/** After this time, the signed URLs of the content may have expired. */
const MAX_TIME_INTERVAL_TO_FETCH_QR = 900_000;

const isUsable = (detail: QrDetail, now: number) =>
  detail.fetchStatus === IN_PROGRESS ||
  (detail.fetchStatus === SUCCESS && now - detail.qrLastFetchedTime <= MAX_TIME_INTERVAL_TO_FETCH_QR);

/** Opens the content of a QR code. It is fetched only if it isn't cached or if the cache is outdated. */
export function openCode(app: AppStore, qrCode: string, now: number): void {
  const details = app.selectQrDetails();
  if (Object.hasOwn(details, qrCode) && isUsable(details[qrCode], now))
    app.doSetCurrentAccessingQrCode(qrCode);
  else void app.doFetchQrCodeDetails(qrCode);
}

/**
 * The QR code that was scanned on this page. Its content replaces the page, so that the back button doesn't return to
 * the camera.
 */
export function useScannedCode() {
  const app = useAppStore();
  const isInFront = useIsFocused();
  const [currentScannedQrCode, setCode] = useState("");
  const store = useStore(
    "selectCurrentAccessingQrCode",
    "selectCurrentAccessingQrFetchStatus",
    "selectCurrentAccessingQrError",
  );
  const isReady =
    currentScannedQrCode !== "" &&
    currentScannedQrCode === store.currentAccessingQrCode &&
    store.currentAccessingQrFetchStatus === SUCCESS;
  useEffect(() => {
    if (isReady && isInFront) replace(navigatorScreens.QR_PLAYER);
  }, [isReady, isInFront]);
  const onSuccessCallBack = (qrCode: string) => {
    setCode(qrCode);
    openCode(app, qrCode, Date.now());
  };
  return { ...store, currentScannedQrCode, onSuccessCallBack };
}
