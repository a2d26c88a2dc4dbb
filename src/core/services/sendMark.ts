import { type Operation, send } from "@/core/app-state";
import type { ActionContext } from "@/core/store";
import { I18n } from "@/i18n";
import { showToast } from "./toasts";

/**
 * Sends a like or a bookmark. Resolves to whether the server accepted the change. A toast reports a failure,
 * because otherwise the button would only return to its old state.
 */
export async function sendMark<Reply>(context: ActionContext, operation: Operation<Reply>): Promise<boolean> {
  const { learnerSession } = context.getState();
  const refusal = await send(context, operation);
  if (refusal && context.getState().learnerSession === learnerSession)
    showToast(I18n.t("common:errorHead.unexpectedError"));
  return !refusal;
}
