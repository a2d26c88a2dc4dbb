import type { RequestFailure } from "@/core/app-state";
import { troubleShootErrorCodes as codes, troubleShootErrorLabels } from "@/core/enums";
import { crashReporter } from "@/core/log";
import type { ActionContext, Sent, Thunk } from "@/core/store";
import { builtKey, t } from "@/i18n";
import { readDeviceInfo } from "@/platform/device-info";
import { postTicket } from "../bundles/requests";
import { supportActions as actions } from "../constants";
import type { TicketData } from "../models";
import { ticketOf } from "../ticketOf";
import { prepareIssueReport } from "./issueReport";
import { reportAddress } from "./reportAddress";
import { type Run, StepFailure } from "./run";
import { checkConnection, checkDevice, collectLog, uploadReport } from "./steps";

const overtaken = new Error("Another diagnosis has begun");

/** Runs the checks and uploads the report. Resolves to the URL of the report. */
async function makeReport(run: Run, runChecks: boolean): Promise<string> {
  const { context, ticket, wait } = run;
  const deviceInfo = await wait(readDeviceInfo());
  const nwTestResults = runChecks ? await checkConnection(run) : {};
  checkDevice(run, deviceInfo);
  const nativeLogs = await collectLog(run);
  const report = prepareIssueReport(ticket, { deviceInfo, nativeLogs, nwTestResults }, context);
  const address = reportAddress(ticket.userId);
  await uploadReport(run, address, report);
  return address;
}

/** Errors outside the diagnosis steps count as a failed upload of the report. */
function toError(reason: unknown) {
  const errorCode = reason instanceof StepFailure ? reason.code : codes.UPLOAD_REPORT_FAILED;
  if (!(reason instanceof StepFailure)) crashReporter.notify(reason);
  return { errorCode, errorMessage: t(builtKey(troubleShootErrorLabels[errorCode] ?? "")) };
}

/**
 * Runs the diagnosis and sends the ticket. If a check fails, the ticket is still sent and names the failed check. No
 * ticket is sent if the phone is offline, or if the learner repeats the diagnosis.
 */
async function raiseTicket(run: Run, runChecks: boolean, showFailure: (error: RequestFailure) => void): Sent {
  const { context, ticket } = run;
  const isSent = runChecks && context.store.selectIsTicketSent();
  try {
    const address = await makeReport(run, runChecks);
    if (!isSent) return await postTicket(context, ticket, address);
    context.dispatch({ type: actions.SUPPORT_SUBMIT_NEW_TICKET_SUCCESS, data: {} });
  } catch (reason) {
    const isOffline = reason instanceof StepFailure && reason.code === codes.DEVICE_OFFLINE;
    if (reason === overtaken || isOffline || isSent) throw reason;
    const error = toError(reason);
    showFailure(error);
    return postTicket(context, ticket, null, troubleShootErrorLabels[error.errorCode]);
  }
}

/**
 * Returns the action that runs a diagnosis and sends the ticket. The run is cancelled if another learner
 * signs in or a newer run starts. But a newer run doesn't cancel a ticket that the learner has written in the
 * support form (`runChecks` is false).
 */
export function startDiagnosis() {
  let latest = 0;
  return (given: TicketData | null, runChecks: boolean, isTechnicalIssue: boolean): Thunk<Sent> =>
    async (context: ActionContext) => {
      const self = ++latest;
      const { dispatch, getState, store } = context;
      const { learnerSession } = getState();
      const isOwn = () => getState().learnerSession === learnerSession;
      const isShown = () => self === latest && isOwn();
      const run: Run = {
        context,
        ticket: given ?? ticketOf(store),
        tell: (type, result, more) => void (isShown() && dispatch({ type, result, ...more })),
        wait: async (value) => {
          const come = await value;
          if (!isShown() && (runChecks || !isOwn())) throw overtaken;
          return come;
        },
      };
      const showFailure = (error: RequestFailure) =>
        void (isShown() && dispatch({ type: actions.SUPPORT_DIAGNOSIS_FAILED, error }));
      dispatch({ type: actions.SUPPORT_SUBMIT_NEW_TICKET });
      try {
        if (!isTechnicalIssue) return await raiseTicket(run, runChecks, showFailure);
        await makeReport(run, runChecks);
      } catch (reason) {
        if (reason === overtaken) return { message: overtaken.message };
        const error = toError(reason);
        if (isShown()) dispatch({ type: actions.SUPPORT_SUBMIT_NEW_TICKET_FAILED, error });
        return { message: error.errorMessage };
      }
    };
}
