/*
 * Signs visitors in with what a social network reported, and simulates the GitHub and Facebook
 * answers that a client needs for this. The e-mail address decides which account is used: a known
 * one is signed in, an unknown one gets a new account. The simulated answers describe the same
 * person.
 */
import { json, refuse } from "../kernel/reply";
import type { Call } from "../kernel/routes";
import { addAccount, findByEmail } from "./data";
import { signInAnswer } from "./signInAnswer";

/** The only account that the simulated social networks know. */
const person = { id: 4711, login: "robin-lake", name: "Robin Lake", email: "robin@lake.example" };

/** A token that every simulated social network rejects, to test the error message. */
const refusedToken = "refused";

export function socialSignIn(call: Call) {
  const { access_token, name } = call.body;
  const email = String(call.body.email ?? "").trim();
  if (!access_token || access_token === refusedToken) {
    return refuse(422, "The network did not confirm this sign-in. Please try again.");
  }
  // Without an address there is no key by which to find the account again at the next sign-in.
  if (!email) return refuse(422, "The network gave no e-mail address. Please sign up with your address.");
  const known = findByEmail(call.school.accounts, email);
  if (known) return signInAnswer(call, known);
  const account = addAccount(call.school.accounts, {
    name: String(name || email.split("@")[0]),
    email,
    profileFilled: false,
    segment: null,
  });
  return signInAnswer(call, account, { is_new_signup: true });
}

export const githubPerson = ({ query }: Call) =>
  query.get("code")
    ? json({
        email: person.email,
        access_token: "github-access",
        user: { id: person.id, login: person.login },
      })
    : refuse(422, "The code is missing.");

/**
 * The null replaces the address from `person`, so a client has to get it from githubMails.
 */
export const githubUser = () => json({ ...person, email: null });

/**
 * The first entry is neither primary nor verified, so a client that simply takes the first address
 * picks the wrong one.
 */
export const githubMails = () =>
  json([
    { email: "robin@old.example", primary: false, verified: false },
    { email: person.email, primary: true, verified: true },
  ]);

export const facebookUser = ({ params }: Call) =>
  json({ id: params.id, name: person.name, email: person.email });
