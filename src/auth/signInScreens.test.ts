/*
 * Checks the decisions behind the sign-in screens without rendering them: where leaving them
 * leads, which step follows a sign-in status, how credentials are laid out, and which options and
 * captions appear. The navigation cases go through `signInOver`, which sets up the config,
 * navigator and entrance they share, so it has to run before anything navigates. The other cases
 * call functions with hand-made settings and state. Where a table lists the cases, its first
 * column is the expected result.
 */
import type { CustomerConfig } from "@/core/config";
import { getCustomerConfig, replaceConfig } from "@/core/config-state";
import { entrance, openEntrance, setTopLevelNavigator } from "@/navigation";
import { fakeNavigator } from "@/navigation/testing/fakeNavigator";
import { type Facts, learnerStore } from "@/navigation/testing/learnerStore";
import { signInKits } from "@/platform/sign-in-kits";
import { constructData as chooserData } from "./chooser/constructData";
import { emailVerificationType, userLoginStatus } from "./constants";
import { constructData as emailData } from "./email-auth/constructData";
import { signInWith, signUpWith } from "./email-auth/credentials";
import { exploreNavigation, navigateBack } from "./navigation";
import { nextAfterAuth } from "./shared/nextAfterAuth";
import { passwordHint } from "./shared/passwordHint";

jest.mock("@/platform/build", () => ({
  ...jest.requireActual("@/platform/build"),
  buildValues: { USER_NAME_MAIL_DOMAIN: "names.test" },
}));

interface Leaving extends Facts {
  isMandatory?: boolean;
  link?: string;
}

/** Opens a sign-in screen on top of the screens in `beneath`. */
function signInOver(beneath: string[], { isMandatory, link, ...facts }: Leaving) {
  // The flag is written even if it is undefined, so a case doesn't inherit mandatory sign-in from
  // the case before it.
  replaceConfig({ customerConfig: { ...getCustomerConfig(), is_mandatory_signin: isMandatory } });
  // `moves` is still being filled after this function returns, so callers navigate first and then
  // compare it.
  const { container, moves } = fakeNavigator(...beneath, "signinauth");
  setTopLevelNavigator(container);
  openEntrance(learnerStore(facts));
  entrance().keepLink(link ?? null);
  return moves;
}

const COURSE = "https://school.test/learn/course-a";
const signedIn = { isLoggedIn: true };

// Several rows fix an order of precedence. With both a profile and a segment pending, the profile
// opens first, and a locked school comes before a pending profile. Under mandatory sign-in, a
// signed-in learner goes to the store although "settings" lies beneath. Each row also expects that
// no link is left waiting.
test.each<[string, string[], Leaving]>([
  ["GO_BACK", ["settings"], signedIn],
  ["store", [], signedIn],
  ["store", ["settings"], { ...signedIn, isMandatory: true }],
  ["signin", ["settings"], {}],
  ["signin", ["settings"], { isMandatory: true }],
  ["deeplinkPush", ["settings"], { link: COURSE }],
  ["deeplinkPush", ["settings"], { ...signedIn, isMandatory: true, link: COURSE }],
  ["profileBuilder", ["settings"], { ...signedIn, isProfilePending: true, isSegmentPending: true }],
  ["segment", ["settings"], { ...signedIn, isSegmentPending: true }],
  ["schoolLocked", [], { ...signedIn, isLocked: true, isProfilePending: true }],
])("leaving the sign-in screens leads to %p, case %#", (move, beneath, learner) => {
  const moves = signInOver(beneath, learner);
  navigateBack(Boolean(learner.isLoggedIn));
  expect(moves).toEqual([move]);
  expect(entrance().getWaitingLink()).toBeNull();
});

test("a link keeps waiting until it can be opened, and visitors can leave the only screen", () => {
  const moves = signInOver([], { isMandatory: true, link: COURSE });
  navigateBack(false);
  // Nobody is signed in and sign-in is mandatory, so the learner is sent to "signin" and the link
  // is kept for later.
  expect([moves, entrance().getWaitingLink()]).toEqual([["signin"], COURSE]);
  const visitor = signInOver([], {});
  exploreNavigation();
  expect(visitor).toEqual(["store"]);
});

const {
  LOGGED_IN_EMAIL_VERIFICATION_PENDING: EMAIL,
  LOGGED_IN_MOBILE_VERIFICATION_PENDING: MOBILE,
  LOGGED_IN_VERIFIED: VERIFIED,
  SIGNUP_TO_PAY_INPROGRESS: PAYING,
  NOT_LOGGED_IN: NOBODY,
} = userLoginStatus;
const { EMAIL_LINK, EMAIL_OTP } = emailVerificationType;

// An email status leads nowhere once the address is verified, even though a verification type is
// set. Paying shares the result of a verified login.
test.each([
  [undefined, NOBODY, {}],
  ["emailConfirmation", EMAIL, { emailVerificationType: EMAIL_LINK }],
  ["emailOtp", EMAIL, { emailVerificationType: EMAIL_OTP }],
  [undefined, EMAIL, { emailVerificationType: EMAIL_OTP, isEmailVerified: true }],
  ["mobileOtp", MOBILE, {}],
  ["back", VERIFIED, {}],
  ["back", PAYING, {}],
])("the next step is %p", (step, status, more) => {
  // Spread first, so that a row only names the fields that differ from these.
  const nothing = { emailVerificationType: null, isEmailVerified: false };
  expect(nextAfterAuth({ ...nothing, userLoginStatus: status, ...more })).toBe(step);
});

