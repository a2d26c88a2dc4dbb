/*
 * Renders the list of ways to sign in for 256 school configurations and compares it with an
 * expectation that is computed from the same inputs. `shown` passes each configuration through the
 * real `constructData`, renders the result and returns the number of buttons and the visible
 * texts. The second test uses the same path with a state in which nothing has been fetched yet.
 */
import { render, screen } from "@testing-library/react-native";
import type { CustomerConfig } from "@/core/config";
import { loadPageTexts } from "@/i18n";
import { signInKits } from "@/platform/sign-in-kits";
import { apiStatus, authState } from "../constants";
import { constructData } from "./constructData";
import type { ChooserProps } from "./useChooser";
import { WaysIn } from "./WaysIn";

// The expectations compare translated words, so the texts must be loaded before the first render.
beforeAll(loadPageTexts);

const look = { links: "primary", words: "basic", button: "primary" } as never;
const callbacks = { isCurrentIosAppVersionIsInReview: () => false } as ChooserProps["callbacks"];
const settled = { authState: authState.FETCHING_CONFIG_DATA, authApiStatus: apiStatus.SUCCESS };

function shown(config: object, supportedSignupTypes: number, state: object = settled) {
  const data = constructData({
    config: { SUPPORT_EMAIL: "help@school.test", ...config } as CustomerConfig,
    settings: { types: { apple: true } },
    state: { supportedSignupTypes, userLoginType: 0, isOnline: true, ...state } as never,
    isMandatorySignIn: true,
  });
  const page = render(<WaysIn data={data} callbacks={callbacks} look={look} />);
  const buttons = screen.queryAllByRole("button").length;
  const texts = screen.queryAllByText(/./).map((text) => text.props.children);
  // All combinations run inside one test, so each page has to go before the next one is rendered.
  // Otherwise `screen` could still find the old one.
  page.unmount();
  return [buttons, texts.flat()] as const;
}

/**
 * All combinations of the ways to sign in that a school may offer and the providers that a build may support.
 */
const schools = [...Array(32).keys()].flatMap((types) =>
  [true, false].flatMap((hasGoogle) =>
    [true, false].flatMap((hasFacebook) =>
      [true, false].map((isRestricted) => ({ types, hasGoogle, hasFacebook, isRestricted })),
    ),
  ),
);

test("always shows a supported way to sign in, or the school's contact", () => {
  for (const { types, hasGoogle, hasFacebook, isRestricted } of schools) {
    jest.replaceProperty(signInKits, "hasFacebook", hasFacebook);
    const [buttons, texts] = shown(
      {
        IS_FB_LOGIN_ENABLED: true,
        GPLUS_WEB_CLIENT_ID: hasGoogle ? "g" : "",
        is_signup_restricted: isRestricted,
      },
      types,
    );
    // The order matters, because the texts are compared as a list. Types 7 with both providers
    // gives three entries, but only "SIGN IN" if sign-up is restricted. Bits 8 and 16 add nothing,
    // so types 24 expects the contact, just as 0 does.
    const expected = [
      types & 1 && (isRestricted ? "SIGN IN" : "SIGN UP"),
      types & 4 && hasFacebook && !isRestricted && "Continue with Facebook",
      types & 2 && hasGoogle && !isRestricted && "Continue with Google",
    ].filter(Boolean);
    // Without a way to sign in, one button is left, which belongs to the school's contact.
    expect(buttons).toBe(expected.length || 1);
    expect(texts).toEqual(
      expected.length ? expected : [expect.stringMatching(/^Nobody can sign in/), "help@school.test"],
    );
  }
});

test("shows nothing until the school's ways to sign in have loaded", () => {
  expect(shown({}, 0, { authState: authState.IDLE, authApiStatus: apiStatus.IDLE })).toEqual([0, []]);
});
