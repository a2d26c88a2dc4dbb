import type { CustomerConfig } from "@/core/config";
import { navigatorScreens } from "@/core/constants";
import { type UserLoginStatus, userLoginStatus } from "@/core/identity";
import { safeJsonParse } from "@/core/utils";
import type { NavigationPlan } from "../plan/models";
import { AuthenticationStackScreens, type RegisteredRoute, type ScreenName } from "../plan/routes";

/** The part of the store's state that decides which screen, such as the sign-in, has to be shown first. */
export interface Situation {
  isUpdateForced: boolean;
  isSchoolLocked: boolean;
  /** Whether the learner has neither answered nor skipped the profile questions. */
  isProfileBuildPending: boolean;
  isSegmentSelectionPending: boolean;
  /** Whether the school requires choosing a segment, but has none. */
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

/**
 * Whether a screen belongs to the sign-in. This includes the choice of the sign-in method and the screens for a new
 * password.
 */
export const isSignInScreen = (routeName: string): boolean => signInScreens.has(routeName);

/**
 * Whether a screen opens the next screen itself when the learner has completed it. The sign-in screens and the
 * profile questions do so.
 */
export const leadsOn = (routeName: ScreenName): boolean =>
  isSignInScreen(routeName) || routeName === PROFILE_BUILDER;

/**
 * Screens that only signed-in learners can open, because they show the learner's own data. The test player is
 * included, because a visitor couldn't submit the test.
 */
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

/** Whether only signed-in learners can open a screen. For the checkout, this depends on the school. */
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
  // `APP_REFRESH_SCREEN` reopens the app, and all conditions are checked again afterwards.
  if (wanted === APP_REFRESH_SCREEN) return undefined;
  if (!learner.isUserLoggedIn && isForLearners(wanted, around.school)) return { routeName: SIGNIN };
  // If sign-in is mandatory, the visitor's stack only contains the sign-in screens. A mandatory app update is
  // therefore shown after the sign-in.
  if (around.plan.isUserLoggedInWithMandatory)
    return isOpenToVisitors(wanted) ? undefined : { routeName: SIGNIN };
  if (learner.isUpdateForced) return { routeName: APP_UPDATE };
  if (learner.isSchoolLocked) return { routeName: SCHOOL_LOCKED };
  return leadsOn(wanted) ? undefined : openChoice(learner, around);
}

/**
 * The screen that a learner has to see before the wanted one. Undefined if the wanted screen can be shown.
 */
export function screenBefore(
  wanted: ScreenName,
  learner: Situation,
  around: Surroundings,
): FirstScreen | undefined {
  const first = firstScreen(wanted, learner, around);
  return first?.routeName === wanted ? undefined : first;
}
