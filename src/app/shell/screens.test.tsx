/*
 * Tests three full-screen pages: the request to reopen the app, the locked school and the web
 * page. `show` renders a page inside a real navigation container, with a fake store that holds
 * only the selectors and actions a test names. The platform's alerts, links, clipboard and back
 * button are replaced by spies, so a test can press back through `pressBack` and read what the
 * page asked the platform to do.
 */
import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { fireEvent, render, screen } from "@testing-library/react-native";
import { ActivityIndicator } from "react-native";
import { getCustomerConfig, replaceConfig } from "@/core/config-state";
import { StoreProvider } from "@/core/store";
import { loadPageTexts } from "@/i18n";
import type { PageProps } from "@/navigation";
import { alerts } from "@/platform/alerts";
import { back } from "@/platform/back";
import { clipboard } from "@/platform/clipboard";
import { links } from "@/platform/links";
import { androidPage } from "@/platform/webview/testing/androidPage";
import type { Page } from "../navigation/lazyPage";
import AppRefreshRequired from "./AppRefreshRequired";
import DeeplinkWebview from "./DeeplinkWebview";
import SchoolLocked from "./SchoolLocked";
import { fakeStore } from "./testing/fakeStore";

beforeAll(loadPageTexts);

const SCHOOL = "https://school.test";
// This runs before any test renders a page, and the expected texts and addresses below contain
// these values. The other settings stay as they were.
replaceConfig({
  customerConfig: {
    ...getCustomerConfig(),
    WEB_URL: SCHOOL,
    SUPPORT_EMAIL: "help@school.test",
    school_name: "Lumen Academy",
  },
});

/**
 * Holds the handler that a page subscribed last. It returns false when there is none, which means
 * that nobody has handled the press.
 */
let pressBack: () => boolean = () => false;
beforeEach(() => {
  jest.spyOn(back, "subscribe").mockImplementation((handler) => {
    pressBack = handler;
    // Unsubscribing puts the default handler back, so a test can tell from `pressBack()` whether a
    // page has removed its listener.
    return () => {
      pressBack = () => false;
    };
  });
});
afterEach(() => jest.restoreAllMocks());

const Stack = createNativeStackNavigator();
/**
 * Each call creates a new store and new elements, but the mocks inside `known` stay the same, so
 * their calls add up across a rerender.
 */
const inApp = (Shown: Page, known: Record<string, unknown>, props?: PageProps<"deepLinkWeb">) => (
  <StoreProvider store={fakeStore(known)}>
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="page">{() => <Shown {...props} />}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>
  </StoreProvider>
);
const show = (...page: Parameters<typeof inApp>) => render(inApp(...page));

describe("the request to reopen the app", () => {
  // In the first case both the pricing and the theme have changed, and the text about the purchase
  // mode wins. Only a changed segment makes the page remove the stored one.
  test.each([
    [{ pricing: true, theme: true }, "Lumen Academy has updated the purchase mode", 0],
    [{ theme: true }, "Please close and reopen the app to experience new theme", 0],
    [{ segment: true }, "Please close and reopen the app to get the latest contents", 1],
  ])("after a change of %j", async (changed: Record<string, boolean>, text, timesForgotten) => {
    const doRemoveLocalSegment = jest.fn();
    const known = {
      selectIsPricingModelChanged: () => changed.pricing,
      selectIsThemeConfigChanged: () => changed.theme,
      selectIsSegmentConfigChanged: () => changed.segment,
      doRemoveLocalSegment,
    };
    const page = await show(AppRefreshRequired, known);
    expect(screen.getByText(text, { exact: false })).toBeTruthy();
    // A second render must not remove the segment again, so the expected count stays at 1 instead
    // of rising to 2.
    await page.rerender(inApp(AppRefreshRequired, known));
    expect(doRemoveLocalSegment).toHaveBeenCalledTimes(timesForgotten);
  });
});

