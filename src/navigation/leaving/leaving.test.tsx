/*
 * Mounts two pages in a native stack and checks how the back key and the screen orientation behave
 * as the learner moves between them. `back.subscribe` is replaced by a list of handlers, which
 * `press` calls in place of a real key, and the pages write their names to `heard`. The list is
 * emptied before each test, and each case mounts its own app through `open`.
 */
import { createNavigationContainerRef, NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, render } from "@testing-library/react-native";
import { back } from "@/platform/back";
import { type OrientationName, orientation } from "@/platform/orientation";
import { useBackKey } from "./useBackKey";
import { withBackHandlerListener } from "./withBackHandlerListener";

const Stack = createNativeStackNavigator();
const heard: string[] = [];
let handlers: (() => boolean)[] = [];

/** A page that records each press of the back key without consuming it. */
const pageOf = (name: string) => () => {
  useBackKey(() => {
    heard.push(name);
    return false;
  });
  return null;
};

async function open() {
  const container = createNavigationContainerRef<Record<string, undefined>>();
  await render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen name="course" component={pageOf("course")} />
        <Stack.Screen name="player" component={withBackHandlerListener(pageOf("player"))} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const press = () => {
    // Runs the newest handler first, on a copy, because `reverse` changes an array in place. The
    // handlers' results are ignored, so a page that stayed subscribed behind the one in front
    // would also appear in the list.
    for (const handler of [...handlers].reverse()) handler();
    // Empties `heard`, so that each press returns only its own names.
    return heard.splice(0);
  };
  return {
    press,
    go: (name: string) => act(async () => container.navigate(name)),
    leave: () => act(async () => container.goBack()),
  };
}

beforeEach(() => {
  handlers = [];
  jest.spyOn(back, "subscribe").mockImplementation((handler) => {
    handlers.push(handler);
    return () => {
      handlers = handlers.filter((other) => other !== handler);
    };
  });
});
afterEach(() => jest.restoreAllMocks());

test("only the page in front receives the back key", async () => {
  const app = await open();
  expect(app.press()).toEqual(["course"]);
  await app.go("player");
  expect(app.press()).toEqual(["player"]);
  await app.leave();
  expect(app.press()).toEqual(["course"]);
});

test.each<[OrientationName, string[]]>([
  ["landscape", ["portrait"]],
  ["portrait", []],
])("after leaving a player in %s, the phone is in portrait", async (held, locks) => {
  const lock = jest.spyOn(orientation, "lock").mockResolvedValue();
  jest.spyOn(orientation, "get").mockReturnValue(held);
  const app = await open();
  await app.go("player");
  expect(lock).not.toHaveBeenCalled();
  await app.leave();
  // `flat` joins the arguments of the calls: one `lock("portrait")` gives ["portrait"], and no
  // call gives [].
  expect(lock.mock.calls.flat()).toEqual(locks);
});
