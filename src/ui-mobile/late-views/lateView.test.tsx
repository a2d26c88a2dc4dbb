/*
 * Takes a late view through a failed load, a pending load and a render after loading. The steps
 * share the module's loader and loaded views, so their order matters.
 */
import { act, render, screen, waitFor } from "@testing-library/react-native";
import type { ComponentType } from "react";
import { Text } from "react-native";
import { lateView, provideLateViews } from ".";

const Greeting = lateView("greeting" as never) as ComponentType<{ name: string }>;
const provide = provideLateViews as (source: () => Promise<object>) => void;

test("a late view renders with the latest props once it has loaded, also if an earlier attempt failed", async () => {
  const warn = jest.spyOn(console, "warn").mockImplementation();
  // The loader must be set before rendering, because the view calls it in its effect.
  provide(() => Promise.reject(new Error("offline")));
  render(<Greeting name="Ada" />);
  await waitFor(() => expect(warn).toHaveBeenCalled());
  expect(screen.toJSON()).toBeNull();

  let arrive = (_: object) => {};
  provide(() => new Promise((resolve) => (arrive = resolve)));
  const view = render(<Greeting name="Ada" />);
  view.rerender(<Greeting name="Grace" />);
  await act(async () => arrive({ greeting: ({ name }: { name: string }) => <Text>{name}</Text> }));
  screen.getByText("Grace");
  // The view is already stored, so it shows at once, without another load.
  render(<Greeting name="Edsger" />);
  screen.getByText("Edsger");
});
