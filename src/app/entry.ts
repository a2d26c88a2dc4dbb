import "./start/debugMode";
import { registerRootComponent } from "expo";
import { lazy } from "react";
import { AppRegistry, I18nManager } from "react-native";
import { onUnauthorized } from "@/core/http";
import { crashReporter, KvoLogger } from "@/core/log";
import { setToastPresenter } from "@/core/services";
import { bgMessageReceiverEvent } from "@/navigation";
import { buildValues } from "@/platform/build";
import { crash } from "@/platform/crash";
import { interactions } from "@/platform/interactions";
import { keys } from "@/platform/keys";
import { push } from "@/platform/push";
import { splash } from "@/platform/splash";
import { provideLateViews } from "@/ui-mobile/late-views";
import { toast } from "@/ui-mobile/overlay";
import { App } from "./App";
import { loadLateViews } from "./navigation/loadLater";
import { openSignIn } from "./navigation/openSignIn";
import { beginFirstStart } from "./start/loadSchool";
import { registeredNameOf } from "./start/registeredName";

// A push message can start the process without any screen, so the handler isn't registered in a component.
push.setBackgroundHandler(bgMessageReceiverEvent);
splash.keep();
beginFirstStart();
interactions.supplyIdleTime();
keys.supplyPresses();
I18nManager.allowRTL(false);
I18nManager.forceRTL(false);
onUnauthorized(openSignIn);
setToastPresenter(toast);
provideLateViews(loadLateViews);
if (!crash.isStarted()) crash.start(buildValues.CODE_BUNDLE_ID ?? "");
// By default, React Native reports `console.error` as an exception. In this app, `console.error` only writes to the
// log.
Object.assign(console, { reportErrorsAsExceptions: false });
// Makes the crash reporter and the logger available in a debugger's console.
Object.assign(globalThis, { crashReporter, KvoLogger });

// The development build shows the UI kit at /gallery. A release does not contain that page.
const isGallery = __DEV__ && globalThis.location?.pathname === "/gallery";
const Gallery = __DEV__ ? lazy(() => import("./gallery")) : App;

if (isGallery) splash.hide();
registerRootComponent(isGallery ? Gallery : App);
AppRegistry.registerComponent(registeredNameOf(buildValues), () => App);
