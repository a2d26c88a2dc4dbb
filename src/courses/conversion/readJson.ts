import { KvoLogger } from "@/core/log";

/** The log contains only the beginning of the text, because lesson texts can be long. */
const SHOWN = 100;

/**
 * Parses JSON text from the school's server. Returns `absent` if there is no value or the text is invalid. An
 * object or array that the server has sent instead of text is returned unchanged.
 */
export function readJson<Value>(text: unknown, name: string, absent: Value): Value {
  if (typeof text !== "string" || !text) return (text as Value) || absent;
  try {
    return (JSON.parse(text) as Value) ?? absent;
  } catch {
    KvoLogger.error("conversion", name, `Parsing the JSON Failed ${text.slice(0, SHOWN)}`);
    return absent;
  }
}
