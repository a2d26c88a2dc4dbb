/*
 * Tests the toasts through a fake presenter that logs each show and hide in `events`, and checks
 * that socket commands have no effect. The log is shared by the tests, so it is emptied before
 * each one.
 */
import { getCustomerConfig, replaceConfig } from "@/core/config-state";
import { device } from "@/platform/device";
import { hideToast, ipadSplitScreenOrientationToast, setToastPresenter, Toast } from "./toasts";
import { socketService } from "./webOnly";

const events: unknown[] = [];
beforeEach(() => {
  // Hiding comes before emptying the log, because a toast left by the previous test may still add
  // a `hide` entry.
  hideToast();
  events.length = 0;
  setToastPresenter({
    show: (message, { duration, position }) => {
      events.push([message, duration, position]);
      return message;
    },
    hide: (shown) => void events.push(`hide ${shown}`),
  });
});

test("a toast replaces the previous one, and is empty without a message", () => {
  Toast({ message: "Saved", position: "top-right" });
  Toast({});
  expect(events).toEqual([["Saved", 3000, undefined], "hide Saved", ["", 3000, undefined]]);
});

test("only learners with an iPad in split-screen mode are asked to rotate it", () => {
  ipadSplitScreenOrientationToast();
  const config = getCustomerConfig();
  replaceConfig({ customerConfig: { ...config, IOS_SPLIT_SCREEN_ENABLED: true } });
  ipadSplitScreenOrientationToast();
  expect(events).toEqual([]);
  jest.replaceProperty(device, "isIpad", true);
  // Anything other than "landscape", even this spelling, counts as portrait, so the learner is
  // asked for landscape.
  ipadSplitScreenOrientationToast("potrait");
  ipadSplitScreenOrientationToast("landscape");
  // Drops the `hide` strings and keeps the shown toasts.
  const texts = events.filter(Array.isArray).map(([text, , position]) => [text, position]);
  expect(texts).toEqual([
    ["Rotate the device for landscape mode", 20],
    ["Rotate the device for portrait mode", 20],
  ]);
});

test("a socket command returns at once and never calls back", () => {
  const answer = jest.fn();
  expect(socketService.handleSocketActions({ command: "join" }, answer)).toBeUndefined();
  expect(answer).not.toHaveBeenCalled();
});
