/*
 * Provides the single steps of a diagnosis: connection, device, system log and upload. A step gets
 * the `Run`, passes each result to `tell`, and ends with a `StepFailure` carrying an error code if
 * a requirement isn't met. A system log that can't be read is the exception, as it becomes a text
 * for the report. No state is kept here, so results travel through return values and `tell`.
 */
import { deviceType, OS } from "@/core/constants";
import { troubleShootErrorCodes as codes, TroubleShootResults as results } from "@/core/enums";
import { sendRequest } from "@/core/http";
import { describeError } from "@/core/log";
import type { DeviceInfo } from "@/platform/device-info";
import { troubleShootActions as checks } from "../constants";
import { getNativeLogs } from "./nativeLogs";
import { checkCDNAccess, checkInternetAccess, getDownloadSpeed } from "./probes";
import { checkWith, type Run, StepFailure } from "./run";

/**
 * In Mbps. The measured speed must be higher than this, so 5 fails and 5.1 passes.
 */
const LEAST_SPEED = 5;
/**
 * 104,857,600 bytes. Exactly this amount still passes, because only a smaller value fails.
 */
const LEAST_STORAGE = 100 * 1024 * 1024;
/**
 * The limit and its error code are chosen together, so `checkDevice` needs no branch for the
 * platform. Every system other than iOS gets the Android pair.
 */
const leastVersion =
  OS === deviceType.DEVICE_IOS
    ? { version: 16.3, code: codes.IOS_VERSION_NOT_SUPPORTED }
    : { version: 5, code: codes.ANDROID_VERSION_NOT_SUPPORTED };
const UPLOAD_TIMEOUT = 60_000;

async function measureSpeed({ context, tell, wait }: Run): Promise<number> {
  tell(checks.CHECK_NW_SPEED, results.INPROGRESS);
  const speedInMbps = await wait(getDownloadSpeed(context.httpApi));
  const isEnough = speedInMbps > LEAST_SPEED;
  // The result is passed on before the error is thrown, so the measured speed is known even if it
  // is too low.
  tell(checks.CHECK_NW_SPEED, isEnough ? results.SUCCESS : results.FAILED, { speedInMbps });
  if (!isEnough) throw new StepFailure(codes.INTERNET_SPEED_LESS);
  return speedInMbps;
}

/** Checks the connection and returns the results for the report. */
export async function checkConnection(run: Run) {
  const { httpApi, store } = run.context;
  if (!store.selectIsOnline()) throw new StepFailure(codes.DEVICE_OFFLINE);
  const canReach = () => checkInternetAccess(httpApi);
  await checkWith(run, checks.CHECK_INTERNET_ACCESS, codes.CANNOT_ACCESS_INTERNET, canReach);
  const internetSpeed = await measureSpeed(run);
  await checkWith(run, checks.CHECK_CDN_ACCESS, codes.CANNOT_ACCESS_CDN, () => checkCDNAccess(httpApi));
  // Only the speed is a measured value. The flags can be constants, because this line isn't
  // reached if a step has thrown.
  return { isOnline: true, hasinternetAccess: true, internetSpeed, canAccessCdn: true };
}

/**
 * Checks the system version and the free storage. If the phone doesn't report one of these values, that value isn't
 * checked.
 */
export function checkDevice({ tell }: Run, info: DeviceInfo): void {
  // "17.4.1" becomes 17.4. A missing version becomes NaN, and since NaN is not less than any
  // number, the check below doesn't fail.
  const version = Number.parseFloat(info.SystemVersion ?? "");
  if (version < leastVersion.version) {
    tell(checks.CHECK_OS_VERSION, results.FAILED);
    throw new StepFailure(leastVersion.code);
  }
  if (!Number.isNaN(version)) tell(checks.CHECK_OS_VERSION, results.SUCCESS);
  const free = Number.parseInt(String(info.FreeDiskStorage), 10);
  // The total capacity isn't compared with anything, but without it the free storage isn't judged
  // either, and no result is passed to `tell`.
  if (Number.isNaN(free) || Number.isNaN(Number.parseInt(String(info.TotalDiskCapacity), 10))) return;
  tell(checks.CHECK_DISK_SPACE, free < LEAST_STORAGE ? results.FAILED : results.SUCCESS);
  if (free < LEAST_STORAGE) throw new StepFailure(codes.DISK_SPACE_LOW);
}

/** Reads the system log. If this fails, the diagnosis continues without the log. */
export async function collectLog({ tell, wait }: Run): Promise<string> {
  tell(checks.GET_LOGS, results.INPROGRESS);
  // Both outcomes become an object with a text and a result, so a rejected read doesn't reject the
  // promise given to `wait`.
  const { text, result } = await wait(
    getNativeLogs().then(
      (log) => ({ text: log, result: results.SUCCESS }),
      (error) => ({
        text: `Exception in capturing native logs ${describeError(error)}`,
        result: results.FAILED,
      }),
    ),
  );
  tell(checks.GET_LOGS, result);
  return text;
}

/** Uploads the report. The request contains no access token, because the storage for reports accepts none. */
export async function uploadReport({ tell, wait }: Run, url: string, body: string): Promise<void> {
  tell(checks.UPLOAD_REPORT, results.INPROGRESS);
  const headers = { "Content-Type": "text/plain;charset=UTF-8" };
  const isUploaded = await wait(
    sendRequest({ method: "put", url, body, headers, responseType: "text", timeout: UPLOAD_TIMEOUT }).then(
      () => true,
      () => false,
    ),
  );
  tell(checks.UPLOAD_REPORT, isUploaded ? results.SUCCESS : results.FAILED, isUploaded ? { data: url } : {});
  if (!isUploaded) throw new StepFailure(codes.UPLOAD_REPORT_FAILED);
}
