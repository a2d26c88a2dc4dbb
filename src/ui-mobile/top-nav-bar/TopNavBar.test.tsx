/*
 * Tests the top bar through its rendered output. `drawWith` supplies the bar's configuration
 * through the theme context, and `scroll` sends events to the bar's ref, as a page would. Since
 * `screen` refers to the latest rendering, a test can draw several bars in turn.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { createRef } from "react";
import { StyleSheet } from "react-native";
import { TavorCtx } from "@/ui-mobile/theme";
import { TopNavBar, type TopNavBarHandle, type TopNavBarProps } from ".";

const nothing = () => undefined;
const drawWith = (config: object, props: TopNavBarProps) =>
  render(
    <TavorCtx value={{ mobileTemplateConfig: { commonConfig: { topNavBar: config } } }}>
      <TopNavBar {...props} />
    </TavorCtx>,
  );

/**
 * The default is evaluated at each call, so this reads the current root view, which is the one
 * with the animated `maxHeight`.
 */
const styleOf = (node = screen.toJSON()) => {
  if (!node || Array.isArray(node)) throw new Error("one view expected");
  return StyleSheet.flatten(node.props.style);
};

/** Sends scroll events with these offsets and velocities, and returns the bar's height after each of them. */
function scroll(config: object, events: [offset: number, velocity?: number][]) {
  // Fake timers let each height animation finish before the height is read.
  jest.useFakeTimers();
  const bar = createRef<TopNavBarHandle>();
  drawWith(config, { ref: bar });
  const heights = events.map(([y, velocity]) => {
    act(() => {
      // A missing velocity stays undefined, which makes `scrollDirectionOf` compare offsets, as in
      // browsers.
      const nativeEvent = {
        contentOffset: { y },
        velocity: velocity === undefined ? undefined : { y: velocity },
      };
      bar.current?.handleScroll({ nativeEvent });
      jest.advanceTimersByTime(1000);
    });
    return styleOf().maxHeight;
  });
  jest.useRealTimers();
  return heights;
}

test("the bar hides while the content scrolls down and returns as soon as it scrolls up", () => {
  // A velocity of 0 counts as scrolling down, so the offset 12 already hides the bar. The offset 0
  // shows it whatever the velocity is.
  const events: [number, number][] = [
    [0, 0],
    [12, 0],
    [300, 2],
    [280, -1],
    [320, 1],
    [0, 0],
  ];
  expect(scroll({ hideOnScroll: true }, events)).toEqual([56, 0, 0, 56, 0, 56]);
  expect(scroll({}, events)).toEqual([56, 56, 56, 56, 56, 56]);
});

// The first offset, 40, is compared with the initial 0 and hides the bar. The second 150 keeps it
// visible, and the second 160 keeps it hidden.
test("without velocities, the offsets determine the direction, and a repeated offset changes nothing", () => {
  expect(scroll({ hideOnScroll: true }, [[40], [200], [150], [150], [160], [160], [0]])).toEqual([
    0, 0, 56, 56, 0, 0, 56,
  ]);
});

test("the bar only has a line below it if the content has been scrolled", () => {
  // The line belongs to a view inside the root, so the whole tree is searched.
  const hasLine = () => JSON.stringify(screen.toJSON()).includes('"borderBottomWidth":1');
  scroll({}, [[5, 1]]);
  expect(hasLine()).toBe(true);
  scroll({}, [
    [5, 1],
    [0, -1],
  ]);
  expect(hasLine()).toBe(false);
});

const school = { school_logo: "https://a.school/l.png", NAME: "Lakeside", TOP_NAV_BAR_BRAND_NAME: "" };

// The school's name needs both the "menu" icon and the setting. The second row lacks the icon and
// the third the setting, so both show the title.
test.each([
  [{ isSchoolNameRequired: true }, "menu", "Lakeside"],
  [{ isSchoolNameRequired: true }, "back", "My courses"],
  [{}, "menu", "My courses"],
])('with %j, a bar with the icon "%s" has the title %s', (config, navigationIcon, words) => {
  drawWith(config, { navigationIcon, title: "My courses", customerConfigData: school });
  expect(["Lakeside", "My courses"].filter((text) => screen.queryByText(text))).toEqual([words]);
});

test("a press on an action calls its callback, and an unknown icon renders no action", () => {
  const [goBack, share] = [jest.fn(), jest.fn()];
  const accessoryRightList = [{ title: "Share", iconName: "Share" as const, action: share }];
  drawWith({}, { navigationAction: goBack, accessoryRightList });
  fireEvent.press(screen.getByLabelText("Go Back"));
  fireEvent.press(screen.getByLabelText("Share"));
  // `[[]]` stands for a single call without arguments: the press event must not be passed on to
  // the callbacks.
  expect([goBack.mock.calls, share.mock.calls]).toEqual([[[]], [[]]]);
  drawWith({}, { navigationIcon: "", navigationAction: nothing });
  expect(screen.queryByRole("button")).toBeNull();
});
