import { transfers } from ".";

/** The library's task; its handlers run as the system's events do. */
const mockTask = (state = "PENDING") => {
  const handlers: Record<string, (event?: object) => void> = {};
  const task = {
    id: "a",
    state,
    handlers,
    start: jest.fn(),
    resume: jest.fn(),
    stop: jest.fn(async () => {}),
  };
  const listen = (name: string) => (handler: () => void) => {
    handlers[name] = handler;
    return listeners;
  };
  const listeners = Object.assign(task, {
    begin: listen("begin"),
    progress: listen("progress"),
    done: listen("done"),
    error: listen("error"),
  });
  return listeners;
};
let mockCreated: ReturnType<typeof mockTask>;
const mockSurviving = [mockTask("DONE"), mockTask("PAUSED")];
jest.mock("@kesha-antonov/react-native-background-downloader", () => ({
  createDownloadTask: () => mockCreated,
  getExistingDownloadTasks: async () => mockSurviving,
}));

const listener = () => ({ onBegin: jest.fn(), onProgress: jest.fn(), onDone: jest.fn(), onError: jest.fn() });
const order = { id: "a", url: "https://c.test/a", destination: "/phone/a.part" };
const begin = () => {
  mockCreated = mockTask();
  const heard = listener();
  return { heard, transfer: transfers.start(order, heard), events: mockCreated.handlers };
};

test.each([
  [1006, "ERROR_INSUFFICIENT_SPACE", 0],
  [-1, "write failed: ENOSPC (No space left on device)", 0],
  [-1, 'Unable to resolve host "c.test"', 1],
  [1004, "ERROR_HTTP_DATA_ERROR", 1],
  [-1, "unexpected end of stream", 5],
  [-1, "/card/a.part: open failed: EACCES (Permission denied)", 100],
  [404, "HTTP error: 404", 100],
  // The server's status and the app's own codes must not meet.
  [3, "HTTP error: 3", 100],
])("the system's code %i, %s, is told as %i", (errorCode, error, code) => {
  const { heard, events } = begin();
  events.error({ errorCode, error });
  expect(heard.onError).toHaveBeenCalledWith(code);
});

test("a transfer reports parts of the whole while it is known, and nothing once it is stopped", () => {
  const { heard, transfer, events } = begin();
  events.begin({ expectedBytes: 400, headers: {} });
  events.progress({ bytesDownloaded: 100, bytesTotal: -1 });
  events.progress({ bytesDownloaded: 100, bytesTotal: 400 });
  transfer.stop();
  events.error({ errorCode: -1, error: "Socket closed" });
  expect(heard.onBegin.mock.calls).toEqual([[400]]);
  expect(heard.onProgress.mock.calls).toEqual([[0.25]]);
  expect([heard.onError.mock.calls, mockCreated.stop.mock.calls.length]).toEqual([[], 1]);
});

test("of surviving transfers one that has ended says so, and one that paused goes on", async () => {
  const heard = listener();
  for (const transfer of await transfers.getSurviving()) transfer.follow(heard);
  expect([heard.onDone.mock.calls.length, mockSurviving[1].resume.mock.calls.length]).toEqual([1, 1]);
});
