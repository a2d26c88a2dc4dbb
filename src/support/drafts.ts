import { persist } from "@/core/storage";

const TICKET = "supportData:draft:ticket";

interface Stored {
  text: string;
}

/**
 * Unsent text of the ticket form. It is stored until the school has received the ticket, even if the app is closed.
 */
export const ticketDraft = {
  key: TICKET,
  read: () => persist.getValueSync<Stored>(TICKET)?.text ?? "",
  keep: (text: string) =>
    void (text ? persist.setValue(TICKET, { text } satisfies Stored) : persist.removeKey(TICKET)),
  /** Deletes the draft of a sent text. If the text was changed after it was sent, the draft is kept. */
  forget: (sent: string) => {
    if (ticketDraft.read() === sent) ticketDraft.keep("");
  },
};
