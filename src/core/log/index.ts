export { logInterceptor } from "./capture";
export { crashReporter, crashReporterClearUser, crashReporterSetUser } from "./crashReporter";
export { KvoLogger } from "./logger";
export { describeError, redact, withoutQuery } from "./redact";
