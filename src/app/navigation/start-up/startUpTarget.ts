import { type UserLoginStatus, userLoginStatus } from "@/core/app-state";
import type { CustomerConfig } from "@/core/config";
import { navigatorScreens } from "@/core/constants";
import { safeJsonParse } from "@/core/utils";
import { type NavigationPlan, type PlannedRoute, parseDeeplink } from "@/navigation";

/** What the store knows of the learner. */
export interface Situation {
  isSchoolLocked: boolean;
  isProfileBuildPending: boolean;
  isSegmentSelectionPending: boolean;
  userLoginStatus: UserLoginStatus;
  userSegmentId?: number | null;
}

export interface Surroundings {
  plan: NavigationPlan;
  school: Pick<CustomerConfig, "segment_enabled" | "learner_segment">;
  launchLink: string | null;
  /** The link of a pressed push message. */
  pendingLink: string | null;
  now: number;
}

export interface StartUpTarget extends PlannedRoute {
  /** The pending link is on its way and must not be opened again. */
  opensPendingLink?: boolean;
}

const { DEEPLINK_PUSH, PROFILE_BUILDER, SCHOOL_LOCKED, SEGMENT, SIGNIN } = navigatorScreens;

const letsLearnersChoose = ({ segment_enabled, learner_segment }: Surroundings["school"]) =>
  Boolean(
    segment_enabled &&
      learner_segment &&
      safeJsonParse<{ allow_learner_selection?: boolean }>(learner_segment)?.allow_learner_selection,
  );

/** A visitor chooses a segment first, except on the way to sign in or where nothing is shown before that. */
export const shouldNavigateToSegments = (learner: Situation, { plan, school, launchLink }: Surroundings) =>
  learner.userLoginStatus === userLoginStatus.NOT_LOGGED_IN &&
  !learner.userSegmentId &&
  !plan.isMandatorySignInRequired &&
  letsLearnersChoose(school) &&
  parseDeeplink(launchLink?.trim())?.screen !== SIGNIN;

/** The screen that must come before anything else, if there is one. */
export function requiredScreen(learner: Situation, around: Surroundings): StartUpTarget | undefined {
  const to = (routeName: string, params = {}) => ({
    routeName,
    params: { navigationId: around.now, ...params },
  });
  if (learner.isSchoolLocked) return to(SCHOOL_LOCKED);
  if (shouldNavigateToSegments(learner, around)) return to(SEGMENT, { isFromStartupScreen: true });
  if (learner.isProfileBuildPending && learner.userLoginStatus === userLoginStatus.LOGGED_IN_VERIFIED)
    return to(PROFILE_BUILDER);
  return learner.isSegmentSelectionPending ? to(SEGMENT) : undefined;
}

function pendingScreen({ plan, pendingLink, now }: Surroundings): StartUpTarget | undefined {
  if (!pendingLink) return undefined;
  if (!plan.isUserLoggedInWithMandatory)
    return {
      routeName: DEEPLINK_PUSH,
      params: { navigationId: now, navigateUrl: pendingLink },
      opensPendingLink: true,
    };
  const { routeName, params } = plan.dashboard.initialRouteToNavigate;
  return { routeName, params: { isFromStartupScreen: true, navigateUrl: pendingLink, ...params } };
}

/** Where a learner belongs now. Nothing means where they are. */
export const startUpTarget = (learner: Situation, around: Surroundings): StartUpTarget | undefined =>
  requiredScreen(learner, around) ?? pendingScreen(around);