/**
 * The spaces are deliberate: the email has to come out trimmed, while the password has to keep its
 * spaces.
 */
const typed = { email: " a@b.co ", userName: "Maya-1", password: " x ", referralCode: "R" };
const luggage = { segmentId: 3, segmentPath: "1/3", inProgressPayment: true };

test("credentials are sent in the format of the school's authentication type", () => {
  const account = { password: " x ", ...luggage };
  expect(signInWith(typed, false, luggage)).toEqual({ ...account, email: "a@b.co", username: null });
  expect(signInWith(typed, true, luggage)).toEqual({ ...account, email: null, username: "Maya-1" });
  // The sign-up values form a positional list, so their order is part of what is checked: email,
  // password, username and referral code come first, and the segment and payment values last.
  expect(signUpWith(typed, false, luggage)).toEqual([
    ...["a@b.co", " x ", null, "R"],
    ...[null, null, null, 3, "1/3", true],
  ]);
  // The typed email isn't used here: the address is built from the user name and the mocked
  // domain.
  expect(signUpWith(typed, true, luggage)).toEqual(["Maya-1@names.test", " x ", "Maya-1", "R"]);
});

/**
 * The cast lets a case give only the settings that matter to it.
 */
const config = (more: Partial<CustomerConfig>) => more as CustomerConfig;
const wallet = { is_wallet_enabled: true, is_referral_enabled: 1, PAYMENT_TYPE: 1 };

// The first row meets every condition. Each later row changes one thing, so a failing row points
// to the condition that broke.
test.each([
  [true, wallet, { isSignUpMode: true, referralCode: "R" }],
  [false, wallet, { isSignUpMode: true }],
  [false, wallet, { isSignUpMode: false, referralCode: "R" }],
  [false, { ...wallet, PAYMENT_TYPE: 0 }, { isSignUpMode: true, referralCode: "R" }],
  [false, { ...wallet, is_referral_enabled: 0 }, { isSignUpMode: true, referralCode: "R" }],
])("shows the referral code: %p", (isAsked, settings, visit) => {
  const progress = { authState: 0, authApiStatus: 0, authRefusal: null, sharedUserEmail: null };
  const data = emailData({ config: config(settings), settings: {}, progress, problems: {}, ...visit });
  expect(data.shouldShowReferralCode).toBe(isAsked);
});

// The settings below offer Apple and GitHub in each case, yet no row expects them. With 7, email,
// Facebook and Google remain, and with 2 only Google. The optional fourth value says whether the
// Facebook kit is present.
test.each([
  ["Email Facebook Google", 7, {}],
  ["Email Google", 7, {}, false],
  ["", 0, {}],
  ["Email", 7, { authentication_types: 2 }],
  ["Email Facebook", 7, { IS_PELLUMO_APP: true }],
  ["Google", 2, {}],
  ["Email", 7, { IS_FB_LOGIN_ENABLED: false, GPLUS_WEB_CLIENT_ID: "" }],
])("the chooser offers %p", (ways, supportedSignupTypes, more, hasFacebook = true) => {
  // Set in each case, so the `false` of the second row doesn't carry over to later rows.
  jest.replaceProperty(signInKits, "hasFacebook", hasFacebook);
  const state = {
    ...{ supportedSignupTypes, authState: 0, authApiStatus: 0, authErrorMessage: null, userLoginType: 3 },
    ...{ isOnline: true, isGithubSignInInitiated: false },
  };
  const data = chooserData({
    config: config({ IS_FB_LOGIN_ENABLED: true, GPLUS_WEB_CLIENT_ID: "g", ...more }),
    settings: { types: { apple: true, github_mobile: true } },
    state,
    isMandatorySignIn: false,
  });
  const offered = {
    Email: data.isEmailLogin,
    Facebook: data.shouldLoginWithFB,
    Google: data.shouldLoginWithGoogle,
    Github: data.shouldLoginWithGithubMobile,
    Apple: data.shouldLoginWithApple,
  };
  // Entries keep the order of the keys in `offered`, so a row has to name its ways in that order.
  const names = Object.entries(offered).flatMap(([name, isOffered]) => (isOffered ? [name] : []));
  expect(names.join(" ")).toBe(ways);
});

// "aB3$xyz" has 7 characters and gets the length caption, while "aaaaaaaa" has 8 and gets as far
// as the strength. An existing password gets no caption, and a validation problem replaces the
// strength.
test.each([
  ["", "basic", { password: "", isNew: true }],
  ["password_min_len", "error", { password: "aB3$xyz", isNew: true }],
  ["passwordStrength", "error", { password: "aaaaaaaa", isNew: true }],
  ["", "basic", { password: "aaaaaaaa", isNew: false }],
  ["too long", "error", { password: "aaaaaaaa", isNew: true, problem: "too long" }],
])("the caption below the password field is %p", (caption, status, rated) => {
  // Returns the key itself, so the rows can name translation keys instead of translated text.
  const t = ((key: string) => key) as never;
  // Each row is rated "weak", so the differences come only from the length, `isNew` and `problem`.
  expect(passwordHint({ strength: "weak", ...rated }, t)).toEqual({ caption, status });
});
