import { registerRootComponent } from "expo";
import { AppRegistry, I18nManager } from "react-native";
import { onUnauthorized } from "@/core/http";
import { navigate } from "@/navigation";
import { buildValues } from "@/platform/build";
import { crash } from "@/platform/crash";
import { splash } from "@/platform/splash";
import { App } from "./App";
import { registeredNameOf } from "./start/registeredName";

splash.keep();
I18nManager.allowRTL(false);
I18nManager.forceRTL(false);
onUnauthorized(navigate);
if (!crash.isStarted()) crash.start(buildValues.CODE_BUNDLE_ID ?? "");

registerRootComponent(App);
AppRegistry.registerComponent(registeredNameOf(buildValues), () => App);
