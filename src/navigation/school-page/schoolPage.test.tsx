/*
 * Mounts a `SchoolPage` screen in a native stack, with `androidPage` acting as the phone's web
 * view. `open` renders it above a settings screen, hands the container to the navigation service,
 * and returns functions that send messages or sign somebody in. The tests then check the stack,
 * the page's URL, or the spied platform modules. The container must be registered with the
 * service, because the default back action and the page's `navigate` event reach the stack through
 * it.
 */
import { createNavigationContainerRef, NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, fireEvent, render, screen, within } from "@testing-library/react-native";
import { DeviceEventEmitter, StyleSheet, View } from "react-native";
import { getCustomerConfig, replaceConfig } from "@/core/config-state";
import { StoreProvider } from "@/core/store";
import { back } from "@/platform/back";
import { clipboard } from "@/platform/clipboard";
import { links } from "@/platform/links";
import { androidPage } from "@/platform/webview/testing/androidPage";
import { setTopLevelNavigator } from "../service";
import { learnerStore } from "../testing/learnerStore";
import { SchoolPage } from "./SchoolPage";
import { withWebviewConfigProps } from "./withWebviewConfigProps";

// Tasks that wait for interactions run at once here, and cancelling them does nothing.
jest.mock("@/platform/interactions", () => ({
  interactions: {
    runAfter: (task: () => void) => {
      task();
      return () => undefined;
    },
  },
}));

// The school's URL has a path, because several schools can share a host.
const SCHOOL = "https://school.test/site";
const PAGE = `${SCHOOL}/learn/account/affiliate-bank`;
const Stack = createNativeStackNavigator();
/**
 * The third argument ends up last in the URL, after the learner's data and the app's own
 * parameters.
 */
const BankDetails = withWebviewConfigProps(
  ({ webviewProps }) => <SchoolPage {...webviewProps} />,
  "/learn/account/affiliate-bank",
  "from=app",
);

const maya = { userEmail: "a@b.co", authToken: "t", userId: 101 };
const doClearCache = jest.fn();
/**
 * Holds the handler that subscribed to the back key last. Calling it stands for a press of the
 * key.
 */
let pressBack: () => boolean = () => false;

