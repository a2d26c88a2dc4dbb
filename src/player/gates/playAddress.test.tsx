/*
 * Tests how a slide gets its query string before its player mounts, with a real player store and a
 * fake `executeCall`. `open` builds the store, can request the signature in advance, renders the
 * gate and returns the store. The tests then read the rendered text, the recorded requests and the
 * error in the store.
 */
import { act, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { ContentType } from "@/core/enums";
import { executeCall } from "@/core/http";
import {
  createPlayerStore,
  DefaultTheme,
  type LessonData,
  PlayerStoreProvider,
  playerClearError,
  type SlidePlayRecord,
} from "../core";
import { buildPlayerState } from "../slides/initialState";
import { connectDrmSwitch, type ReadySlideProps } from "./playAddress";
import { readyAhead } from "./readiness";

jest.mock("@/core/http", () => ({ ...jest.requireActual("@/core/http"), executeCall: jest.fn() }));
// Renders as a bare string, so `screen.toJSON()` can be compared with "failed" directly.
jest.mock("../errors/ErrorPanel", () => ({ ErrorPanel: () => "failed" }));
const ask = executeCall as jest.Mock;
// Also drops queued answers, so that no test receives a reply that was set up by another.
beforeEach(() => ask.mockReset());

/**
 * Prints the two values that the gate hands over: the slide's URL and the query string.
 */
const Player = ({ data, params }: ReadySlideProps) => (
  <Text>{`${data.origuri} with ${params.queryparams}`}</Text>
);
const Gate = connectDrmSwitch(Player);

async function open(slide: Partial<SlidePlayRecord>, { isAskedAhead = false } = {}) {
  const record = { fileType: ContentType.UNENCRYPTED_VIDEO, slideState: 4, ...slide } as SlidePlayRecord;
  const lessonData = { lessonId: 88, queryparams: "own=1", lessonChapters: [] } as unknown as LessonData;
  const lessonBookmarkData = { notebookDataForPlayer: {}, bookmarkDataChanged: 0, isNotesEnabled: false };
  const store = createPlayerStore(
    buildPlayerState({ slideData: [record], lessonData, lessonBookmarkData }, Date.now()),
  );
  const data = { ...store.getState().slideInfo[0], isPodcastPlayer: false, showLikeButton: false };
  const dimensions = { width: 400, height: 225 };
  const props = { data, params: lessonData, callbacks: {}, theme: DefaultTheme, dimensions };
  // Must use the store that is rendered below, because requests made in advance are kept per
  // store.
  if (isAskedAhead) readyAhead(store, props);
  // Lets the early request settle before the gate mounts. A failed one has then already been
  // discarded.
  await act(async () => undefined);
  render(
    <PlayerStoreProvider store={store}>
      <Gate {...props} />
    </PlayerStoreProvider>,
  );
  await act(async () => undefined);
  return store;
}
const signed = { response: { signed_url: "https://c.test/x?sig=2" } };

// The first URL contains neither "/v6/" nor "/paid/", so the lesson's "own=1" is used. For the
// second, the part of `signed_url` after the question mark is used: "sig=2".
test("uses the lesson's signature for free content, and requests one for paid content", async () => {
  await open({ uri: "https://c.test/trial/a.mpd" });
  expect(screen.getByText("https://c.test/trial/a.mpd with own=1")).toBeTruthy();
  expect(ask).not.toHaveBeenCalled();
  ask.mockResolvedValue(signed);
  await open({ uri: "https://c.test/paid/sdrm/a.mpd" });
  expect(screen.getByText("https://c.test/paid/sdrm/a.mpd with sig=2")).toBeTruthy();
  expect(ask.mock.calls[0][0].body).toMatchObject({ content_folder: "sdrm", url_type: 1, content_type: 1 });
});

test("shows an error if signing fails, and signs again on retry", async () => {
  ask
    .mockRejectedValueOnce({ error: { errorCode: 403, errorMessage: "Not yours" } })
    .mockResolvedValue(signed);
  const store = await open({ uri: "https://c.test/paid/a.mpd" });
  const { isError, errorDesc } = store.getState().playerState[0];
  expect(isError).toBe(true);
  expect(errorDesc).toMatchObject({ errType: 6, errCode: 403, subErrCode: 0, errString: "Not yours" });
  expect(screen.toJSON()).toBe("failed");
  // Clearing the error sets off the second request, because the gate asks again when it holds an
  // error that the store no longer has.
  await act(async () => void store.dispatch(playerClearError(0)));
  expect(screen.getByText("https://c.test/paid/a.mpd with sig=2")).toBeTruthy();
});

test("uses a signature that was requested in advance, and requests a failed one again", async () => {
  ask.mockResolvedValue(signed);
  await open({ uri: "https://c.test/paid/a.mpd" }, { isAskedAhead: true });
  expect(screen.getByText("https://c.test/paid/a.mpd with sig=2")).toBeTruthy();
  expect(ask).toHaveBeenCalledTimes(1);
  // The reset also sets the call count back to zero. The early request is rejected and the next
  // one succeeds, so the learner sees no error: `readyAhead` doesn't report failures to the store.
  ask.mockReset().mockRejectedValueOnce({}).mockResolvedValue(signed);
  const store = await open({ uri: "https://c.test/paid/b.mpd" }, { isAskedAhead: true });
  expect(screen.getByText("https://c.test/paid/b.mpd with sig=2")).toBeTruthy();
  expect(store.getState().playerState[0].isError).toBe(false);
});

test("fails for content that needs a content path if the path or the id is missing", async () => {
  const store = await open({ uri: "file:///d/RARAD_1_1_a-6.mp4", contentPath: "p" });
  expect(store.getState().playerState[0].errorDesc).toMatchObject({ errType: 6, errCode: -1 });
  expect(ask).not.toHaveBeenCalled();
});
