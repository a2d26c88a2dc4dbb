/*
 * Pins down the limits of the form checks for e-mail address, password and user name, and of the
 * password strength rating, mostly through tables of inputs on either side of a limit.
 */
import { emailAuthMode } from "../constants";
import { EmailAuthHelpers } from "./emailAuthHelpers";
import { isEmailValid, isPasswordValid, isUserNameValid } from "./emailAuthUtils";

/**
 * Returns the key itself, so the expected errors are message keys and don't depend on a
 * translation.
 */
const t = (key: string) => key;
const { AUTH_MODE_SIGNIN, AUTH_MODE_SIGNUP } = emailAuthMode;

test.each([
  [" a@b.co ", true],
  ["first.last+x-1@my-school.co.in", true],
  ["a..b@c.de", false],
  ["a.@c.de", false],
  ["a@b", false],
  ["a@b.c", false],
  [`a@b.${"c".repeat(16)}`, false],
  ["a@b.c-de", false],
  ["", false],
  [undefined, false],
])("validates the e-mail address %p: %p", (text, isValid) => {
  expect(isEmailValid(text, t).isValid).toBe(isValid);
});

test("rejects long invalid addresses without a delay", () => {
  const start = performance.now();
  // Inputs of roughly 100,000 characters that almost match would expose a pattern with heavy
  // backtracking; all three together must finish within 500 ms.
  for (const text of ["a".repeat(1e5), `a@${"bc.".repeat(3e4)}!`, "a.".repeat(5e4)])
    expect(isEmailValid(text, t)).toEqual({ isValid: false, errMsg: "invalid_email" });
  expect(performance.now() - start).toBeLessThan(500);
});

// The minimum of 8 characters applies to sign-up and to an empty mode, but not to sign-in, where a
// single character passes.
test.each([
  ["", AUTH_MODE_SIGNIN, "invalidPassword"],
  ["x", AUTH_MODE_SIGNIN, undefined],
  ["x".repeat(25), AUTH_MODE_SIGNIN, "password_max_length"],
  ["x".repeat(7), AUTH_MODE_SIGNUP, "password_min_len"],
  ["x".repeat(7), "", "password_min_len"],
  ["x".repeat(8), AUTH_MODE_SIGNUP, undefined],
] as const)("validates the password %p in mode %p with the error %p", (text, mode, errMsg) => {
  expect(isPasswordValid(text, mode, t).errMsg).toBe(errMsg);
});

test.each([
  ["", "invalid_userName"],
  ["ab", "userName_min_len"],
  ["a_".repeat(11), "userName_max_len"],
  ["a b", "invalid_userName_characters"],
  ["A1-/", undefined],
])("validates the user name %p with the error %p", (text, errMsg) => {
  expect(isUserNameValid(text, t).errMsg).toBe(errMsg);
});

// Length and variety both count: lowercase letters alone become strong at 15, a mix of four kinds
// already at 11.
test.each([
  ["", "weak"],
  ["a".repeat(8), "weak"],
  ["a".repeat(9), "moderate"],
  ["1".repeat(12), "moderate"],
  ["abcdeFG", "moderate"],
  ["a".repeat(14), "moderate"],
  ["a".repeat(15), "strong"],
  ["aB1!aB1!", "moderate"],
  ["aB1!aB1!aB1", "strong"],
])("rates the password %p as %s", (text, strength) => {
  expect(EmailAuthHelpers.calculatePasswordEntropy(text).strength).toBe(strength);
});
