import { persist } from "@/core/storage";

/** What somebody writes to support outlives the form and the app until the school has it. */
export const draftAt = (place: string | number | undefined) => {
  const key = `supportData:draft:${place}`;
  const read = () => persist.getValueSync<string>(key) ?? "";
  const keep = (text: string) => void (text ? persist.setValue(key, text) : persist.removeKey(key));
  return {
    key,
    read,
    keep,
    /** Something else may have been written since. */
    forget: (sent: string) => {
      if (read() === sent) keep("");
    },
  };
};

export const ticketDraft = draftAt("ticket");
