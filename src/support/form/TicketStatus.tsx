/*
 * Shows one line about the sending of a ticket: a refusal, the success, or the current step of the
 * diagnosis, in this order of priority. The step is read from the store, the rest comes from the
 * props.
 */
import { TroubleShootResults, TroubleShootStates } from "@/core/enums";
import { useStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { Text } from "@/ui-mobile/text";

interface TicketStatusProps {
  isSending: boolean;
  isSent: boolean;
  refusal: string;
}

function useProgress() {
  const { t } = useTranslation("support");
  const store = useStore("selectTroubleShootState", "selectNativeLogsResult", "selectUploadReportResult");
  const { GETTING_NATIVE_LOGS, UPLOADING_REPORT } = TroubleShootStates;
  const { INPROGRESS } = TroubleShootResults;
  // The state alone isn't enough. Once the step has a result, its text disappears, even if the
  // state hasn't moved on yet.
  if (store.troubleShootState === GETTING_NATIVE_LOGS && store.nativeLogsResult === INPROGRESS)
    return t("gettingLogs");
  if (store.troubleShootState === UPLOADING_REPORT && store.uploadReportResult === INPROGRESS)
    return t("uploadingIssueReport");
  return "";
}

export function TicketStatus({ isSending, isSent, refusal }: TicketStatusProps) {
  const { t } = useTranslation("support");
  const progress = useProgress();
  if (refusal)
    return (
      <Text role="alert" status="error">
        {refusal}
      </Text>
    );
  // Progress in the store is ignored unless this form is sending. Without a step to name, the
  // value is `false` or empty and nothing is rendered.
  const text = isSent ? t("successfullyCreatedTicket") : isSending && progress;
  return text ? (
    <Text role="status" status="success">
      {text}
    </Text>
  ) : null;
}
