/*
 * Checks in a browser environment that keyboard focus brings back a bar hidden by scrolling.
 */
import { act, render, screen } from "@testing-library/react";
import { createRef } from "react";
import { TavorCtx } from "@/ui-mobile/theme";
import { TopNavBar, type TopNavBarHandle } from ".";

test("a hidden bar returns when it gets the keyboard's focus", () => {
  jest.useFakeTimers();
  const bar = createRef<TopNavBarHandle>();
  const commonConfig = { topNavBar: { hideOnScroll: true } };
  const { container } = render(
    <TavorCtx value={{ mobileTemplateConfig: { commonConfig } }}>
      <TopNavBar ref={bar} title="Lessons" />
    </TavorCtx>,
  );
  const heightAfter = (change: () => void) => {
    act(() => {
      change();
      jest.advanceTimersByTime(1000);
    });
    return (container.firstElementChild as HTMLElement).style.maxHeight;
  };
  const scrollTo = (y: number) => () => bar.current?.handleScroll({ nativeEvent: { contentOffset: { y } } });
  expect(heightAfter(scrollTo(200))).toBe("0px");
  // The focus event bubbles from the button to the bar's outer view, whose `onFocus` is `show`.
  expect(heightAfter(() => screen.getByRole("button", { name: "Go Back" }).focus())).toBe("56px");
  // Hiding works again only because `show` records that the bar is visible; otherwise
  // `handleScroll` would skip the animation.
  expect(heightAfter(scrollTo(300))).toBe("0px");
  jest.useRealTimers();
});
