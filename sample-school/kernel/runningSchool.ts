import { createSchool, type School } from "../school";
import { createDeviceFeed } from "./deviceFeed";
import type { Fault } from "./faults";
import { createRequestLog } from "./requestLog";
import type { Scene } from "./scenes";

export function createRunningSchool(scenes: Scene[]) {
  let school: School = createSchool(Date.now());
  let active: string[] = [];
  const faults: Fault[] = [];
  const log = createRequestLog();
  return {
    scenes,
    faults,
    log,
    deviceFeed: createDeviceFeed(),
    data: () => school,
    activeScenes: () => active,
    requests: log.list,
    scene(name: string) {
      const scene = scenes.find((one) => one.name === name);
      if (!scene) throw new Error(`No scene is called "${name}"`);
      scene.set(school, Date.now());
      active = [...active.filter((one) => one !== name), name];
    },
    /** Adds a simulated fault. If several faults match a request, the newest one applies. */
    fault: (fault: Fault) => void faults.unshift({ ...fault }),
    clearFaults: () => void faults.splice(0),
    reset() {
      school = createSchool(Date.now());
      active = [];
      faults.splice(0);
      log.clear();
    },
  };
}

export type RunningSchool = ReturnType<typeof createRunningSchool>;
