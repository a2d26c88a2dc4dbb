import { persist } from "@/core/storage";

const TICKET = "supportData:draft:ticket";

interface Stored {
  text: string;
}

/** What somebody writes to support outlives the form and the app until the school has it. */
export const ticketDraft = {
  key: TICKET,
  read: () => persist.getValueSync<Stored>(TICKET)?.text ?? "",
  keep: (text: string) =>
    void (text ? persist.setValue(TICKET, { text } satisfies Stored) : persist.removeKey(TICKET)),
  /** Something else may have been written since. */
  forget: (sent: string) => {
    if (ticketDraft.read() === sent) ticketDraft.keep("");
  },
};
