import { useEffect, useState } from "react";
import { type AlertRequest, alerts } from "@/platform/alerts";
import { AlertDialog } from "./AlertDialog";

/** Shows alerts in browsers, one after another. React Native's own `Alert` has no effect there. */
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
