type Write = (line: string) => void;

const logger =
  (level: string, write: Write) =>
  (fileName: string, functionName: string, message: unknown = ""): void =>
    write(`${Date.now()} : ${level} in '${functionName}' of '${fileName}' : ${message}`);

/** One formatted line for each call. The console is looked up at each call: the log capture replaces its writers. */
export const KvoLogger = {
  log: logger("Debugging", (line) => console.log(line)),
  info: logger("Info", (line) => console.info(line)),
  warn: logger("Warning", (line) => console.warn(line)),
  // Handled errors are warnings to the console.
  error: logger("Error", (line) => console.warn(line)),
};
