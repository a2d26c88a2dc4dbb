/*
 * Checks in the DOM that the header buttons call their handlers and that the cache toast waits for
 * the result. `OverlayHost` surrounds the button because the toast appears there.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { OverlayHost } from "@/ui-mobile/overlay";
import { ClearCache, GeneralNav } from ".";

test("a toast shows the result of clearing the cache after it has ended", async () => {
  // Filled in by the promise below, so the test decides when clearing ends.
  let finish = () => {};
  const clearing = new Promise<void>((resolve) => {
    finish = resolve;
  });
  const drawWith = (doClearCache: () => unknown) => (
    <OverlayHost>
      <ClearCache doClearCache={doClearCache} />
    </OverlayHost>
  );
  const { rerender } = render(drawWith(() => clearing));
  fireEvent.click(screen.getByLabelText("Clear Cache"));
  // Lets pending promise callbacks run, so a toast shown too early would be found by the next
  // check.
  await act(async () => undefined);
  expect(screen.queryByText("Cache Cleared")).toBeNull();
  finish();
  await screen.findByText("Cache Cleared");

  // A rejected promise must lead to the other toast.
  rerender(drawWith(() => Promise.reject(new Error("full"))));
  fireEvent.click(screen.getByLabelText("Clear Cache"));
  await screen.findByText("Failed to clear the cache");
});

test("GeneralNav shows the title of the previous page and goes back", () => {
  const back = jest.fn();
  render(<GeneralNav title="Institute" backTitle="Settings" backClicked={back} />);
  screen.getByText("Settings");
  fireEvent.click(screen.getByLabelText("Go Back"));
  expect(back).toHaveBeenCalledTimes(1);
});
