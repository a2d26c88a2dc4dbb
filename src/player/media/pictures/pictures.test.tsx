/*
 * Renders `ImagePlayer` with a real player store and checks what loading, failing and pinching
 * leave behind in it. `open` sets up a lesson with one slide, so the tests look at index 0. Native
 * events are simulated: the tests fire `load` and `error` on the image themselves and feed the
 * pinch gesture with a series of states.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Image } from "react-native";
import { State } from "react-native-gesture-handler";
import { fireGestureHandler, getByGestureTestId } from "react-native-gesture-handler/jest-utils";
import { ContentType } from "@/core/enums";
import {
  createPlayerStore,
  DefaultTheme,
  type LessonData,
  networkState,
  PlayerStoreProvider,
  type SlidePlayRecord,
  slideZoomed,
  updateNetworkState,
} from "../../core";
import { buildPlayerState } from "../../slides/initialState";
import { ImagePlayer } from "./ImagePlayer";

function open(uri: string) {
  const record = { uri, fileType: ContentType.UNENCRYPTED_IMAGE, slideState: 4 } as SlidePlayRecord;
  // The same object serves as the lesson in the store and as the player's `params`, from which the
  // query string "sig=1" is appended to web addresses.
  const lessonData = { lessonId: 88, queryparams: "sig=1", lessonChapters: [] } as unknown as LessonData;
  const lessonBookmarkData = { notebookDataForPlayer: {}, bookmarkDataChanged: 0, isNotesEnabled: false };
  const store = createPlayerStore(
    buildPlayerState({ slideData: [record], lessonData, lessonBookmarkData }, Date.now()),
  );
  const data = {
    ...store.getState().slideInfo[0],
    isPodcastPlayer: false,
    showLikeButton: false,
    origuri: uri,
  };
  const onLessonCompleted = jest.fn();
  render(
    <PlayerStoreProvider store={store}>
      <ImagePlayer
        data={data}
        params={lessonData}
        callbacks={{ onLessonCompleted }}
        theme={DefaultTheme}
        dimensions={{ width: 400, height: 225 }}
      />
    </PlayerStoreProvider>,
  );
  return { store, onLessonCompleted };
}
const picture = () => screen.UNSAFE_getByType(Image);
// The network state is shared outside the store, so a test that goes offline would otherwise
// affect the next one.
afterEach(() => updateNetworkState(networkState.NETWORK_ONLINE));

// Only the first row combines a web address with a missing network, which `toErrorDesc` reports as
// `INTERNET_EXCEPTION`. The other two give `IMAGE_PLAYER_EXCEPTION`.
test.each([
  ["while offline", "https://c.test/a.png", networkState.NETWORK_OFFLINE, 8],
  ["while online", "https://c.test/a.png", networkState.NETWORK_ONLINE, 4],
  ["from a local file while offline", "file:///d/a.png", networkState.NETWORK_OFFLINE, 4],
])(
  "reports the error of a picture that fails %s, and doesn't complete the lesson",
  async (_, uri, network, errType) => {
    updateNetworkState(network);
    const { store, onLessonCompleted } = open(uri);
    await act(async () => undefined);
    // The text contains the signed URL on purpose: the last check makes sure that the signature
    // reaches neither the message nor the trace in the store.
    fireEvent(picture(), "error", { nativeEvent: { error: "Failed to load https://c.test/a.png?sig=1" } });
    const { isError, errorDesc } = store.getState().playerState[0];
    expect([isError, errorDesc.errType, onLessonCompleted.mock.calls.length]).toEqual([true, errType, 0]);
    expect(JSON.stringify(errorDesc)).not.toContain("sig=1");
  },
);

test("completes the lesson when the picture has loaded, and shows the controls after it was pinched back", async () => {
  const { store, onLessonCompleted } = open("https://c.test/a.png");
  expect(picture().props.source.uri).toBe("https://c.test/a.png?sig=1");
  fireEvent(picture(), "load", { nativeEvent: {} });
  expect(onLessonCompleted).toHaveBeenCalledTimes(1);

  const isZoomed = () => store.getState().sliderState.slide_zoomed;
  // Plays a whole pinch, from its start at scale 1 to its end at the given scale, around a fixed
  // point near the middle of the 400 by 225 area.
  const pinchTo = (scale: number) =>
    act(async () =>
      fireGestureHandler(getByGestureTestId("pinch"), [
        { state: State.BEGAN, scale: 1, focalX: 200, focalY: 100 },
        { state: State.ACTIVE, scale: 1, focalX: 200, focalY: 100 },
        { state: State.ACTIVE, scale, focalX: 200, focalY: 100 },
        { state: State.END, scale, focalX: 200, focalY: 100 },
      ]),
    );
  // Sets the flag beforehand, so that the final check shows that the pinch itself has cleared it.
  await act(async () => void store.dispatch(slideZoomed(true)));
  await pinchTo(1.15);
  expect(isZoomed()).toBe(true);
  // Half the size is below the `minScale` of 1, even when starting from 1.15 (1.15 × 0.5 = 0.575),
  // so the picture no longer counts as zoomed.
  await pinchTo(0.5);
  expect(isZoomed()).toBe(false);
});
