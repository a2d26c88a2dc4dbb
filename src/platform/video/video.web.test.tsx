import { act, render, waitFor } from "@testing-library/react";
import { VideoPlayer } from ".";

const mockPlayers: EventTarget[] = [];

// Like the library's player, this mock still sends a buffering event while it is being destroyed.
jest.mock("shaka-player/dist/shaka-player.compiled-es2021", () => ({
  __esModule: true,
  default: {
    Player: class extends EventTarget {
      constructor() {
        super();
        mockPlayers.push(this);
      }
      configure() {}
      async attach() {}
      async load() {}
      async destroy() {
        this.dispatchEvent(Object.assign(new Event("buffering"), { buffering: false }));
      }
    },
  },
}));
jest.mock("./storedFiles.web", () => ({ readStoredFiles: () => undefined }));

test("an unmounted video reports no events", async () => {
  const onBuffer = jest.fn();
  const { unmount } = render(<VideoPlayer uri="https://c.test/a" isPlaying onBuffer={onBuffer} />);
  await waitFor(() => expect(mockPlayers).toHaveLength(1));
  mockPlayers[0].dispatchEvent(Object.assign(new Event("buffering"), { buffering: true }));
  await act(async () => unmount());
  expect(onBuffer.mock.calls).toEqual([[true]]);
});
