/*
 * Tests the drawer, the parsing of the school's links, the offer of the institute's own app, and
 * the tab bar. The drawer tests share `openDrawer`, which renders `DrawerView` with callbacks that
 * write their names into one list, so a test can check which actions ran and in what order. The
 * tab bar tests render a bar whose selection comes from its props.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Alert } from "react-native";
import type { CustomerConfig } from "@/core/config";
import { links } from "@/platform/links";
import { BottomTabBar } from "./BottomTabBar";
import { DrawerView } from "./DrawerView";
import { readExternalLinks, storeLinkOf } from "./externalLinks";
import type { DrawerData, TabItemConfig } from "./models";

/**
 * Switches on the optional entries of the drawer. A test that passes its own config replaces this
 * one completely; nothing is merged.
 */
const everything: Partial<CustomerConfig> = {
  pricing_model: "combined_type",
  community_enabled: true,
  is_support_enabled: 1,
  IS_QR_SCANNER_ENABLED: true,
};

async function openDrawer(isUserLoggedIn: boolean, customerConfig = everything) {
  const steps: unknown[] = [];
  // `void` discards the new length that `push` returns, so each callback returns undefined.
  const step = (name: string) => () => void steps.push(name);
  const data: DrawerData = {
    appDisplayVersion: "3.45",
    userData: { isUserLoggedIn, userName: "Maya", userEmail: "maya@school.test" },
    drawerConfig: { destinations: [{ screenName: "wallet", screenLabel: "Purse", screenIcon: "Gift" }] },
    customerConfig,
    isSegmentEnabled: true,
    isReferralCodeRequired: true,
    isAffiliationEnabled: true,
  };
  await render(
    <DrawerView
      drawerProps={{
        navigation: { closeDrawer: step("close"), navigate: (route) => void steps.push(route) },
        data,
        callbacks: {
          onSignOutUser: step("sign out"),
          goToSignIn: step("sign in"),
          goToProfileEdit: step("profile"),
          clearCache: step("refresh"),
          onPellumoSwitchInstitute: async () => step("switch")(),
          checkOSPellumoSupport: () => true,
        },
      }}
    />,
  );
  // The label is taken from the last `Text` inside a button, so any text rendered before it in the
  // same row is ignored.
  const rows = screen
    .getAllByRole("button")
    .map((row) => row.findAllByType("Text" as never).at(-1)?.props.children);
  return { steps, rows };
}

afterEach(() => jest.restoreAllMocks());

test("a signed-in learner sees all entries of the drawer in their order", async () => {
  const { rows, steps } = await openDrawer(true);
  // The first button is left out here. The learner's name is pressed further down instead.
  expect(rows.slice(1)).toEqual([
    "Purse",
    "Qr Code",
    "Subscriptions",
    "Switch Segment",
    "Invite & Earn",
    "Affiliate",
    "Communities",
    "Settings",
    "Helpdesk",
    "Refresh",
    "Sign out",
  ]);
  await fireEvent.press(screen.getByText("Settings"));
  await fireEvent.press(screen.getByText("Maya"));
  await fireEvent.press(screen.getByText("Sign out"));
  // Each action must come directly after its own "close", so this also checks that the drawer
  // closes before the action runs.
  expect(steps).toEqual(["close", "settings", "close", "profile", "close", "sign out"]);
});

test("a visitor only sees the entries that need no account", async () => {
  const { rows, steps } = await openDrawer(false);
  expect(rows).toEqual(["Sign in", "Subscriptions", "Switch Segment", "Refresh"]);
  await fireEvent.press(screen.getByText("Sign in"));
  expect(steps).toEqual(["close", "sign in"]);
});

