/*
 * Starts one sample school for all tests here and talks to it over HTTP, as the app would. The
 * client is bound to that school, so it can be created only after the start. Each test signs in
 * for its own token, then follows the account through later requests; what a learner still has to
 * do is read from the token with lockOf. The reset after each test restores the demo accounts, so
 * tests may change passwords or use up one-time links without affecting the next.
 */
import { type SampleSchool, startSampleSchool } from "../index";
import { createClient, lockOf } from "../testClient";

let school: SampleSchool;
let client: ReturnType<typeof createClient>;
beforeAll(async () => {
  school = await startSampleSchool();
  client = createClient(school);
});
afterEach(() => school.reset());
afterAll(() => school.close());

/**
 * The e-mail status serves as a probe: it needs a valid session, and it answers with a new token
 * that shows the account's present lock. Without an argument the request carries no token.
 */
const status = (token?: string) => client.ask("GET", "/learner/v9/email_status", { token });

test("a session token is valid until sign-out, and invalid tokens are rejected", async () => {
  // The spaces and the capital letter are deliberate: the stored address has neither, and the
  // sign-in must still find the account.
  const { token } = await client.signIn(" Learner@lumen.school ");
  expect(lockOf(token)).toBe("0");
  expect((await status(token)).status).toBe(200);
  expect((await status()).status).toBe(401);
  // Only the last two characters change, so the token keeps its length and must be rejected for
  // its content.
  expect((await status(`${token.slice(0, -2)}xx`)).status).toBe(401);
  await client.ask("DELETE", "/learner/v4/signout", { token, body: { school_id: 7 } });
  expect((await status(token)).status).toBe(401);
  // This request names the school in its query, yet a signed-out token must still be answered with
  // 401.
  const visitors = await client.ask("GET", "/learner/v11/segment?school_id=7", { token });
  expect(visitors.status).toBe(401);
});

test("wrong credentials don't return 401, which would mean an expired session", async () => {
  const wrong = await client.ask("POST", "/learner/v4/login", {
    body: { email: "learner@lumen.school", password: "nope" },
  });
  expect(wrong).toMatchObject({ status: 422, body: { message: expect.any(String) } });
  // Many demo accounts have an empty username, so blank input must match nobody instead of the
  // first such account.
  const nobody = await client.ask("POST", "/learner/v4/login", {
    body: { email: "", username: "", password: "" },
  });
  expect(nobody.status).toBe(422);
});

// The lock is a row of binary digits: the last stands for an unconfirmed e-mail address, the one
// before it for a missing mobile number, and the fourth from the right for a locked account. A
// learner who lacks both confirmations gets "11", and "0" means that nothing is open.
test.each([
  ["link@lumen.school", "1", { email_verification_type: 1 }],
  ["code@lumen.school", "1", { email_verification_type: 2 }],
  ["mobile@lumen.school", "10", { otp_region: null }],
  ["both@lumen.school", "11", {}],
  ["locked@lumen.school", "1000", {}],
])("%s signs in with the verification flags %s", async (email, lock, more) => {
  const answer = await client.signIn(email);
  expect(lockOf(answer.token)).toBe(lock);
  expect(answer).toMatchObject(more);
});

test("a new learner signs up, confirms the address by code, answers the profile questions and chooses a segment", async () => {
  const user = { email: "zoe@example.org", password: "quiet-owl-9", username: "" };
  // The refused attempt must leave no account behind, or the next sign-up with the same address
  // would fail.
  const short = await client.ask("POST", "/learner/v4/signup", {
    body: { user: { ...user, password: "owl" } },
  });
  expect(short.status).toBe(422);
  const { body: signedUp } = await client.ask("POST", "/learner/v4/signup", { body: { user } });
  expect(lockOf(signedUp.token)).toBe("1");
  const again = await client.ask("POST", "/learner/v4/signup", { body: { user } });
  expect(again.body.message).toContain("already");

  // For an e-mail check the path holds the learner's own id, because no stored code exists that
  // could have an id.
  const check = (code: string) =>
    client.ask("PATCH", `/learner/v5/otps/${signedUp.id}`, {
      token: signedUp.token,
      body: { is_email_verification: true, email: user.email, code },
    });
  expect((await check("000000")).status).toBe(422);
  // The lock is part of the token, so a confirmed address shows only in the newly issued one. The
  // rest of the test uses that token.
  const token = (await check("123456")).body.jwt;
  expect(lockOf(token)).toBe("0");

  const path = `/learner/v8/profile_attributes/${signedUp.id}`;
  // Question 1 sets the name of the account. Question 6 is a date, which is kept as seconds since
  // 1970 in UTC: "2027-01-02" becomes 1798848000.
  const profile_data = [
    { id: 1, value: "Zoe" },
    { id: 6, value: "2027-01-02" },
  ];
  // Skipping raises the count to 1, and answering afterwards must not set it back.
  expect((await client.ask("PUT", path, { token, body: { skip: true } })).status).toBe(200);
  await client.ask("PUT", path, { token, body: { profile_data } });
  const { body: profile } = await client.ask("GET", "/learner/v8/profile_attributes", { token });
  expect(profile.user_data).toMatchObject({ name: "Zoe", skip_count: 1 });
  // The exact comparison also proves that the name isn't listed among the attributes. Months count
  // from 0 in Date.UTC, so 0 is January.
  expect(profile.user_attributes).toEqual([
    { profile_attribute_id: 6, str_value: null, int_value: Date.UTC(2027, 0, 2) / 1000 },
  ]);

  await client.ask("PATCH", "/learner/v11/segment/21", {
    token,
    body: { segment_id: 21, segment_path: "2/21" },
  });
  // A second sign-in shows that the choices are stored with the account. The profile is a JSON
  // string, so it is compared character by character.
  expect(await client.signIn(user.email, user.password)).toMatchObject({
    name: "Zoe",
    segment: 21,
    profile: '{"status":true}',
  });
});