describe("the locked school", () => {
  test("back asks whether to close the app, and nothing else can be opened", async () => {
    const alert = jest.spyOn(alerts, "alert").mockImplementation();
    const exitApp = jest.spyOn(back, "exitApp").mockImplementation();
    const page = await show(SchoolLocked, {});
    // True tells the system that the press was handled, so the app isn't closed before the learner
    // has confirmed.
    expect(pressBack()).toBe(true);
    const [title, text, buttons = []] = alert.mock.calls[0];
    expect([title, text, buttons.length]).toEqual(["Exit App", "Exit the application?", 1]);
    expect(exitApp).not.toHaveBeenCalled();
    buttons[0].onPress?.();
    expect(exitApp).toHaveBeenCalled();
    await page.unmount();
    expect(pressBack()).toBe(false);
  });

  test("the learner can write to the school and sign out", async () => {
    const open = jest.spyOn(links, "open").mockResolvedValue();
    const doSignoutUser = jest.fn();
    await show(SchoolLocked, { doSignoutUser });
    await fireEvent.press(screen.getByText("Contact Admin"));
    expect(open).toHaveBeenCalledWith(
      "mailto:help@school.test?subject=Access%20denied%20to%20school%20content.",
    );
    await fireEvent.press(screen.getByText("Sign Out"));
    expect(doSignoutUser).toHaveBeenCalledTimes(1);
  });
});

// `links.open` rejects here, which stands for a device that can't open a `mailto:` link. The page
// must then show the address as the title of an alert whose last button copies it.
test("without a mail app, the school's address is shown so that it can be copied", async () => {
  const alert = jest.spyOn(alerts, "alert").mockImplementation();
  const copy = jest.spyOn(clipboard, "copy").mockResolvedValue();
  jest.spyOn(links, "open").mockRejectedValue(new Error("No Activity found to handle Intent"));
  jest.spyOn(console, "warn").mockImplementation();
  await show(SchoolLocked, {});
  await fireEvent.press(screen.getByText("Contact Admin"));
  const [title, , buttons = []] = alert.mock.calls[0];
  buttons.at(-1)?.onPress?.();
  expect([title, buttons.at(-1)?.text, copy.mock.calls]).toEqual([
    "help@school.test",
    "Copy",
    [["help@school.test"]],
  ]);
});

describe("a web page", () => {
  const uri = `${SCHOOL}/learn/pages/about`;
  // Opens the page for a signed-in learner. `send` delivers a message as if the page at `uri` had
  // posted it, and `popTo` records the navigation.
  const open = async () => {
    const popTo = jest.fn();
    const props = {
      navigation: { popTo },
      route: { params: { uri } },
    } as unknown as PageProps<"deepLinkWeb">;
    await show(DeeplinkWebview, { selectSharedIsUserLoggedIn: () => true }, props);
    const send = (data: string) => androidPage.say(screen.getByTestId("web-page"), data, uri);
    return { popTo, send };
  };

  // Only the exact start address `/learn` leads back to the app. The same address with a query,
  // the page's own address, JSON without an object and text that isn't JSON are all ignored.
  test.each([
    [JSON.stringify({ url: `${SCHOOL}/learn` }), 1],
    [JSON.stringify({ url: `${SCHOOL}/learn?a=1` }), 0],
    [JSON.stringify({ url: uri }), 0],
    ["null", 0],
    ["{", 0],
  ])("that sends %s is replaced by the app's start %i times", async (text, times) => {
    const { popTo, send } = await open();
    await send(text);
    // The message is sent twice to show that the page leaves only once: the first case still
    // expects 1 call, not 2.
    await send(text);
    expect(popTo).toHaveBeenCalledTimes(times);
  });

  test("shows a spinner while it loads, and can be retried after an error", async () => {
    await open();
    const spinner = () => screen.UNSAFE_queryByType(ActivityIndicator);
    // The element is looked up anew for each event, so that the event reaches the one that is
    // rendered after the retry.
    const frame = () => screen.getByTestId("web-page");
    expect(spinner()).toBeTruthy();
    await androidPage.fail(frame(), uri);
    await fireEvent.press(screen.getByText("Try Again"));
    expect(spinner()).toBeTruthy();
    await androidPage.finish(frame(), uri);
    expect([spinner(), screen.queryByText("Try Again")]).toEqual([null, null]);
  });

  test("back returns to the start of the app", async () => {
    const { popTo } = await open();
    expect(pressBack()).toBe(true);
    // The id only has to be a number, because its value isn't fixed by the test.
    expect(popTo).toHaveBeenCalledWith("store", { navigationId: expect.any(Number) });
  });
});