/** Opens the web page above the settings screen, and simulates the events of a phone's web view. */
async function open(known: object = maya) {
  const container = createNavigationContainerRef<Record<string, undefined>>();
  // Mutable, so that `signIn` can swap the learner while the screen stays mounted.
  const facts = { known, readers: new Set<() => void>() };
  const learner = {
    subscribe: (reader: () => void) => {
      facts.readers.add(reader);
      return () => facts.readers.delete(reader);
    },
    selectSignedInLearner: () => facts.known,
    doClearCache,
  };
  await render(
    <StoreProvider store={learnerStore({ isLoggedIn: true }, learner)}>
      <NavigationContainer ref={container}>
        <Stack.Navigator>
          {["settings", "bankDetails", "communityDashboard"].map((name) => (
            <Stack.Screen key={name} name={name} component={name === "bankDetails" ? BankDetails : Blank} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </StoreProvider>,
  );
  // Comes after the render, because the service drops calls until the container is ready.
  setTopLevelNavigator(container as never);
  // The first screen, settings, is already on the stack, so this makes two routes.
  await act(async () => container.navigate("bankDetails"));
  const frame = () => screen.getByTestId("school-page");
  // `state` carries web view facts such as `canGoBack`. `SchoolPage` takes that value from each
  // message, so the latest `tell` decides what the back key does next.
  const tell = (message: unknown, state: object = {}) =>
    androidPage.say(frame(), JSON.stringify(message), PAGE, state);
  const signIn = (somebody: object) =>
    act(async () => {
      // The learner is replaced before the readers run, because they read `selectSignedInLearner`
      // again when notified.
      facts.known = somebody;
      for (const tell of facts.readers) tell();
    });
  return { frame, tell, signIn, stack: () => container.getRootState()?.routes };
}
const Blank = () => null;

beforeEach(() => {
  // `WEB_URL` is the start of the page's address and also decides which links count as classroom
  // pages.
  replaceConfig({ customerConfig: { ...getCustomerConfig(), WEB_URL: SCHOOL } });
  jest.spyOn(back, "subscribe").mockImplementation((handler) => {
    pressBack = handler;
    return () => undefined;
  });
});
afterEach(() => {
  jest.restoreAllMocks();
  // Resets call counts, also for the shared `doClearCache`, so that a count in one test doesn't
  // include calls from another.
  jest.clearAllMocks();
});

test("the page opens with the learner's data, and the back key goes back inside it first", async () => {
  const { frame, tell, stack } = await open();
  expect(frame().props.source.uri).toBe(
    `${PAGE}?fromBottomBar=0&dynamicNavigation=true&userEmail=a%40b.co&authToken=t&userId=101` +
      "&isDarkMode=false&isUserAccessedFromNativeApp=true&deviceType=1&from=app",
  );
  // The school's website changes its URL without loading a page. The injected script reports the new URL.
  await tell({ url: `${SCHOOL}/learn/wallet` }, { canGoBack: true });
  // With `canGoBack` true, the press goes to the web view and both routes stay. After the next
  // message sets it to false, the same key removes the screen.
  await act(async () => void pressBack());
  expect([androidPage.commands.goBack.mock.calls.length, stack()?.length]).toEqual([1, 2]);
  await tell({ url: PAGE }, { canGoBack: false });
  await act(async () => void pressBack());
  expect(stack()?.map(({ name }) => name)).toEqual(["settings"]);
});

test("a visitor who signs in returns to a page with their data", async () => {
  const { frame, signIn } = await open({ segmentId: 12 });
  expect(frame().props.source.uri).toContain("&userId=0&");
  // The visitor has no token, so `usePageLearner` accepts the new learner. The URL changes, and
  // with it the key of `WebPage`, so `frame()` has to look up the new web view.
  await signIn(maya);
  expect(frame().props.source.uri).toContain("&authToken=t&userId=101&");
});

test("the keyboard doesn't cover the focused field", async () => {
  jest
    .spyOn(View.prototype as unknown as { measure(report: (...place: number[]) => void): void }, "measure")
    .mockImplementation((report) => report(0, 0, 360, 800, 0, 0));
  await open();
  await act(async () => {
    DeviceEventEmitter.emit("keyboardDidShow", { endCoordinates: { screenY: 500 } });
    await new Promise((resolve) => setTimeout(resolve, 5));
  });
  // The padding may be on any view around the page, so all views that contain it are collected.
  const around = screen
    .UNSAFE_getAllByType(View)
    .filter((view) => within(view).queryByTestId("school-page"))
    .map(({ props }) => StyleSheet.flatten(props.style)?.paddingBottom);
  expect(around).toContain(300);
});

test.each([
  ["a server error is covered by the app's own error message", 502, true],
  ["the classroom's own page for unknown URLs is shown", 404, false],
])("%s", async (_, status, isCovered) => {
  const { frame, stack } = await open();
  // A 502 must end in the `failed` state, which shows the button for trying again. A 404 must
  // leave the page uncovered.
  await androidPage.refuse(frame(), PAGE, status);
  expect(screen.queryByText("Try Again") !== null).toBe(isCovered);
  if (!isCovered) return;
  // This button exists because `SchoolPage` passes `onLeave` to `WebPage`. It leaves the screen
  // without asking the web view to go back.
  await act(async () => fireEvent.press(screen.getByLabelText("Go Back")));
  expect(stack()?.map(({ name }) => name)).toEqual(["settings"]);
});

test("the page can use functions of the app", async () => {
  const copy = jest.spyOn(clipboard, "copy").mockResolvedValue();
  const openLink = jest.spyOn(links, "open").mockResolvedValue();
  const { tell, stack } = await open();
  await tell({ event: "onCopyToClipboard", data: { text: "CODE" } });
  expect(copy).toHaveBeenCalledWith("CODE");
  await tell({ event: "onOpenLinkInBrowser", params: { url: "https://bank.test/" } });
  expect(openLink).toHaveBeenCalledWith("https://bank.test/");
  // Every object inherits `toString`. Only own keys of the event table count, so this message has
  // no handler.
  await tell({ event: "toString" });
  await tell({
    event: "navigate",
    data: { navigatorScreen: "communityDashboard", navigationParams: { a: 1 } },
  });
  expect(doClearCache).toHaveBeenCalledTimes(1);
  // A partial match, because the service adds a `navigationId` to the parameters.
  expect(stack()?.at(-1)).toMatchObject({ name: "communityDashboard", params: { a: 1 } });
});

test("links that leave the classroom open outside the app, or in the page if no other app opens them", async () => {
  jest.spyOn(console, "warn").mockImplementation();
  const openLink = jest.spyOn(links, "open").mockResolvedValue();
  const { frame } = await open();
  const isKept = (url: string) => androidPage.follow(frame(), url);
  expect(await isKept(`${SCHOOL}/learn/wallet`)).toBe(true);
  // On the school's website, but not below `/learn`, so it is sent out of the app.
  expect(await isKept(`${SCHOOL}/terms`)).toBe(false);
  // Begins with the same letters as the school's host, but is a different host.
  expect(await isKept("https://school.test.other/site/learn")).toBe(false);
  expect(openLink).toHaveBeenCalledTimes(2);
  openLink.mockRejectedValue(new Error("no browser"));
  const alone = "https://other.test/?a='b'";
  // The answer is given before the attempt to open the link has ended, so the first one is false
  // even though the page will open the link itself.
  expect(await isKept(alone)).toBe(false);
  expect(androidPage.commands.injectJavaScript.mock.lastCall?.[1]).toContain(
    `location.assign(${JSON.stringify(alone)})`,
  );
  // The failed attempt has put the URL in `kept`. Without that, the navigation started by the
  // script would be refused as well.
  expect(await isKept(alone)).toBe(true);
});
