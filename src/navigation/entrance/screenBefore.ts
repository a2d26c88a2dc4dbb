import type { CustomerConfig } from "@/core/config";
import { navigatorScreens } from "@/core/constants";
import { type UserLoginStatus, userLoginStatus } from "@/core/identity";
import { safeJsonParse } from "@/core/utils";
import type { NavigationPlan } from "../plan/models";
import { AuthenticationStackScreens, type RegisteredRoute, type ScreenName } from "../plan/routes";

/** What the store knows of the learner and of the app in their hands. */
export interface Situation {
  isUpdateForced: boolean;
  isSchoolLocked: boolean;
  /** The school's questions are neither answered nor put off. */
  isProfileBuildPending: boolean;
  isSegmentSelectionPending: boolean;
  /** The school asks for a segment, and has none. */
  hasNoSegmentToChoose?: boolean;
  isUserLoggedIn: boolean;
  userLoginStatus: UserLoginStatus;
  userSegmentId?: number | null;
}

export interface Surroundings {
  plan: NavigationPlan;
  school: Pick<CustomerConfig, "segment_enabled" | "learner_segment" | "is_fast_checkout_enabled">;
}

export interface FirstScreen {
  routeName: RegisteredRoute;
  params?: RouteParams[typeof navigatorScreens.SEGMENT];
}

const {
  APP_REFRESH_SCREEN,
  APP_UPDATE,
  EMAIL_CONFIRM,
  FAST_CHECKOUT,
  FORGOT_PASSWORD,
  INVITE,
  INVOICES,
  MODIFY_PASSWORD,
  OTP_CONFIRM,
  PROFILE_BUILDER,
  PROFILE_EDIT,
  RESET_PASSWORD,
  SCHOOL_LOCKED,
  SEGMENT,
  SETTINGS,
  SIGN_IN_AUTH,
  SIGN_UP_AUTH,
  SIGNIN,
  SUPPORT_TICKET,
  TEST_PLAYER,
  WALLET,
} = navigatorScreens;

const signInScreens = new Set<string>([
  SIGNIN,
  SIGN_IN_AUTH,
  SIGN_UP_AUTH,
  FORGOT_PASSWORD,
  RESET_PASSWORD,
  OTP_CONFIRM,
  EMAIL_CONFIRM,
]);

/** Where a learner proves who they are, from the chooser to a new password. */
export const isSignInScreen = (routeName: string): boolean => signInScreens.has(routeName);

/** Signing in, and the school's questions, lead on by themselves once they are done. */
export const leadsOn = (routeName: ScreenName): boolean =>
  isSignInScreen(routeName) || routeName === PROFILE_BUILDER;

/** These are about a learner, and have nothing to show before anybody has signed in. A test could not be handed in. */
const learnersScreens = new Set<ScreenName>([
  INVITE,
  INVOICES,
  MODIFY_PASSWORD,
  PROFILE_BUILDER,
  PROFILE_EDIT,
  SETTINGS,
  SUPPORT_TICKET,
  TEST_PLAYER,
  WALLET,
]);

/** Some schools sell to nobody whom they don't know. */
const isForLearners = (routeName: ScreenName, { is_fast_checkout_enabled }: Surroundings["school"]) =>
  learnersScreens.has(routeName) || (routeName === FAST_CHECKOUT && !is_fast_checkout_enabled);

const isOpenToVisitors = (routeName: ScreenName) =>
  AuthenticationStackScreens.includes(routeName as RegisteredRoute);

const letsVisitorsChoose = ({ segment_enabled, learner_segment }: Surroundings["school"]) =>
  Boolean(
    segment_enabled &&
      learner_segment &&
      safeJsonParse<{ allow_learner_selection?: boolean }>(learner_segment)?.allow_learner_selection,
  );

function openChoice(learner: Situation, { plan, school }: Surroundings): FirstScreen | undefined {
  const { userLoginStatus: status, isProfileBuildPending, isSegmentSelectionPending } = learner;
  if (isProfileBuildPending && status === userLoginStatus.LOGGED_IN_VERIFIED)
    return { routeName: PROFILE_BUILDER };
  if (learner.hasNoSegmentToChoose) return undefined;
  const isVisitorAsked =
    status === userLoginStatus.NOT_LOGGED_IN &&
    !learner.userSegmentId &&
    !plan.isMandatorySignInRequired &&
    letsVisitorsChoose(school);
  if (isVisitorAsked) return { routeName: SEGMENT, params: { isFromStartupScreen: true } };
  return isSegmentSelectionPending ? { routeName: SEGMENT } : undefined;
}

function firstScreen(wanted: ScreenName, learner: Situation, around: Surroundings): FirstScreen | undefined {
  // After reopening the app all the rest is asked again.
  if (wanted === APP_REFRESH_SCREEN) return undefined;
  if (!learner.isUserLoggedIn && isForLearners(wanted, around.school)) return { routeName: SIGNIN };
  // Where signing in is mandatory, the stack of visitors has no other screens, not even the one for an update.
  if (around.plan.isUserLoggedInWithMandatory)
    return isOpenToVisitors(wanted) ? undefined : { routeName: SIGNIN };
  if (learner.isUpdateForced) return { routeName: APP_UPDATE };
  if (learner.isSchoolLocked) return { routeName: SCHOOL_LOCKED };
  return leadsOn(wanted) ? undefined : openChoice(learner, around);
}

/** The screen that a learner has to see before the wanted one. Nothing when that may be shown. */
export function screenBefore(
  wanted: ScreenName,
  learner: Situation,
  around: Surroundings,
): FirstScreen | undefined {
  const first = firstScreen(wanted, learner, around);
  return first?.routeName === wanted ? undefined : first;
}
