import { deviceLog, type LogAnswer } from "@/platform/device-log";

const KEPT_LINES = 1500;
const LONGEST_WAIT = 5000;

function textOf({ result, params }: LogAnswer): string {
  console.log("Received native logs, result  = ", result);
  if (result !== "success") return "failed";
  const text = params?.nativeLogs || "Failed to fetch native logs or its empty";
  return text.split("\n").slice(-KEPT_LINES).join("\n");
}

/**
 * Resolves to this app's lines of the system log, or to "failed" if they don't arrive in time. Rejects if the
 * log can't be requested.
 */
export function getNativeLogs(): Promise<string> {
  return new Promise((resolve, reject) => {
    const end = (text: string) => {
      clearTimeout(timer);
      stop();
      resolve(text);
    };
    const timer = setTimeout(() => end("failed"), LONGEST_WAIT);
    const stop = deviceLog.listen((answer) => end(textOf(answer)));
    try {
      deviceLog.collect({ numOfLines: KEPT_LINES });
    } catch (error) {
      clearTimeout(timer);
      stop();
      reject(error);
    }
  });
}
