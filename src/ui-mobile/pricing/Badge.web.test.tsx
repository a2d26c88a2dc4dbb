/*
 * Renders the badge to the DOM and checks that its tooltip text is absent until the button, named
 * by its value, is clicked.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { Badge } from "./Badge";

test("a press on a badge with a tooltip opens the tooltip", async () => {
  render(<Badge value={3} showToolTip tooltipValue="Three replies" />);
  expect(screen.queryByText("Three replies")).toBeNull();
  fireEvent.click(screen.getByRole("button", { name: "3" }));
  expect(await screen.findByRole("tooltip")).toHaveProperty("textContent", "Three replies");
});
