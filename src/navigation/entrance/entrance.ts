import { getCustomerConfig } from "@/core/config";
import { persist } from "@/core/storage";
import type { AppStore } from "@/core/store";
import { links } from "@/platform/links";
import { updates } from "@/platform/updates";
import { getNavigationConfigs } from "../plan/current";
import type { ScreenName } from "../plan/routes";
import { checkForUpdate } from "./checkForUpdate";
import { type FirstScreen, type Situation, screenBefore } from "./screenBefore";

/** What the code's next run takes over of this one. */
interface Handover {
  named: string | null;
  waiting: string | null;
}

const HANDOVER = "entrance:handover";

/**
 * Holds the link that waits until the learner may open it, and what they have been asked on the way into the app. Without
 * a store nothing comes first.
 */
function createEntrance(store?: AppStore, before?: Handover | null) {
  let waiting = before?.waiting ?? null;
  // The system names the link that opened the app last for as long as the app runs.
  let named = before?.named ?? null;
  let followed: string | null = null;
  /** Whose questions were put off: the platform hears of it a moment later, and may even fail to. */
  let excused: number | undefined;
  /** The school that has turned out to have no segments. */
  let schoolWithoutSegments: unknown;

  const situationIn = (known: AppStore): Situation => ({
    // The last known bounds hold while newer ones are on their way, or fail to come.
    isUpdateForced: checkForUpdate(known.selectAppConfigData().appVersionConfig).isAppForceUpdateNeeded,
    isSchoolLocked: known.selectSharedIsSchoolLocked(),
    isProfileBuildPending:
      known.selectSharedIsProfileBuildPending() && known.selectSharedUserId() !== excused,
    isSegmentSelectionPending: known.selectSegmentSelectionPending(),
    hasNoSegmentToChoose: schoolWithoutSegments === getCustomerConfig().SCHOOL_ID,
    isUserLoggedIn: known.selectSharedIsUserLoggedIn(),
    userLoginStatus: known.selectUserLoginStatus(),
    userSegmentId: known.selectUserSegmentId(),
  });

  return {
    getWaitingLink: () => waiting,
    keepLink: (link: string | null): void => {
      waiting = link;
    },
    /** Gives the waiting link and forgets it: the caller opens it or drops it. */
    takeLink(): string | null {
      const link = waiting;
      waiting = null;
      return link;
    },
    /** Told of every link that is followed, so that none opens twice. */
    noteFollowed: (link: string): void => {
      followed = link;
    },
    /** The screen is closed, though the app may go on. What opens the next one is new, also where it is the same link. */
    forgetOpening(): void {
      named = null;
      followed = null;
    },
    /** The link that started the app or brought it back, once. */
    async takeLaunchLink(): Promise<string | null> {
      const link = await links.getLaunchUrl().catch(() => null);
      const isNew = link !== named && link !== followed;
      named = link;
      return isNew && link?.trim() ? link : null;
    },

    /** A learner who has left the school's questions is not asked again before the next start. */
    excuseFromQuestions: (learnerId: number): void => {
      excused = learnerId;
    },
    /** Nobody can choose where there is nothing to choose: until the next start the school is open without. */
    excuseFromSegments: (): void => {
      schoolWithoutSegments = getCustomerConfig().SCHOOL_ID;
    },
    /** What was put off and what waited belongs to the learner who has signed out. */
    forgetLearner(): void {
      excused = undefined;
      waiting = null;
    },

    /**
     * The screen that the learner has to see before the wanted one: an update, the lock, signing in, the school's
     * questions. Whatever opens a screen from outside the app's own pages asks here.
     */
    whatComesFirst(wanted: ScreenName): FirstScreen | undefined {
      if (!store) return undefined;
      const plan = getNavigationConfigs(store.selectSharedIsUserLoggedIn());
      return screenBefore(wanted, situationIn(store), { plan, school: getCustomerConfig() });
    },
    /** Whether the app's screens were built for a school that has changed since. */
    isOutdated: (): boolean =>
      Boolean(
        store?.selectIsPricingModelChanged() ||
          store?.selectIsThemeConfigChanged() ||
          store?.selectIsSegmentConfigChanged(),
      ),
    /** Runs the app's code anew. The link that waits opens then, and the one that started the app does not once more. */
    async restart(): Promise<void> {
      await persist.setValue(HANDOVER, { named, waiting } satisfies Handover);
      await updates.restart();
    },
  };
}

let current = createEntrance();

export const entrance = () => current;

/** Called at the start, once the store is there that knows the learner. */
export function openEntrance(store: AppStore): void {
  current = createEntrance(store, persist.getValueSync<Handover>(HANDOVER));
  void persist.removeKey(HANDOVER);
}
