/*
 * Tests the settings store, the size texts and the rules for visible settings. The store tests
 * build a real store around `settingsBundle` and replace its surroundings: `open` supplies a
 * learner, a screen and an HTTP client whose answers come from the test's `reply` function. The
 * tests then call store actions and compare the selectors, the recorded request bodies and the
 * recorded actions with the expected values.
 */
import { fetchStatus, notifications } from "@/core/constants";
import { SettingsState } from "@/core/enums";
import { appTimeBundle, type Bundle, composeStore } from "@/core/store";
import { loadPageTexts } from "@/i18n";
import { settingsBundle } from "./bundles/settingsBundle";
import { formatBytes } from "./download-location/formatBytes";
import { settingsOf } from "./settings/rules";

const INVOICES = "/learner_invoices";

/** Creates the settings store with a mocked server. If `reply` throws a string, the request is rejected with it. */
function open(reply: (url: string, body?: unknown) => unknown = () => ({})) {
  const sent: unknown[] = [];
  const told: { type: string }[] = [];
  const facts = { screen: "settings" };
  // Records the body before replying, so rejected requests show up in `sent` too. A `get` request
  // adds undefined.
  const answer = async (url: string, body?: unknown) => {
    sent.push(body);
    // The `await` inside `try` matters: without it, a promise from `reply` that rejects later
    // would escape the `catch`.
    try {
      return { response: await reply(url, body) };
    } catch (reason) {
      // Wraps the reason in an error object, so that a thrown "Not now" arrives as `errorMessage`.
      throw { error: { errorCode: 422, errorMessage: String(reason) } };
    }
  };
  const surroundings = {
    name: "authenticationData",
    // The learner is always 101, the same id that the tests pass to the actions.
    getReducer: () => () => ({ studentId: 101 }),
    getLearner: () => 101,
    getExtraArgs: () => ({ httpApi: { get: (url: string) => answer(url), patch: answer } }),
    getMiddleware:
      () => () => (next: (action: { type: string }) => unknown) => (action: { type: string }) => {
        // Notes the action first and then passes it on, so the reducers still receive it.
        told.push(action);
        return next(action);
      },
    selectNavigationCurrentScreen: () => facts.screen,
    selectNavigationCurrentSubScreen: () => undefined,
    selectIsOnline: () => true,
  } as unknown as Bundle;
  return { store: composeStore([surroundings, appTimeBundle, settingsBundle]), sent, told, facts };
}

beforeAll(loadPageTexts);

test("a late response for marketing emails doesn't end the pending change of the password", async () => {
  // The mocked request replaces this function with its own `resolve`, which lets the test decide
  // when the answer arrives. Until the request has begun, calling it does nothing.
  let answerSwitch: (answer: object) => void = () => undefined;
  // The password request never settles, so its change stays pending for the whole test.
  const { store } = open((_url, body) =>
    "password" in (body as object)
      ? new Promise(() => undefined)
      : new Promise((resolve) => {
          answerSwitch = resolve;
        }),
  );
  const switched = store.doUpdateMarketingEmailSubscription(false, 101);
  // Must not be awaited, because its request gets no answer and the test would hang.
  void store.doModifyPassword("learn1234", "abcdefghi", "abcdefghi", 101);
  await Promise.resolve();
  answerSwitch({});
  // Waits until the late answer has been processed. Only then do the checks below show whether it
  // disturbed the password change.
  await switched;
  expect(store.selectSettingsState()).toBe(SettingsState.MODIFYING_PASSWORD);
  expect(store.selectSettingsApiStatus()).toBe(fetchStatus.IN_PROGRESS);
});

