/*
 * Tests the helpers that turn outside data into what the app and the school's website use: error
 * records from API responses, parameters from URLs, build-style names for school data, and theme
 * scales. The cases call the functions directly with literal input and pin down the edge cases
 * that callers may rely on.
 */
import { getAllUrlParameter, getErrorMessageFromApi, setSchoolData, setThemeConfig } from ".";

const time = 1_700_000_000_000;
/**
 * "$&" has a special meaning in the replacement text of `String.replace`, so it shows that values
 * are inserted literally. The repeated `{{x}}` shows that only its first occurrence is replaced.
 */
const pattern = { message: "{{x}} {{x}} until {{time}}", variables: { time, x: "$&" } };
const unknown = "Something Went Wrong!";

// Each row holds a name, the response, the expected code and the expected message. An empty body
// keeps its HTTP status, but a text body such as "<html>" results in 602.
test.each([
  [
    "an expired session",
    { status: 401, data: { message: "x" } },
    401,
    "Your login session is expired. Please logout and relogin",
  ],
  ["a plain message", { status: 422, data: { message: "Too late", msg: "x" } }, 422, "Too late"],
  ["an old message", { status: 400, data: { msg: "Too old" } }, 400, "Too old"],
  ["no message", { status: 500, data: { a: 1 } }, 500, unknown],
  ["an empty body", { status: 503, data: "" }, 503, unknown],
  ["a text body", { status: 502, data: "<html>" }, 602, unknown],
  ["no reply", undefined, 602, unknown],
  ["an unreadable message", { status: 400, data: { message: { a: ["x"] } } }, 400, unknown],
  ["a null message", { status: 400, data: { message: null } }, 400, unknown],
  [
    "a message with variables",
    { status: 400, data: { message: JSON.stringify(pattern) } },
    400,
    `$& {{x}} until ${new Date(time).toLocaleString()}`,
  ],
])("the error record for %s", (_name, response, errorCode, message) => {
  expect(getErrorMessageFromApi(response)).toMatchObject({ errorCode, errorMessage: message });
});

test("without a session, a 401 response keeps the server's message", () => {
  const refusal = { status: 401, data: { message: "Wrong password" } };
  expect(getErrorMessageFromApi(refusal, false).errorMessage).toBe("Wrong password");
});

test("the error contains the response body, except for an expired session", () => {
  const data = { message: "x", code: 5 };
  expect(getErrorMessageFromApi({ status: 400, data }).errorResponse).toBe(data);
  expect(getErrorMessageFromApi({ status: 401, data })).not.toHaveProperty("errorResponse");
});

// The last of several equal names wins, a value ends at its second "=", and only the part between
// the first and the second "?" is read.
test.each([
  ["a?x=1&y=2&x=3", { x: "3", y: "2" }],
  ["x=a=b", { x: "a" }],
  ["a?b?c=1", { b: undefined }],
  ["", {}],
])("parameters of %s", (url, parameters) => expect(getAllUrlParameter(url)).toEqual(parameters));

test("school data is renamed to the names of build values", () => {
  const settings = setSchoolData({ school_id: 7, school_name: "S", custom_domain: "s.example", tax: 2 });
  expect(settings).toMatchObject({ SCHOOL_ID: 7, NAME: "S", WEB_URL: "https://s.example", tax: 2 });
  expect(settings).not.toHaveProperty("school_name");
});

// `radii` has no `all` and `borders` isn't one of the converted scales, so both stay plain
// objects.
test("a theme scale becomes an array with named values", () => {
  const theme = setThemeConfig({
    sizes: { all: [1, 2], card: 9 },
    radii: { card: 1 },
    borders: { all: [3] },
  });
  // Spreading copies only the elements and leaves out the named value `card`, which is checked
  // separately.
  expect([...(theme.sizes as unknown as number[])]).toEqual([1, 2]);
  expect(theme.sizes.card).toBe(9);
  expect(theme).toMatchObject({ radii: { card: 1 }, borders: { all: [3] } });
});
