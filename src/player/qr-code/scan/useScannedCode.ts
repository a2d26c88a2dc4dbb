import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { fetchStatus, navigatorScreens } from "@/core/constants";
import { type AppStore, useAppStore, useStore } from "@/core/store";
import { replace } from "@/navigation";
import type { QrDetail } from "../models";

const { SUCCESS, IN_PROGRESS } = fetchStatus;
/** The addresses of the content are signed for a while only. */
const MAX_TIME_INTERVAL_TO_FETCH_QR = 900_000;

const isUsable = (detail: QrDetail, now: number) =>
  detail.fetchStatus === IN_PROGRESS ||
  (detail.fetchStatus === SUCCESS && now - detail.qrLastFetchedTime <= MAX_TIME_INTERVAL_TO_FETCH_QR);

/** Opens a code, which is asked for only if the app doesn't know it, or not any more. */
export function openCode(app: AppStore, qrCode: string, now: number): void {
  const details = app.selectQrDetails();
  if (Object.hasOwn(details, qrCode) && isUsable(details[qrCode], now))
    app.doSetCurrentAccessingQrCode(qrCode);
  else void app.doFetchQrCodeDetails(qrCode);
}

/** The code that was read here. What it stands for takes this page's place, so that back leads past the camera. */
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
