import { act, fireEvent, render, screen } from "@testing-library/react-native";
import type { ComponentType } from "react";
import { getCustomerConfig, replaceConfig } from "@/core/config-state";
import { StoreProvider } from "@/core/store";
import { alerts } from "@/platform/alerts";
import { back } from "@/platform/back";
import { links } from "@/platform/links";
import AppRefreshRequired from "./AppRefreshRequired";
import DeeplinkWebview from "./DeeplinkWebview";
import type { PageProps } from "./page";
import SchoolLocked from "./SchoolLocked";
import { fakeStore } from "./testing/fakeStore";

const SCHOOL = "https://school.test";
replaceConfig({
  customerConfig: {
    ...getCustomerConfig(),
    WEB_URL: SCHOOL,
    SUPPORT_EMAIL: "help@school.test",
    school_name: "Lumen Academy",
  },
});

let pressBack: () => boolean = () => false;
beforeEach(() => {
  jest.spyOn(back, "subscribe").mockImplementation((handler) => {
    pressBack = handler;
    return () => {
      pressBack = () => false;
    };
  });
});
afterEach(() => jest.restoreAllMocks());

const show = (Page: ComponentType<PageProps>, known: Record<string, unknown>, props = {} as PageProps) =>
  render(
    <StoreProvider store={fakeStore(known)}>
      <Page {...props} />
    </StoreProvider>,
  );

describe("the request to reopen the app", () => {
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
    await page.rerender(
      <StoreProvider store={fakeStore(known)}>
        <AppRefreshRequired />
      </StoreProvider>,
    );
    expect(doRemoveLocalSegment).toHaveBeenCalledTimes(timesForgotten);
  });
});

describe("the locked school", () => {
  test("back asks whether to leave the app, and nothing else leads away", async () => {
    const alert = jest.spyOn(alerts, "alert").mockImplementation();
    const exitApp = jest.spyOn(back, "exitApp").mockImplementation();
    const page = await show(SchoolLocked, {});
    expect(pressBack()).toBe(true);
    const [title, text, buttons = []] = alert.mock.calls[0];
    expect([title, text, buttons.length]).toEqual(["Exit App", "Exit the application?", 1]);
    expect(exitApp).not.toHaveBeenCalled();
    buttons[0].onPress?.();
    expect(exitApp).toHaveBeenCalled();
    await page.unmount();
    expect(pressBack()).toBe(false);
  });

  test("the learner can write to the school, and sign out", async () => {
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

describe("a web page", () => {
  const uri = `${SCHOOL}/learn/pages/about`;
  const open = async () => {
    const popTo = jest.fn();
    const props = { navigation: { popTo }, route: { params: { uri } } } as unknown as PageProps;
    await show(DeeplinkWebview, { selectSharedIsUserLoggedIn: () => true }, props);
    const frame = screen.getByTestId("web-page");
    const send = (data: string) =>
      act(async () => frame.props.onMessage({ nativeEvent: { data, url: uri } }));
    return { popTo, send };
  };

  test.each([
    [JSON.stringify({ url: `${SCHOOL}/learn` }), 1],
    [JSON.stringify({ url: `${SCHOOL}/learn?a=1` }), 0],
    [JSON.stringify({ url: uri }), 0],
    ["null", 0],
    ["{", 0],
  ])("that says %s gives way to the app %i times", async (text, times) => {
    const { popTo, send } = await open();
    await send(text);
    await send(text);
    expect(popTo).toHaveBeenCalledTimes(times);
  });

  test("back returns to the start of the app", async () => {
    const { popTo } = await open();
    expect(pressBack()).toBe(true);
    expect(popTo).toHaveBeenCalledWith("store", { navigationId: expect.any(Number) });
  });
});
