import type { AddressInfo } from "node:net";
import { routes, scenes } from "./features";
import { createRunningSchool } from "./kernel/runningSchool";
import { createSchoolServer } from "./kernel/server";
import { settingsFor } from "./kernel/services";

export type { Fault, FaultKind } from "./kernel/faults";
export type { ReceivedRequest } from "./kernel/requestLog";

export interface SampleSchoolOptions {
  /** With 0, the default, the system chooses a free port. */
  port?: number;
  /** Names of prepared states of the school, such as "expired-tokens". Later ones override earlier ones. */
  scene?: string | string[];
}

/**
 * Starts the sample school. It only accepts connections from this machine. Data that learners write is kept until
 * `close` or `reset`. `settings` contains the build settings with which the app connects to this server.
 */
export async function startSampleSchool({ port = 0, scene = [] }: SampleSchoolOptions = {}) {
  const running = createRunningSchool(scenes);
  for (const name of [scene].flat()) running.scene(name);
  const server = createSchoolServer(routes, running);
  await new Promise<void>((resolve, reject) => {
    server.once("error", reject).listen(port, "127.0.0.1", resolve);
  });
  const taken = (server.address() as AddressInfo).port;
  const url = `http://127.0.0.1:${taken}`;
  return {
    url,
    port: taken,
    settings: settingsFor(url),
    scene: running.scene,
    fault: running.fault,
    clearFaults: running.clearFaults,
    reset: running.reset,
    requests: running.requests,
    /** The school's current data, for tests that check the state of the server. */
    data: running.data,
    close: () =>
      new Promise<void>((resolve) => {
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
}

export type SampleSchool = Awaited<ReturnType<typeof startSampleSchool>>;
