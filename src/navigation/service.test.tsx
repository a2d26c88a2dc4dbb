/*
 * Runs the navigation service against a mounted container: a root stack whose first screen holds
 * two tabs. `start` sets the configuration, renders the navigators and registers the container, in
 * that order. The service keeps the container in a module variable, so each test that navigates
 * calls `start` again. Results are read from the root stack's route names and from the innermost
 * current route.
 */
import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { createNavigationContainerRef, NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, render } from "@testing-library/react-native";
import { getCustomerConfig, replaceConfig } from "@/core/config-state";
import * as service from "./service";

const Stack = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();
const Blank = () => null;
const Dashboard = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="store" component={Blank} />
    <Tabs.Screen name="home" component={Blank} />
  </Tabs.Navigator>
);

/**
 * Sets which screens the dashboard has. Calling it after `start` changes the plan, but not the
 * navigators that are already mounted.
 */
function configure(...names: string[]) {
  const initalMarketPlaceScreens = names.map((screenName) => ({ screenName }));
  replaceConfig({
    customerConfig: {
      ...getCustomerConfig(),
      pricing_model: "one_time_payment",
      mobileTemplateConfig: { navigation_config: { initalMarketPlaceScreens } },
    },
  });
}

async function start() {
  configure("store", "home");
  const container = createNavigationContainerRef<Record<string, object>>();
  await render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen name="dashboardRoot" component={Dashboard} />
        {["courseDetails", "signin", "appRefresh"].map((name) => (
          <Stack.Screen key={name} name={name} component={Blank} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  service.setTopLevelNavigator(container);
  return {
    // Wrapped in `act`, so that the new state is rendered before the next check.
    go: (step: () => void) => act(async () => step()),
    // Lists root routes only. An open tab appears as `dashboardRoot`, and `front` tells which tab
    // it is.
    stack: () => container.getRootState()?.routes.map(({ name }) => name),
    front: () => container.getCurrentRoute(),
  };
}

test("closing a screen removes only this screen, even if another one is above it", async () => {
  const app = await start();
  await app.go(() => service.push("courseDetails"));
  await app.go(() => service.push("signin"));
  // The first call removes the route below `signin` by its key. The second finds no such route and
  // dispatches nothing.
  for (const name of ["courseDetails", "courseDetails"] as const) await app.go(() => service.close(name));
  expect(app.stack()).toEqual(["dashboardRoot", "signin"]);
  await app.go(() => service.close("signin"));
  expect(app.stack()).toEqual(["dashboardRoot"]);
});

test("opening a tab returns to the only dashboard, whatever screens are above it", async () => {
  const app = await start();
  for (const open of [service.navigate, service.replace]) {
    // Moves to the other tab first, so that arriving at `home` is a real change in both rounds.
    await app.go(() => service.navigate("store"));
    await app.go(() => service.push("courseDetails", { navigationId: 1 }));
    await app.go(() => open("home", { navigationId: 2 }));
    expect(app.stack()).toEqual(["dashboardRoot"]);
    // A given `navigationId` wins over the timestamp, because `visit` spreads the parameters after
    // it.
    expect(app.front()).toMatchObject({ name: "home", params: { navigationId: 2 } });
  }
});

test("`navigate` returns to an open screen, and `push` opens it again", async () => {
  const app = await start();
  const params = { navigationId: 1 };
  await app.go(() => service.push("courseDetails", params));
  // The route must keep 1, because `visit` copies the parameters into a new object.
  params.navigationId = 9;
  expect(app.front()?.params).toEqual({ navigationId: 1 });
  await app.go(() => service.push("courseDetails"));
  expect(app.front()?.params).toEqual({ navigationId: expect.any(Number) });
  await app.go(() => service.push("signin"));
  // Only `signin` is removed: going back stops at the nearest `courseDetails`, and the older one
  // stays below it.
  await app.go(() => service.navigate("courseDetails"));
  expect(app.stack()).toEqual(["dashboardRoot", "courseDetails", "courseDetails"]);
});

test("a link still opens after the school has changed its dashboard", async () => {
  const app = await start();
  // The plan now differs from the mounted stack. `resetTo` leaves out routes that the stack lacks,
  // and uses its first screen, `dashboardRoot`, if the start screen is missing.
  configure("home");
  for (const [routeName, stack] of [
    ["courseDetails", ["dashboardRoot", "courseDetails"]],
    ["store", ["dashboardRoot"]],
    ["home", ["dashboardRoot"]],
  ] as const) {
    // Puts a screen on top in each round, so that the reset has something to remove.
    await app.go(() => service.push("signin"));
    await app.go(() => service.navigateFromDashboard({ routeName, isUserLoggedIn: true }));
    expect(app.stack()).toEqual(stack);
  }
});

test("the screen for reopening the app stays the same if it is requested again", async () => {
  const app = await start();
  await app.go(service.resetNavigation);
  const { key } = app.front() ?? {};
  await app.go(service.resetNavigation);
  expect(app.stack()).toEqual(["appRefresh"]);
  // A second reset would create a route with a new key, so an equal key shows that the call
  // returned early.
  expect(app.front()?.key).toBe(key);
  expect(service.isLastScreen()).toBe(true);
  expect(service.navigateBack()).toBe(false);
});

test("without a navigator, calls are logged and dropped", () => {
  const log = jest.spyOn(console, "log").mockImplementation();
  service.setTopLevelNavigator(null);
  service.navigate("store");
  expect([service.getNavigationParam(), service.getNavigationParams("store")]).toEqual([{}, null]);
  // Three entries, one for each call above. The two getters fall back to an empty object and null.
  expect(log.mock.calls).toEqual(Array(3).fill(["Navigator is null. Not navigating"]));
});
