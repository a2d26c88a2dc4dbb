/*
 * Turns the path of a stored file into a web address that a service worker answers. The first call
 * registers the worker, and later calls share that registration. Each call waits for an active
 * worker before it returns an address.
 */
import { HOME } from "./privateFolder.web";

const untilActive = (worker: ServiceWorker) =>
  new Promise<void>((resolve, reject) => {
    const check = () => {
      if (worker.state === "activated") resolve();
      if (worker.state === "redundant") reject(new Error("This browser opens no pages of the device"));
    };
    worker.addEventListener("statechange", check);
    // The worker may be active already, and then no further event would come.
    check();
  });

let serving: Promise<void> | undefined;

/** Registers a service worker, which serves the stored files below `HOME` as web pages. */
async function serve(): Promise<void> {
  const registration = await navigator.serviceWorker.register("/device-files.js", { scope: `${HOME}/` });
  const worker = registration.active ?? registration.waiting ?? registration.installing;
  if (worker) await untilActive(worker);
}

export async function getPageAddress(path: string): Promise<string> {
  serving ??= serve();
  try {
    await serving;
  } catch (error) {
    // Forgets the failed start, so that the next call tries again instead of repeating the old
    // error.
    serving = undefined;
    throw error;
  }
  return new URL(path.split("/").map(encodeURIComponent).join("/"), location.origin).href;
}
