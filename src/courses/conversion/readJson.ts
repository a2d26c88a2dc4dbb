import { KvoLogger } from "@/core/log";

/** Enough to tell what it was; a lesson's text can be long. */
const SHOWN = 100;

/** Reads a record that travels as text. One that can't be read counts as absent, with a line in the log. */
export function readJson<Value>(text: unknown, name: string, absent: Value): Value {
  if (typeof text !== "string" || !text) return (text as Value) || absent;
  try {
    return (JSON.parse(text) as Value) ?? absent;
  } catch {
    KvoLogger.error("conversion", name, `Parsing the JSON Failed ${text.slice(0, SHOWN)}`);
    return absent;
  }
}
