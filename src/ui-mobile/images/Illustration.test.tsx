import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { assets, loadIllustrations } from "@/assets";
import { Illustration } from "./Illustration";

test("a page shows its own drawing also when the drawings come late", async () => {
  const page = render(<Illustration svg="schedule" />);
  expect(assets.illustrations.schedule).toBeUndefined();
  await act(loadIllustrations);
  const shown = JSON.stringify(page.toJSON());
  const own = render(<Illustration svg={assets.illustrations.schedule as `<svg${string}`} />);
  expect(shown).toBe(JSON.stringify(own.toJSON()));
  expect(shown).not.toBe(JSON.stringify(render(<Illustration />).toJSON()));
});

test("the button under the message needs only showAction and keeps its words", () => {
  const retry = jest.fn();
  render(<Illustration title="Oh" showAction primaryButtonText="Retry" primaryButtonAction={retry} />);
  fireEvent.press(screen.getByText("Retry"));
  expect(retry).toHaveBeenCalledWith();
});

test("the bar at the foot shows the buttons that are asked for, in capitals", () => {
  const props = {
    variant: "actionBar",
    showAction: true,
    primaryButtonText: "Retry",
    secondaryButtonText: "Back",
  } as const;
  render(<Illustration {...props} />);
  expect(screen.queryByRole("button")).toBeNull();
  screen.rerender(<Illustration {...props} showPrimaryButton />);
  expect(screen.getByText("RETRY")).toBeTruthy();
  expect(screen.queryByText("BACK")).toBeNull();
});
