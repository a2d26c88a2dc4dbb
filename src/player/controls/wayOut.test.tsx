/*
 * Checks, with a real native stack, what happens to the orientation when another page opens on top
 * of a player. Each row gives the orientation in which the phone is held and the locks expected
 * after that.
 */
import { createNavigationContainerRef, NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, render } from "@testing-library/react-native";
import { type OrientationName, orientation } from "@/platform/orientation";
import { useWayOut } from "./useWayOut";

const Stack = createNativeStackNavigator();
const Blank = () => null;

function Player() {
  useWayOut(() => undefined);
  return null;
}

test.each<[OrientationName, string[]]>([
  ["landscape", ["portrait"]],
  ["portrait", []],
])("a page that covers a player in %s stands upright", async (held, locks) => {
  const lock = jest.spyOn(orientation, "lock").mockResolvedValue();
  jest.spyOn(orientation, "get").mockReturnValue(held);
  const container = createNavigationContainerRef<Record<string, undefined>>();
  await render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen name="player" component={Player} />
        <Stack.Screen name="signin" component={Blank} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // Merely showing the player must not turn the phone.
  expect(lock).not.toHaveBeenCalled();
  await act(async () => container.navigate("signin"));
  // The flattened arguments list every lock in order, so a repeated lock would fail too.
  expect(lock.mock.calls.flat()).toEqual(locks);
  // Otherwise the lock call of the first row would still be counted in the second.
  jest.restoreAllMocks();
});
