import { getCustomerConfig } from "@/core/config";
import type { AppStore } from "@/core/store";
import { getNavigationConfigs } from "../plan/current";
import { checkForUpdate } from "./checkForUpdate";
import { type FirstScreen, type Situation, screenBefore } from "./screenBefore";
import { navigationDeepLinkUrl } from "./waitingLink";

let store: AppStore | undefined;
/** Whose questions were put off: the platform hears of it a moment later, and may even fail to. */
let excused: number | undefined;
/** The school that has turned out to have no segments. */
let schoolWithoutSegments: unknown;

/** The store that knows the learner. The navigation's own bundle hands it in. */
export const guardEntrance = (appStore: AppStore): void => {
  store = appStore;
};

/** A learner who has left the school's questions is not asked again before the next start. */
export const excuseFromQuestions = (learnerId: number): void => {
  excused = learnerId;
};

/** Nobody can choose where there is nothing to choose: until the next start the school is open without. */
export const excuseFromSegments = (): void => {
  schoolWithoutSegments = getCustomerConfig().SCHOOL_ID;
};

/** What was put off and what waited belongs to the learner who has signed out. */
export function forgetLearner(): void {
  excused = undefined;
  navigationDeepLinkUrl.current = null;
}

function situationIn(known: AppStore): Situation {
  // The last known bounds hold while newer ones are on their way, or fail to come.
  const { appVersionConfig } = known.selectAppConfigData();
  return {
    isUpdateForced: checkForUpdate(appVersionConfig).isAppForceUpdateNeeded,
    isSchoolLocked: known.selectSharedIsSchoolLocked(),
    isProfileBuildPending:
      known.selectSharedIsProfileBuildPending() && known.selectSharedUserId() !== excused,
    isSegmentSelectionPending: known.selectSegmentSelectionPending(),
    hasNoSegmentToChoose: schoolWithoutSegments === getCustomerConfig().SCHOOL_ID,
    isUserLoggedIn: known.selectSharedIsUserLoggedIn(),
    userLoginStatus: known.selectUserLoginStatus(),
    userSegmentId: known.selectUserSegmentId(),
  };
}

/**
 * The screen that the learner has to see before the wanted one: an update, the lock, signing in, the school's
 * questions. Whatever opens a screen from outside the app's own pages asks here.
 */
export function whatComesFirst(wanted: string): FirstScreen | undefined {
  if (!store) return undefined;
  const plan = getNavigationConfigs(store.selectSharedIsUserLoggedIn());
  return screenBefore(wanted, situationIn(store), { plan, school: getCustomerConfig() });
}
