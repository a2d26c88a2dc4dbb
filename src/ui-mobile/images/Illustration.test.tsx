import { fireEvent, render, screen } from "@testing-library/react-native";
import { Illustration } from "./Illustration";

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
