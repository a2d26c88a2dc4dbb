/*
 * Tests the GitHub sign-in from opening the page to receiving the token, with a fake `fetch`. The
 * first tests play the web view's part and call the page's callbacks directly, while the last one
 * renders `GithubWindow` and sends web view events to it. The open page is shared module state, so
 * each test ends its sign-in before the next begins.
 */
import { act, render, screen } from "@testing-library/react-native";
import { androidPage } from "../webview/testing/androidPage";
import { GithubWindow } from "./GithubWindow";
import { getOpenPage, signInWithGithub } from "./github";

const order = {
  clientId: "id",
  clientSecret: "secret",
  redirectUrl: "https://school.example/github",
  scopes: ["identity", "user:email"],
};

function start() {
  // Both outcomes become plain values, so a rejection is handled at once and can be compared
  // later.
  const result = signInWithGithub(order).then(
    (token) => token.accessToken,
    (error) => error.code,
  );
  // `signInWithGithub` runs synchronously until the page is shown, so the page can be read without
  // waiting.
  const page = getOpenPage();
  if (!page) throw new Error("No page is open");
  const state = new URL(page.url).searchParams.get("state");
  return { result, page, state };
}

beforeEach(() => {
  global.fetch = jest.fn(async () => ({ json: async () => ({ access_token: "t" }) })) as never;
});

test("the code from the redirect is exchanged for a token, and the page's URL doesn't contain the secret", async () => {
  const { result, page, state } = start();
  expect(page.url).not.toContain("secret");
  expect(new URL(page.url).searchParams.get("prompt")).toBe("select_account");
  // The redirect URL is only a query parameter here. The check compares the start of the URL, so
  // the sign-in goes on.
  expect(page.visit("https://github.com/login?return_to=https://school.example/github")).toBe(false);
  expect(page.visit(`${order.redirectUrl}?code=c1&state=${state}`)).toBe(true);
  expect(await result).toBe("t");
  expect(getOpenPage()).toBeUndefined();
  const [, request] = (global.fetch as jest.Mock).mock.calls[0];
  expect(JSON.parse(request.body)).toMatchObject({ code: "c1", client_secret: "secret" });
});

// In each case `readCode` throws before the exchange, so no request is sent.
test.each([
  ["a code for another request", "?code=c1&state=other", "authentication_error"],
  ["a refusal by the provider", "?error=redirect_uri_mismatch", "authentication_error"],
  ["a refusal by the learner", "?error=access_denied", "cancelled"],
])("%s gives no token", async (_, query, code) => {
  const { result, page } = start();
  page.visit(order.redirectUrl + query);
  expect(await result).toBe(code);
  expect(global.fetch).not.toHaveBeenCalled();
});

test("a second sign-in request cancels the first one", async () => {
  const first = start();
  const second = start();
  expect(await first.result).toBe("cancelled");
  second.page.cancel();
  expect(await second.result).toBe("cancelled");
});

test.each([
  ["a link", "follow", "t"],
  ["the redirect after a form", "begin", "t"],
  ["a page that fails to load", "fail", undefined],
] as const)("the sign-in page closes after %s", async (_, event, outcome) => {
  await render(<GithubWindow />);
  let result: Promise<string> | undefined;
  let state: string | null = "";
  // Opening the page notifies the mounted window, so `act` is needed to render the modal before it
  // is queried.
  await act(async () => ({ result, state } = start()));
  const address = event === "fail" ? "https://github.com/" : `${order.redirectUrl}?code=c1&state=${state}`;
  await androidPage[event](screen.getByTestId("github-page"), address);
  expect(screen.queryByTestId("github-page")).toBeNull();
  expect(await result).toBe(outcome);
});
