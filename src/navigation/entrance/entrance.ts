import { getCustomerConfig } from "@/core/config";
import { persist } from "@/core/storage";
import type { AppStore } from "@/core/store";
import { links } from "@/platform/links";
import { updates } from "@/platform/updates";
import { getNavigationConfigs } from "../plan/current";
import type { ScreenName } from "../plan/routes";
import { checkForUpdate } from "./checkForUpdate";
import { type FirstScreen, type Situation, screenBefore } from "./screenBefore";

/** The state that is stored when the app restarts its JavaScript code, and restored afterwards. */
interface Handover {
  named: string | null;
  waiting: string | null;
}

const HANDOVER = "entrance:handover";

/**
 * Holds the link that waits until the learner may open it. Also remembers whether the learner has skipped the profile
 * questions, and whether the school has no segments to choose from. Before the store exists, `whatComesFirst` lets
 * every screen open.
 */
function createEntrance(store?: AppStore, before?: Handover | null) {
  let waiting = before?.waiting ?? null;
  // The last result of `getLaunchUrl`. It shows whether the next result is a new link, because `getLaunchUrl`
  // returns the same link until another link opens the app.
  let named = before?.named ?? null;
  let followed: string | null = null;
  /**
   * The id of a learner who has skipped the profile questions. The questions count as skipped at once, even if the
   * request that tells the server is still pending or fails.
   */
  let excused: number | undefined;
  /** The id of a school that turned out to have no segments. */
  let schoolWithoutSegments: unknown;

  const situationIn = (known: AppStore): Situation => ({
    // Uses the last known version limits while newer ones are being fetched, or if fetching them fails.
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
    /** Returns and removes the link that waits until the learner may open it. */
    takeLink(): string | null {
      const link = waiting;
      waiting = null;
      return link;
    },
    /** Called for every link that is opened, so that `takeLaunchLink` doesn't return the same link again. */
    noteFollowed: (link: string): void => {
      followed = link;
    },
    /**
     * Called when the app's screen is closed while its process keeps running. If the same link opens the app again
     * afterwards, it counts as a new link.
     */
    forgetOpening(): void {
      named = null;
      followed = null;
    },
    /** Returns the link that started the app or brought it to the foreground. Each link is returned only once. */
    async takeLaunchLink(): Promise<string | null> {
      const link = await links.getLaunchUrl().catch(() => null);
      const isNew = link !== named && link !== followed;
      named = link;
      return isNew && link?.trim() ? link : null;
    },

    /** Called when a learner skips the profile questions. They aren't shown again until the app restarts. */
    excuseFromQuestions: (learnerId: number): void => {
      excused = learnerId;
    },
    /**
     * Called if the school has no segments to choose from. The screen for choosing one isn't shown again
     * until the app restarts.
     */
    excuseFromSegments: (): void => {
      schoolWithoutSegments = getCustomerConfig().SCHOOL_ID;
    },
    /** Called when the learner signs out, so that the waiting link isn't opened for the next learner. */
    forgetLearner(): void {
      excused = undefined;
      waiting = null;
    },

    /**
     * The screen that the learner has to see before the wanted one, such as the sign-in or a mandatory app
     * update. Has to be called before a screen is opened for a link, a push message or a web page.
     */
    whatComesFirst(wanted: ScreenName): FirstScreen | undefined {
      if (!store) return undefined;
      const plan = getNavigationConfigs(store.selectSharedIsUserLoggedIn());
      return screenBefore(wanted, situationIn(store), { plan, school: getCustomerConfig() });
    },
    /** Whether the school's prices, theme or segments have changed since the app's screens were built. */
    isOutdated: (): boolean =>
      Boolean(
        store?.selectIsPricingModelChanged() ||
          store?.selectIsThemeConfigChanged() ||
          store?.selectIsSegmentConfigChanged(),
      ),
    /**
     * Restarts the app's JavaScript code. A link that waits until the learner may open it is kept. The link
     * that started the app is not opened again.
     */
    async restart(): Promise<void> {
      await persist.setValue(HANDOVER, { named, waiting } satisfies Handover);
      await updates.restart();
    },
  };
}

let current = createEntrance();

export const entrance = () => current;

/** Called when the app starts, as soon as the store exists. */
export function openEntrance(store: AppStore): void {
  current = createEntrance(store, persist.getValueSync<Handover>(HANDOVER));
  void persist.removeKey(HANDOVER);
}
