type Write = (line: string) => void;

const logger =
  (level: string, write: Write) =>
  (fileName: string, functionName: string, message: unknown = ""): void =>
    write(`${Date.now()} : ${level} in '${functionName}' of '${fileName}' : ${message}`);

/**
 * Writes one formatted line per call. `console` is only accessed when a line is written, because `logInterceptor`
 * replaces its methods.
 */
export const KvoLogger = {
  log: logger("Debugging", (line) => console.log(line)),
  info: logger("Info", (line) => console.info(line)),
  warn: logger("Warning", (line) => console.warn(line)),
  // Handled errors are logged as warnings.
  error: logger("Error", (line) => console.warn(line)),
};
