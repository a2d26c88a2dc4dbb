/*
 * Renders `WebPage` with the app's network reducer and selectors, lets loading become late, and
 * checks whether a returning network restarts it.
 */
import { act, render, screen } from "@testing-library/react-native";
import { network_actions } from "@/core/constants";
import { networkBundle } from "@/core/network";
import { type Action, type Bundle, composeStore, StoreProvider } from "@/core/store";
import { WebPage } from "./WebPage";

const { selectIsOnline, selectNetworkReturnedAt, getReducer } = networkBundle;
const network = { name: "networkStatus", getReducer, selectIsOnline, selectNetworkReturnedAt } as Bundle;

test.each<[string, Action, boolean]>([
  ["finish loading after a connection test", { type: network_actions.POOR_SPEED }, true],
  ["start again after the phone was offline", { type: network_actions.OFFLINE }, false],
])("a page that loads slowly can %s", async (_, before, isKept) => {
  // Must precede the render, which starts the timeout.
  jest.useFakeTimers();
  const store = composeStore([network]);
  // `onLeave` is needed, because only full-screen pages restart by themselves.
  await render(
    <StoreProvider store={store}>
      <WebPage source={{ uri: "https://school.test/paper" }} onLeave={() => undefined} />
    </StoreProvider>,
  );
  // Passes the limit of 20,000, so the page counts as late.
  await act(async () => jest.advanceTimersByTime(21_000));
  expect(screen.getByText("Try Again")).toBeTruthy();
  // Dispatched separately, so that `NoPage` renders while offline and remembers it.
  await act(async () => void store.dispatch(before));
  await act(async () => void store.dispatch({ type: network_actions.ONLINE, connType: "wifi" }));
  // A page that starts again shows a spinner instead.
  expect(screen.queryByText("Try Again") !== null).toBe(isKept);
  jest.useRealTimers();
});
