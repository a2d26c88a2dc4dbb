/*
 * Checks how notification data becomes a list on the screen. `show` passes `inputs`, with some
 * members replaced, through `constructData` and renders the result with mocked callbacks. The last
 * test looks only at `newIds`, so it renders nothing. Fake timers must be on before `show` runs,
 * because it advances them.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { RefreshControl } from "react-native";
import { fetchStatus } from "@/core/constants";
import { loadPageTexts } from "@/i18n";
import { constructData, type InAppNotificationsInputs } from "./constructData";
import { InAppNotifications } from "./InAppNotifications";

beforeAll(loadPageTexts);

const { IDLE, IN_PROGRESS, SUCCESS, FAILED } = fetchStatus;
/**
 * Message 3 adds only an id and a title to these nulls, so it has neither a link nor a time.
 */
const nothing = { title: null, description: null, deepLinkUrl: null, image: null, createdAt: null };
const LINK = "https://school.test/learn/a";

const inputs: InAppNotificationsInputs = {
  inAppNotificationsFetchStatus: SUCCESS,
  inAppNotificationsData: {
    allIds: [7, 3],
    byIds: {
      7: { ...nothing, id: 7, title: "Newest", deepLinkUrl: LINK, createdAt: "2026-03-01T18:00:00Z" },
      3: { ...nothing, id: 3, title: "Plain" },
    },
  },
  inAppNotificationsError: { code: 600, message: "No network here" },
  inAppNotificationsPreviousVisit: null,
  sharedIsUserLoggedIn: true,
};

const callbacks = { doFetchAppNotifications: jest.fn(), navigateToNotificationsDeepLinkUrl: jest.fn() };
async function show(change: Partial<InAppNotificationsInputs> = {}) {
  render(<InAppNotifications data={constructData({ ...inputs, ...change })} callbacks={callbacks} />);
  // The list uses timers to measure its rows after the render.
  await act(() => jest.advanceTimersByTimeAsync(100));
}
const empty = { inAppNotificationsData: { allIds: [], byIds: {} } };

beforeEach(() => {
  jest.useFakeTimers();
  // The mocks in `callbacks` are shared by all tests, so without this, calls from one test would
  // be counted in the next.
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test.each<[Partial<InAppNotificationsInputs>, string | null]>([
  [{ ...empty }, "No Notifications available"],
  [
    { ...empty, inAppNotificationsFetchStatus: IDLE, sharedIsUserLoggedIn: false },
    "Login to use this feature",
  ],
  [{ inAppNotificationsFetchStatus: FAILED }, "No network here"],
  [{ inAppNotificationsFetchStatus: IN_PROGRESS }, null],
])("with %j, the list is replaced by %s", async (change, text) => {
  await show(change);
  expect(screen.queryByText("Newest")).toBeNull();
  // While the request is in progress, no text is expected, so only the absence of the list is
  // checked.
  if (text) expect(screen.getByText(text)).toBeTruthy();
});

test("a message shows a link and a time only if it has them, and pulling down reloads the list", async () => {
  await show();
  expect(screen.getByText("Plain")).toBeTruthy();
  expect(screen.getAllByText(/ago$/)).toHaveLength(1);
  fireEvent.press(screen.getByText("Visit Link"));
  expect(callbacks.navigateToNotificationsDeepLinkUrl.mock.calls).toEqual([[LINK]]);
  screen.UNSAFE_getByType(RefreshControl).props.onRefresh();
  expect(callbacks.doFetchAppNotifications).toHaveBeenCalledTimes(1);
});

// Message 7 was created at 18:00:00 UTC. A visit one second earlier leaves it new, but a visit in
// the same second doesn't. The visit times name no zone and have to be read as UTC. Message 3 has
// no time, so it isn't new even without a previous visit.
test.each([
  [null, [7]],
  ["2026-03-01 17:59:59", [7]],
  ["2026-03-01 18:00:00", []],
])("after a last visit at %s, the new messages are %j", (inAppNotificationsPreviousVisit, ids) =>
  expect(constructData({ ...inputs, inAppNotificationsPreviousVisit }).newIds).toEqual(ids),
);