test("saving a profile sends no empty values, and a rejected request changes nothing in the app", async () => {
  let isRefused = false;
  // Reads `isRefused` at each request, so the test can switch the server from accepting to
  // rejecting.
  const { store, sent, told } = open(() => {
    if (isRefused) throw "Not now";
    return { name: "Maya", profile_photo: "https://old.test/a.png" };
  });
  const photo = "https://new.test/b.png";
  // The null number and the two empty strings are the values that must be absent from the request
  // body.
  const save = () => store.doEditProfile("Maya", null, photo, true, 101, "", "", "Tue Mar 04 1997");
  const updates = () => told.filter(({ type }) => type === notifications.PROFILE_UPDATED);
  expect(await save()).toBeUndefined();
  expect(sent).toEqual([
    { name: "Maya", profile_photo: photo, is_newsletter_subscribed: true, dob: "Tue Mar 04 1997" },
  ]);
  // The server answers with the old photo, but the announced update must contain the photo that
  // was just sent.
  expect(updates()).toMatchObject([{ response: { name: "Maya", profile_photo: photo } }]);
  isRefused = true;
  expect(await save()).toEqual({ message: "Not now" });
  // Still one update, the one from the accepted save.
  expect(updates()).toHaveLength(1);
  // The server is still rejecting here. The body is recorded all the same, and it must contain
  // neither the null photo nor a date.
  await store.doEditProfile("Maya", null, null, false, 101);
  expect(sent.at(-1)).toEqual({ name: "Maya", is_newsletter_subscribed: false });
  expect(store.selectSettingsErrorMessage()).toBe("Not now");
});

test("only invoices with a document and a known product are listed, and an invalid response is a failure", async () => {
  // Only the first invoice qualifies. The others have the id as the text "3", a blank file name,
  // an unknown course 9, or are null. The null among the courses must not break the search for the
  // title.
  let reply: unknown = {
    invoices: [
      { course_id: 3, invoice_file_name: "https://a.test/1.pdf" },
      { course_id: "3", invoice_file_name: "https://a.test/2.pdf" },
      { course_id: 3, invoice_file_name: " " },
      { course_id: 9, invoice_file_name: "https://a.test/3.pdf" },
      null,
    ],
    user_courses: [null, { course_id: 3, title: "Field Biology" }],
  };
  // Looks up `reply` at request time, so the later assignment of "<html>" affects the second
  // fetch.
  const { store } = open((url) => (url.endsWith(INVOICES) ? reply : {}));
  await store.doFetchInvoices();
  const known = [{ courseTitle: "Field Biology", invoiceLink: "https://a.test/1.pdf" }];
  expect(store.selectInvoices()).toEqual(known);
  reply = "<html>";
  jest.spyOn(console, "error").mockImplementation();
  await store.doFetchInvoices();
  expect(store.selectSettingsApiStatus()).toBe(fetchStatus.FAILED);
  // A failed fetch keeps the invoices that were loaded before.
  expect(store.selectInvoices()).toEqual(known);
});

test.each([
  [0, 2, "No Space"],
  [1023, 2, "1023 Bytes"],
  [1024, 2, "1 KB"],
  [1536, 0, "2 KB"],
  [1.5 * 1024 ** 3, 2, "1.5 GB"],
])("%d bytes with %d decimals are %s", (bytes, decimals, text) => {
  expect(formatBytes(bytes, decimals)).toBe(text);
});

test("only settings that the school supports are shown", () => {
  // The segment text "{" is broken JSON and must count as no segments instead of throwing. The
  // missing pricing model counts as having subscriptions.
  expect(settingsOf({ segment_enabled: true, learner_segment: "{", is_wallet_enabled: true })).toMatchObject({
    hasSegments: false,
    hasSubscriptions: true,
  });
  const learner_segment = '{"learner_segment_enabled":true}';
  expect(
    settingsOf({ segment_enabled: true, learner_segment, pricing_model: "one_time_payment" }),
  ).toMatchObject({ hasSegments: true, hasSubscriptions: false });
  expect(settingsOf({})).toMatchObject({ showsEmail: true });
  // The upper-case key wins over the lower-case one, so "2" hides the e-mail address although the
  // other value is 0.
  expect(settingsOf({ AUTHENTICATION_TYPES: "2", authentication_types: 0 })).toMatchObject({
    showsEmail: false,
  });
});
