/*
 * Checks a drawing that arrives after the first render, the inline button and the bottom bar. The
 * first test needs the shared `assets` to be still without illustrations, so nothing may load them
 * before it.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { assets, loadIllustrations } from "@/assets";
import { Illustration } from "./Illustration";

test("a page shows its own illustration even if the illustrations load late", async () => {
  const page = render(<Illustration svg="schedule" />);
  expect(assets.illustrations.schedule).toBeUndefined();
  await act(loadIllustrations);
  const shown = JSON.stringify(page.toJSON());
  const own = render(<Illustration svg={assets.illustrations.schedule as `<svg${string}`} />);
  // The late drawing must equal one whose SVG text was passed in directly, and must differ from
  // the default drawing.
  expect(shown).toBe(JSON.stringify(own.toJSON()));
  expect(shown).not.toBe(JSON.stringify(render(<Illustration />).toJSON()));
});

test("the button below the message needs only showAction and keeps its text unchanged", () => {
  const retry = jest.fn();
  render(<Illustration title="Oh" showAction primaryButtonText="Retry" primaryButtonAction={retry} />);
  fireEvent.press(screen.getByText("Retry"));
  // No arguments are expected, so the press event must not leak into the action.
  expect(retry).toHaveBeenCalledWith();
});

test("the bottom bar shows only the requested buttons, in capitals", () => {
  const props = {
    variant: "actionBar",
    showAction: true,
    primaryButtonText: "Retry",
    secondaryButtonText: "Back",
  } as const;
  render(<Illustration {...props} />);
  // `showAction` alone opens the bar, but each button in it needs its own flag.
  expect(screen.queryByRole("button")).toBeNull();
  screen.rerender(<Illustration {...props} showPrimaryButton />);
  expect(screen.getByText("RETRY")).toBeTruthy();
  expect(screen.queryByText("BACK")).toBeNull();
});
