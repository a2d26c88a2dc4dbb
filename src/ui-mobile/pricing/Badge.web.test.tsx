import { fireEvent, render, screen, waitFor } from "@testing-library/react";
import { Badge } from "./Badge";

test("a press on a badge with a note opens it, Escape closes it", async () => {
  render(<Badge value={3} showToolTip tooltipValue="Three replies" />);
  expect(screen.queryByText("Three replies")).toBeNull();
  fireEvent.click(screen.getByRole("button", { name: "3" }));
  fireEvent.keyUp(await screen.findByText("Three replies"), { key: "Escape" });
  await waitFor(() => expect(screen.queryByText("Three replies")).toBeNull());
});
