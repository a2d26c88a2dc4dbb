/*
 * Wraps its children in a view that notices touches, and tells the store whether the learner is
 * active. Touches, an idle timer and the app's phase all set one flag through `set`, while a
 * separate interval reports this flag regularly. The component creates one tracker, starts it in
 * an effect and stops it on unmount through the function that `start` returns.
 */
import { type ReactNode, useEffect, useRef } from "react";
import { View } from "react-native";
import { MAX_USER_INACTIVE_PERIOD, USER_ACTIVITY_NOTIFY_PERIOD } from "@/core/constants";
import { appState } from "@/platform/app-state";

export interface TrackerProps {
  doUpdateUserInactivity: (isActive: boolean) => void;
  doNotifyUserActiveState: (isActive: boolean) => void;
  /** Reads the current values from the store when it is called. */
  getUserActivityBundleData: () => { lastUserActivityCapturedTS: number; isUserActive: boolean };
  children?: ReactNode;
}

const TICK = 1000;
const style = { flex: 1 } as const;

/**
 * Tracks the learner's activity without React state, so that the children don't re-render when the activity changes.
 */
function trackActivity(callbacks: () => TrackerProps) {
  let userActiveState = true;
  let idleTimer: ReturnType<typeof setTimeout>;

  const set = (isActive: boolean) => {
    userActiveState = isActive;
    const { getUserActivityBundleData, doUpdateUserInactivity } = callbacks();
    // The store is only called when its value differs, so repeated touches by an active learner
    // cause no updates.
    if (getUserActivityBundleData().isUserActive !== isActive) doUpdateUserInactivity(isActive);
  };
  const resetInactivityTimeout = () => {
    clearTimeout(idleTimer);
    idleTimer = setTimeout(() => set(false), MAX_USER_INACTIVE_PERIOD);
  };
  const notify = () => {
    const { getUserActivityBundleData, doNotifyUserActiveState } = callbacks();
    const silence = Date.now() - getUserActivityBundleData().lastUserActivityCapturedTS;
    // Runs on every tick but notifies only after a full period without captured activity. The
    // timestamp must move forward after a notification, otherwise each following tick notifies
    // again.
    if (silence >= USER_ACTIVITY_NOTIFY_PERIOD) doNotifyUserActiveState(userActiveState);
  };
  return {
    start() {
      resetInactivityTimeout();
      const ticks = setInterval(notify, TICK);
      // Every phase other than "active" counts as inactive at once, without waiting for the idle
      // timer.
      const unsubscribe = appState.subscribe((phase) => set(phase === "active"));
      return () => {
        clearTimeout(idleTimer);
        clearInterval(ticks);
        unsubscribe();
      };
    },
    onTouch() {
      set(true);
      resetInactivityTimeout();
    },
  };
}

export function MobileInActivityTrackerWrapperComponent(props: TrackerProps) {
  const latest = useRef(props);
  // The tracker outlives single renders, so its timers read the props through this ref and call
  // the current callbacks.
  latest.current = props;
  const tracker = useRef<ReturnType<typeof trackActivity>>(null);
  // Created once, so `start` keeps its identity and the effect below doesn't restart the timers on
  // a re-render.
  tracker.current ??= trackActivity(() => latest.current);
  const { start, onTouch } = tracker.current;
  useEffect(start, [start]);
  return (
    // Notes each touch without handling it, so that the touched view still receives it.
    <View
      style={style}
      onStartShouldSetResponderCapture={() => {
        onTouch();
        return false;
      }}
    >
      {props.children}
    </View>
  );
}
