import type { UserAndSchoolInitialData } from "@/core/app-state";
import { getCustomerConfig, getSchoolConfig } from "@/core/config";
import { cacheVersions, notifications } from "@/core/constants";
import { type AuthData, userLoginStatus } from "@/core/identity";
import { crashReporterSetUser, KvoLogger } from "@/core/log";
import { persist, storage } from "@/core/storage";
import { type AppStore, composeStore } from "@/core/store";
import { appState } from "@/platform/app-state";
import { crash } from "@/platform/crash";
import { interactions } from "@/platform/interactions";
import { updates } from "@/platform/updates";
import { forgetSendings } from "@/ui-mobile/calls";
import { awaitedSelectors, firstBundles, type RestoredRecords } from "./bundles";

const AUTH_KEY = "authenticationData:auth";
const NO_AGE_LIMIT = 0;

/** The only store of the process. It outlives the React tree, which reuses it when it mounts again. */
let kvoStore: AppStore | null = null;

const isInFront = () => appState.getPhase() === "active";

/** A build that serves many schools sends no requests until the learner has chosen a school. */
const hasSchool = () => !getCustomerConfig().IS_PELLUMO_APP || Boolean(getSchoolConfig().school_id);

const waiting = new Set<() => void>();
const runOnce = (run: () => void) => waiting.delete(run) && run();

/**
 * Runs a callback of the store later. Timers don't fire when the app is in the background, but downloads and podcasts
 * continue and need the store. In the background, an idle callback is therefore used instead of a timer.
 */
function defer(run: () => void): void {
  waiting.add(run);
  if (isInFront()) setTimeout(runOnce, 0, run);
  else interactions.runAfter(() => runOnce(run));
}

/** Reschedules pending callbacks when the app goes to the background, where their timers would not fire. */
const watchLeaving = () =>
  appState.subscribe(() => {
    if (!isInFront()) for (const run of waiting) defer(run);
  });

export const configureStore = (restored: RestoredRecords = {}): { modifiedStore: AppStore } => ({
  modifiedStore: composeStore(firstBundles(restored), {
    awaited: awaitedSelectors,
    // A link can open a page before all store bundles have joined. The later ones receive this action when
    // they join.
    retold: [notifications.NAVIGATION_CHANGED],
    isInFront,
    defer,
    afterAnswers: defer,
    mayReact: hasSchool,
    onError: (message, error) => KvoLogger.error("store", "reactors", `${message}: ${error}`),
  }),
});

/** Reads the stored session before the store is created, so that the learner is signed in from the first state on. */
const readRestored = (): RestoredRecords => ({
  authenticationData: persist.getValueSync<AuthData>(
    AUTH_KEY,
    cacheVersions.AUTHENTICATION_VERSION,
    NO_AGE_LIMIT,
  ),
  userAndSchooldata: persist.getValueSync<UserAndSchoolInitialData>(
    "userAndSchoolData:userAndSchoolData",
    cacheVersions.USER_AND_SCHOOL_VERSION,
    NO_AGE_LIMIT,
  ),
});

/** Synchronous on purpose, so that two callers can't create two stores. */
export function getKvoStore(): AppStore {
  if (kvoStore) return kvoStore;
  const restored = readRestored();
  tagCrashReports(restored.authenticationData);
  try {
    kvoStore = configureStore(restored).modifiedStore;
  } catch (error) {
    console.log("Fatal Error: Exception when creating store: ", error);
    kvoStore = configureStore().modifiedStore;
  }
  watchLeaving();
  watchLearner(kvoStore);
  watchOtherTabs(kvoStore);
  return kvoStore;
}

function watchLearner({ getState, subscribe }: AppStore): void {
  let { learnerSession } = getState();
  subscribe(() => {
    if (getState().learnerSession === learnerSession) return;
    learnerSession = getState().learnerSession;
    forgetSendings();
  });
}

/** Returns the session's token, unless the e-mail address or phone number still has to be confirmed. */
function confirmedTokenOf({ authenticationData }: RestoredRecords): string | null | undefined {
  const { userLoginStatus: status, realUserLoginStatus, authToken } = authenticationData ?? {};
  const realStatus = status === userLoginStatus.SIGNUP_TO_PAY_INPROGRESS ? realUserLoginStatus : status;
  return realStatus === userLoginStatus.LOGGED_IN_VERIFIED ? authToken : undefined;
}

/**
 * Browser tabs share one storage. When another tab changes the session, this tab restarts. A restart would interrupt a
 * pending confirmation, so a session only counts once it is confirmed.
 */
function watchOtherTabs({ getState }: AppStore): void {
  storage.watchOtherTabs(AUTH_KEY, () => {
    if (confirmedTokenOf(readRestored()) !== confirmedTokenOf(getState())) void updates.restart();
  });
}

function tagCrashReports(learner?: AuthData | null): void {
  if (!learner || !crash.isStarted()) return;
  const { studentId, studentName, userEmail } = learner;
  crashReporterSetUser(studentId || 0, studentName || userEmail || "Anonymous", userEmail || "Anonymous");
}
