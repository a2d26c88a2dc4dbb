/*
 * Builds the text of an issue report: one line of JSON about the ticket and the device, an end
 * marker, then titled sections with logs and histories. A reader can split the text at the marker
 * and parse the first part alone. Nothing is sent from here; the caller uploads the returned
 * string.
 */
import { getCustomerConfig } from "@/core/config-state";
import { OS } from "@/core/constants";
import { logInterceptor, redact } from "@/core/log";
import type { ActionContext } from "@/core/store";
import { getAppPackagename, getAppVersion, getOtaUpdateDetails } from "@/core/utils";
import type { DeviceInfo } from "@/platform/device-info";
import type { TicketData } from "../models";

/** Replaces quotes with underscores. Support staff search the reports for values written this way. */
const clean = (value: unknown) => String(value || "").replace(/["']/g, "_");
/**
 * `redact` gets the value itself, before it becomes text. The quotes of the JSON are replaced as
 * well, so {"a":1} is written as {_a_:1} and can't be parsed again. A missing value gives an empty
 * string.
 */
const cleanRecord = (value: unknown) => clean(value && JSON.stringify(redact(value)));

/**
 * `nwTestResults` and `deviceInfo` stay nested objects, so their quotes are kept. The former is
 * empty if the connection checks were skipped.
 */
const header = (ticket: TicketData, deviceInfo: DeviceInfo, nwTestResults: object) => ({
  DeviceType: String(OS),
  AppVersion: getAppVersion(),
  AppPackageName: getAppPackagename(),
  Name: clean(ticket.userName),
  Email: clean(ticket.email),
  MobileNumber: clean(ticket.mobileNum),
  UserId: String(ticket.userId),
  SchoolID: String(getCustomerConfig().SCHOOL_ID),
  IssueDescription: clean(ticket.issueDescription),
  IssueSource: cleanRecord(ticket.srcDetails),
  nwTestResults,
  deviceInfo,
  codepushDetails: cleanRecord(getOtaUpdateDetails()),
});

/**
 * `rule` is the number of dashes after the name; 19 always precede it.
 */
const section = (name: string, rule: number, text: string) =>
  `${"-".repeat(19)}${name}${"-".repeat(rule)}\n${text}\n\n\n`;

interface Findings {
  deviceInfo: DeviceInfo;
  nativeLogs: string;
  nwTestResults: object;
}

/**
 * Picks just the two functions used here, so a caller can pass the whole action context or a small
 * substitute.
 */
type Histories = Pick<ActionContext, "getBandwidthHistory" | "getScannedFileList">;

/** Combines the ticket, the device data and the logs into one text for support staff. */
export function prepareIssueReport(ticket: TicketData, findings: Findings, histories: Histories): string {
  const { deviceInfo, nativeLogs, nwTestResults } = findings;
  return [
    `${JSON.stringify(header(ticket, deviceInfo, nwTestResults))}\n\nEND-OF-JSON\n\n`,
    section("Javascript Logs", 29, logInterceptor.getLogs()),
    section("Native Logs", 33, nativeLogs || "Failed to get logs"),
    section("Bandwidth History", 27, histories.getBandwidthHistory()),
    section("Offline Files", 27, JSON.stringify(histories.getScannedFileList().fileSizeStats)),
  ].join("");
}
