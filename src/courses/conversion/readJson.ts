import { KvoLogger } from "@/core/log";

/** Reads a record that travels as text. One that can't be read counts as absent, with a line in the log. */
export function readJson<Value>(text: unknown, name: string, absent: Value): Value {
  if (typeof text !== "string" || !text) return (text as Value) || absent;
  try {
    return (JSON.parse(text) as Value) ?? absent;
  } catch {
    KvoLogger.error("conversion", name, "is no JSON");
    return absent;
  }
}
