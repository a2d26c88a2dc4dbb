// A minimal app as a reference: it loads the same libraries and shows one text.
import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { createDrawerNavigator } from "@react-navigation/drawer";
import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { registerRootComponent } from "expo";
import { loadAsync } from "expo-font";
import { Text } from "react-native";
import { legacy_createStore } from "redux";

const loaded = [
  createBottomTabNavigator,
  createDrawerNavigator,
  NavigationContainer,
  createNativeStackNavigator,
];
const others = [loadAsync, legacy_createStore];

registerRootComponent(() => <Text>{`Lumen Academy ${loaded.length + others.length}`}</Text>);
