import type { Page } from "@playwright/test";
import { demoPassword } from "../sample-school/account/data";
import type { SampleSchool } from "../sample-school/index";
import type { App } from "./support";

const STORE = "storage-id-7/";

const MAIN_LEARNER = "learner@lumen.school";

/** Signs a learner in. Gives the record that the app keeps of it. */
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

/** Signs in on the form that the app shows. */
export async function typeSignIn(page: Page, address = MAIN_LEARNER): Promise<void> {
  await page.getByRole("textbox", { name: "Email" }).fill(address);
  await page.getByRole("textbox", { name: "Password" }).fill(demoPassword);
  await page.getByRole("textbox", { name: "Password" }).press("Enter");
}

/** Signs in where nothing is shown before; what is left to confirm or to tell comes up next. */
export async function signInFirst(app: App, school: SampleSchool, address: string): Promise<void> {
  school.scene("mandatory-sign-in");
  await app.open();
  await app.page.getByRole("button", { name: "SIGN IN", exact: true }).click();
  await typeSignIn(app.page, address);
}

/** Starts the app as it is after a learner has signed in, without the way there. */
export async function openSignedIn(app: App, school: SampleSchool, address?: string): Promise<void> {
  const record = await signIn(school, address);
  await app.page.addInitScript(
    ([key, value]) => {
      // Once, and in the app's own page alone: later starts find what the app has made of it.
      if (window !== top || sessionStorage.getItem(value)) return;
      sessionStorage.setItem(value, "taken");
      localStorage.setItem(key, value);
    },
    [`${STORE}authenticationData:auth`, JSON.stringify({ data: record, version: 52, ts: Date.now() })],
  );
  await app.open();
}