test("refreshing asks for confirmation first", async () => {
  // The empty mock stops a real dialog from opening and records the arguments, from which the test
  // takes the buttons.
  const alert = jest.spyOn(Alert, "alert").mockImplementation();
  const { steps } = await openDrawer(true);
  const answer = async (button: number) => {
    await fireEvent.press(screen.getByText("Refresh"));
    // The third argument of `Alert.alert` is the list of buttons. `lastCall` is the alert from the
    // press just above, not one from an earlier answer.
    alert.mock.lastCall?.[2]?.[button].onPress?.();
  };
  await answer(0);
  // Button 0 declines, so nothing may happen and even the drawer stays open.
  expect(steps).toEqual([]);
  await answer(1);
  expect(steps).toEqual(["close", "refresh"]);
});

// Missing text, broken JSON and an object instead of a list all give an empty list. Null entries,
// entries without a label and `javascript:` links are dropped. In the last case, the missing `src`
// becomes "", the missing `type` becomes "icon", and "photo" becomes "image".
test.each([
  [undefined, []],
  ["{", []],
  ['{"label":"x"}', []],
  ['[null,{"link":"https://a.test"},{"label":"Run","link":"javascript:alert(1)"}]', []],
  [
    '[{"label":"Hours","link":"https://a.test","src":"Clock"},{"label":"Call","link":"tel:1","type":"photo"}]',
    [
      { label: "Hours", link: "https://a.test", src: "Clock", type: "icon" },
      { label: "Call", link: "tel:1", src: "", type: "image" },
    ],
  ],
])("the school's links %s are reduced to those that can be shown and opened", (text, expected) => {
  expect(readExternalLinks(text)).toEqual(expected);
});

test("one of the school's links opens outside the app", async () => {
  const open = jest.spyOn(links, "open").mockResolvedValue();
  await openDrawer(false, { external_drawer_links: '[{"label":"Hours","link":"https://a.test"}]' });
  await fireEvent.press(screen.getByText("Hours"));
  expect(open).toHaveBeenCalledWith("https://a.test");
});

test.each([
  [true, 1, true],
  [true, 3, true],
  [true, 2, false],
  [false, 3, false],
])(
  "with IS_PELLUMO_APP=%s and mobile_apps=%i, the institute's own app is offered: %s",
  (IS_PELLUMO_APP, mobile_apps, is) => {
    const school = { IS_PELLUMO_APP, mobile_apps, android_app_link: "https://store.test" };
    expect(Boolean(storeLinkOf(school, false))).toBe(is);
  },
);

describe("the tab bar", () => {
  // Shared by the tests below. Only the last one presses a tab, so the recorded calls are exactly
  // those of that press.
  const onPress = jest.fn();
  const routes = ["store", "home"].map((name) => ({ key: name, name }));
  const bar = (selectedIndex: number, labels: Partial<TabItemConfig> = {}) => (
    <BottomTabBar
      selectedIndex={selectedIndex}
      routes={routes}
      onPress={onPress}
      getConfigs={(index) => ({
        isFocused: index === selectedIndex,
        currentScreenConfig: { screenName: routes[index].name, screenLabel: `To ${routes[index].name}` },
        ...labels,
      })}
    />
  );
  // `queryByText` returns null for a hidden label, where `getByText` would throw.
  const labelled = () => routes.map(({ name }) => screen.queryByText(`To ${name}`) !== null);

  test.each<[Partial<TabItemConfig>, boolean[]]>([
    [{}, [true, false]],
    [{ isTabBarLabelHighlighted: true }, [true, true]],
    [{ isTabBarLabelHighlighted: true, hideAllTabBarLabels: true }, [false, false]],
  ])("with %j shows the labels of its tabs: %j", async (labels, expected) => {
    await render(bar(0, labels));
    expect(labelled()).toEqual(expected);
  });

  test("calls `onPress` once for each press, with the pressed tab", async () => {
    const view = await render(bar(0));
    // The text of this tab is hidden while "store" is selected, so the tab must be found by its
    // accessibility label.
    await fireEvent.press(view.getByLabelText("To home"));
    expect(onPress.mock.calls).toEqual([[routes[1], 1]]);
    // The press alone doesn't move the selection. The new index has to come in through the props.
    await act(async () => view.rerender(bar(1)));
    expect(labelled()).toEqual([false, true]);
  });
});
