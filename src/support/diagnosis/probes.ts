import { urls } from "@/core/constants";
import { type HttpApi, requestWith } from "@/core/http";

const TEXT_FILE = "/speedtest/check_internet_access.txt";
const VIDEO_FILE = "/speedtest/10mb.mp4";
const VIDEO_MEGABITS = 80;
const SHORT = 10_000;
const LONG = 30_000;
/** Duration in seconds that is assumed for a download that was too fast to be measured. */
const LEAST_TIME = 0.01;

/** Downloads a test file. The changing query bypasses caches, because their speed says nothing about the connection. */
const fetchFile = (httpApi: HttpApi, file: string, responseType: "text" | "arraybuffer", timeout: number) =>
  requestWith(httpApi, {
    url: `${urls.CDNV6_BASE_URL}${file}?version=${Date.now() % 1000}`,
    responseType,
    auth: false,
    timeout,
  });

async function isFetched(name: string, request: Promise<unknown>): Promise<boolean> {
  try {
    await request;
    return true;
  } catch (error) {
    console.log(`${name} exception, `, error);
    return false;
  }
}

export const checkInternetAccess = (httpApi: HttpApi) =>
  isFetched("checkInternetAccess", fetchFile(httpApi, TEXT_FILE, "text", SHORT));

export const checkCDNAccess = (httpApi: HttpApi) =>
  isFetched("checkCDNAccess", fetchFile(httpApi, VIDEO_FILE, "arraybuffer", SHORT));

/** Returns the download speed in Mbit/s, or 0 if the download has failed. */
export async function getDownloadSpeed(httpApi: HttpApi): Promise<number> {
  const start = Date.now();
  const hasCome = await isFetched("getDownloadSpeed", fetchFile(httpApi, VIDEO_FILE, "arraybuffer", LONG));
  const seconds = (Date.now() - start) / 1000;
  return hasCome ? Math.round((VIDEO_MEGABITS / (seconds > 0 ? seconds : LEAST_TIME)) * 100) / 100 : 0;
}
