/*
 * Checks the order, the size limit and the entry format of the event and bandwidth histories,
 * whose buffers are shared by the tests here.
 */
import { eventType } from "./constants";
import {
  addEvent,
  getBandwidthHistory,
  getEventHistory,
  updateBandwidthData,
  updateNetworkState,
} from "./diagnostics";

const read = (history: string): Record<string, unknown>[] => JSON.parse(history);

test("keeps the newest 5001 events in order", () => {
  for (let detail = 0; detail <= 5000; detail++) addEvent(eventType.VIDEO_PROGRESS, detail);
  expect(read(getEventHistory())).toHaveLength(5001);
  // Details 0 to 5000 have filled all 5001 places, so this event overwrites detail 0.
  addEvent(eventType.VIDEO_PAUSED);
  const history = read(getEventHistory());
  expect(history).toHaveLength(5001);
  expect(history[0]).toMatchObject({ e: "VPR", d: 1 });
  expect(history[5000]).toMatchObject({ e: "VPA", d: null });
});

test("stores bandwidths as text and network changes as numbers", () => {
  updateBandwidthData(1.256);
  updateNetworkState(0);
  // The array must match in length too, so no earlier test may record bandwidth.
  expect(read(getBandwidthHistory())).toMatchObject([{ b: "1.26" }, { b: -1, s: 0 }]);
});