test("phone codes are counted for each learner", async () => {
  const { token } = await client.signIn("mobile@lumen.school");
  // The number is typed with spaces here and without them in the next request; the server removes
  // them before it checks the length.
  const asked = await client.ask("POST", "/learner/v5/otps", { token, body: { mobile: "+91 98220 55555" } });
  const { id } = asked.body.otp;
  const resend = { token, body: { mobile: "+919822055555", resend: 1 } };
  expect((await client.ask("PATCH", `/learner/v5/otps/${id}`, resend)).body.otp).toMatchObject({
    id,
    send_count: 2,
  });
  // The code is right but belongs to another learner, so the answer is 404. The attempt must not
  // use it up, since its owner submits it next.
  const stranger = await client.signIn("both@lumen.school");
  const code = { code: "123456" };
  expect(
    (await client.ask("PATCH", `/learner/v5/otps/${id}`, { token: stranger.token, body: code })).status,
  ).toBe(404);
  const { body } = await client.ask("PATCH", `/learner/v5/otps/${id}`, { token, body: code });
  expect(lockOf(body.jwt)).toBe("0");
});

test("links in e-mails confirm an address and set a password, only once", async () => {
  const { token, email } = await client.signIn("link@lumen.school");
  await client.ask("POST", "/verifications/resend_email_confirmation", {
    token,
    body: { school_id: 7, email },
  });
  // Sending the mail confirms nothing yet; only opening the link does.
  expect(lockOf((await status(token)).body.jwt)).toBe("1");
  // The newest mail stands first, so index 0 is the one just sent.
  const mails = async () => (await fetch(`${school.url}/control/mails`)).json();
  await fetch((await mails())[0].link);
  expect(lockOf((await status(token)).body.jwt)).toBe("0");

  await client.ask("POST", "/passwords", { body: { school_id: 7, email } });
  const link = new URL((await mails())[0].link);
  const body = {
    password: "new-lamp-7",
    password_confirmation: "new-lamp-7",
    reset_password_token: link.searchParams.get("reset_password_token"),
  };
  // The link's path is /passwords/104/edit for this learner, so the last part but one is the
  // account id.
  const path = `/passwords/update_password/${link.pathname.split("/").at(-2)}`;
  expect((await client.ask("PUT", path, { body })).status).toBe(200);
  // The first use has deleted the key, so the same request fails now.
  expect((await client.ask("PUT", path, { body })).status).toBe(422);
  expect(await client.signIn(email, "new-lamp-7")).toHaveProperty("token");
});

test("a sign-in link works only once", async () => {
  const use = () =>
    client.ask("POST", "/learner/v4/pellumo_login", { body: { pellumo_login_token: "welcome-maya" } });
  expect((await use()).body.name).toBe("Maya Fernandes");
  expect((await use()).status).toBe(422);
});

test("the scene for expired tokens ends current sessions, but not later ones", async () => {
  const { token } = await client.signIn("learner@lumen.school");
  school.scene("expired-tokens");
  expect((await status(token)).status).toBe(401);
  // Tokens issued up to and including the scene's millisecond are rejected. Without the pause the
  // next sign-in could fall into that same millisecond and fail.
  await new Promise((resolve) => setTimeout(resolve, 2));
  const later = await client.signIn("learner@lumen.school");
  expect((await status(later.token)).status).toBe(200);
});

test("a visitor who buys a product and then signs up with the same address owns the product", async () => {
  const email = "ana@reis.pt";
  const order = { course_id: 1011, user: { email, name: "Ana Reis" } };
  const { body: bought } = await client.ask("POST", "/learner/v9/orders", { body: order });
  const payment = { transaction_id: bought.transaction_id, payment_details: { id: "p1" } };
  await client.ask("POST", "/learner/v9/orders/verify", { body: payment });
  // A purchase without an account must not allow a sign-in with an empty password.
  const nobody = await client.ask("POST", "/learner/v4/login", { body: { email, password: "" } });
  expect(nobody.status).toBe(422);
  const user = { email, password: "quiet-owl-9" };
  // The sign-up must succeed although the address is already known from the order.
  const { body: signedUp } = await client.ask("POST", "/learner/v4/signup", { body: { user } });
  const path = "/learner/v17/courses/access_data/1011";
  const { body: access } = await client.ask("GET", path, { token: signedUp.token });
  expect(access.is_bought).toBe(true);
});
