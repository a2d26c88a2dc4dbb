/*
 * Validates the written ticket, decides how it is delivered and what happens afterwards. `send`
 * picks one of three routes and stores the matching ending in `finish`, which `useKeptSending`
 * gets as a callback. The form sees only the sending state, `isSent` and `submit`.
 */
import { useEffect, useRef, useState } from "react";
import { SupportTypes } from "@/core/enums";
import { showToast } from "@/core/services";
import { useAppStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { navigateBack } from "@/navigation";
import { type SendResult, useKeptSending } from "@/ui-mobile/calls";
import type { SourceDetails } from "../models";
import { navigateToTroubleShoot } from "../navigation";
import { ticketOf } from "../ticketOf";
import { restartCountdown } from "../troubleshoot/countdown";
import type { Choice } from "./choices";

const TIME_TO_READ = 1000;
const { SUPPORT_TYPE_PLAYER, SUPPORT_TYPES_INVALID } = SupportTypes;

interface Written extends Choice {
  text: string;
  isAcknowledged: boolean;
}

/** Submits the support form. For playback problems, this opens the diagnosis, which then sends the ticket. */
export function useTicket(close: () => void, srcDetails?: SourceDetails) {
  const app = useAppStore();
  const { t } = useTranslation("support");
  const [isSent, setSent] = useState(false);
  // A ref, because `send` chooses the ending while it runs and the callback must read the latest
  // one. Each route in `send` therefore has to set it before returning.
  const finish = useRef(() => setSent(true));

  const send = async ({ type, subType, text, isAcknowledged }: Written): SendResult => {
    // The first missing input decides the message, in the order of the form. Nothing is sent in
    // these cases.
    if (!type || !subType) return { message: t("selectIssueType") };
    if (!text.trim()) return { message: t("issueDescriptionEmpty") };
    if (!isAcknowledged) return { message: t("acceptTermAlert") };
    const ticket = ticketOf(app, {
      issueDescription: text,
      issueTitle: type.supportName,
      subIssueTitle: subType.subTypeName,
      categoryId: subType.id,
      srcDetails: srcDetails ?? {
        supportType: SUPPORT_TYPES_INVALID,
        title: app.selectOrderSummaryData()?.courseData.courseTitle ?? "",
      },
    });
    // The diagnosis opens the form with this `supportType`. It isn't run again before the ticket is sent.
    if (srcDetails?.supportType === SUPPORT_TYPE_PLAYER) {
      finish.current = () => {
        showToast(t("submitTicketSuccess"));
        close();
        navigateBack();
      };
      return app.doSubmitRaiseTicket(ticket);
    }
    // Here the learner has picked the playback category by hand. No request is made, and returning
    // without a message leads to the ending above, which hands the ticket to the diagnosis.
    if (type.supportType === SUPPORT_TYPE_PLAYER) {
      finish.current = () => {
        close();
        navigateToTroubleShoot(ticket, false);
      };
      return;
    }
    finish.current = () => {
      setSent(true);
      if (app.selectDiagnosisFailure()) showToast(t("sentWithoutReport"));
    };
    return app.doSubmitNewTicket(ticket, false, false);
  };

  // Leaves the success message visible for a second before closing. The cleanup stops the timer if
  // the form disappears earlier.
  useEffect(() => {
    if (!isSent) return;
    const timer = setTimeout(close, TIME_TO_READ);
    return () => clearTimeout(timer);
  });
  const { submit, ...sending } = useKeptSending(
    "supportData:ticket",
    send,
    () => finish.current(),
    (problem) => showToast(problem || t("successfullyCreatedTicket")),
  );
  return {
    ...sending,
    isSent,
    submit: (written: Written) => {
      // Runs on each press, even if `send` then refuses the input.
      restartCountdown();
      void submit(written);
    },
  };
}
