import { useEffect, useState } from "react";
import { type AlertRequest, alerts } from "@/platform/alerts";
import { AlertDialog } from "./AlertDialog";

/** Shows alerts one after another in browsers, which have no system dialog. */
export function Alerts() {
  const [waiting, setWaiting] = useState<readonly AlertRequest[]>([]);
  useEffect(() => alerts.setPresenter((request) => setWaiting((others) => [...others, request])), []);
  const [request] = waiting;
  if (!request) return null;
  const close = (then?: () => void) => {
    setWaiting((others) => others.filter((other) => other !== request));
    then?.();
  };
  return <AlertDialog request={request} onClose={close} />;
}
