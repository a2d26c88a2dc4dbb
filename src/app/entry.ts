import { registerRootComponent } from "expo";
import { lazy } from "react";
import { AppRegistry, I18nManager } from "react-native";
import { onUnauthorized } from "@/core/http";
import { bgMessageReceiverEvent } from "@/navigation";
import { buildValues } from "@/platform/build";
import { crash } from "@/platform/crash";
import { push } from "@/platform/push";
import { splash } from "@/platform/splash";
import { App } from "./App";
import { openSignIn } from "./navigation/openSignIn";
import { registeredNameOf } from "./start/registeredName";

// First of all: a message may have started the process without any screen.
push.setBackgroundHandler(bgMessageReceiverEvent);
splash.keep();
I18nManager.allowRTL(false);
I18nManager.forceRTL(false);
onUnauthorized(openSignIn);
if (!crash.isStarted()) crash.start(buildValues.CODE_BUNDLE_ID ?? "");

// Designers look the kit through at /gallery; a release does not contain it.
const isGallery = __DEV__ && globalThis.location?.pathname === "/gallery";
const Gallery = __DEV__ ? lazy(() => import("./gallery")) : App;

registerRootComponent(isGallery ? Gallery : App);
AppRegistry.registerComponent(registeredNameOf(buildValues), () => App);
