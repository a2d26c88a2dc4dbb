import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { Suspense } from "react";
import { useStore } from "@/core/store";
import { getNavigationConfigs, setTopLevelNavigator } from "@/navigation";
import { pageOf } from "./pages";

const Stack = createNativeStackNavigator();

export function Root({ currentModeIsDark }: { currentModeIsDark: boolean }) {
  const { sharedIsUserLoggedIn } = useStore("selectSharedIsUserLoggedIn");
  const plan = getNavigationConfigs(sharedIsUserLoggedIn);
  void currentModeIsDark;
  return (
    <NavigationContainer ref={setTopLevelNavigator}>
      <Stack.Navigator
        screenOptions={{ headerShown: false }}
        screenLayout={({ children }) => <Suspense fallback={null}>{children}</Suspense>}
      >
        {plan.dashboard.initialScreenConfigs.map(({ screenName }) => (
          <Stack.Screen key={screenName} name={screenName} component={pageOf(screenName)} />
        ))}
        {plan.navScreensToRegisterOrder.map((name) => (
          <Stack.Screen key={name} name={name} component={pageOf(name)} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
