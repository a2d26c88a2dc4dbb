import type { Page } from "@playwright/test";
import { demoPassword } from "../sample-school/account/data";
import type { SampleSchool } from "../sample-school/index";
import type { App } from "./support";

const STORE = "storage-id-7/";

const MAIN_LEARNER = "learner@lumen.school";

/** Signs a learner in on the server. Returns the session record that the app would store. */
export async function signIn(school: SampleSchool, address = MAIN_LEARNER) {
  const reply = await fetch(`${school.settings.API_BASE_URL}/learner/v4/login`, {
    method: "POST",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify({ school_id: 7, email: address, password: demoPassword }),
  });
  const { id, token, name, email, segment, user_type, ...more } = await reply.json();
  const lok = JSON.parse(atob(token.split(".")[1])).lok;
  return {
    userLoginStatus: 3,
    authToken: token,
    studentId: id,
    studentName: name,
    userEmail: email,
    userMobileNum: more.mobile,
    isMobileVerified: more.is_mob_verified,
    profilePhoto: more.profile_photo,
    isNewsLetterSubscribed: more.is_newsletter_subscribed,
    userDob: more.dob,
    userPan: more.pan,
    segmentId: segment,
    userRoleType: user_type,
    isStudentFilledProfile: true,
    isSchoolLocked: lok.length === 4,
  };
}

export async function typeSignIn(page: Page, address = MAIN_LEARNER): Promise<void> {
  await page.getByRole("textbox", { name: "Email" }).fill(address);
  await page.getByRole("textbox", { name: "Password" }).fill(demoPassword);
  await page.getByRole("textbox", { name: "Password" }).press("Enter");
}

/**
 * Starts the app with mandatory sign-in and signs in. The app then asks for what the account lacks, such as a
 * confirmed mobile number.
 */
export async function signInFirst(app: App, school: SampleSchool, address: string): Promise<void> {
  school.scene("mandatory-sign-in");
  await app.open();
  await app.page.getByRole("button", { name: "SIGN IN", exact: true }).click();
  await typeSignIn(app.page, address);
}

/** Starts the app with a stored session, without using the sign-in form. */
export async function openSignedIn(app: App, school: SampleSchool, address?: string): Promise<void> {
  const record = await signIn(school, address);
  await app.page.addInitScript(
    ([key, value]) => {
      // Runs only once and only in the app's own page, so that later starts use the session as the app has stored it.
      if (window !== top || sessionStorage.getItem(value)) return;
      sessionStorage.setItem(value, "taken");
      localStorage.setItem(key, value);
    },
    [`${STORE}authenticationData:auth`, JSON.stringify({ data: record, version: 52, ts: Date.now() })],
  );
  await app.open();
}
