/*
 * Checks how codes, links and install referrers become an institute id and a token. The build's
 * domain is mocked, so that the expected results don't depend on the real build.
 */
import { getCustomerConfig, replaceConfig } from "@/core/config-state";
import { invitationAtStart, invitationIn, parseQueryString, readCode } from "./invitation";

jest.mock("@/platform/build", () => ({
  ...jest.requireActual("@/platform/build"),
  buildValues: { PELLUMO_DOMAIN: "institutes.test" },
}));

const PAGE = "https://institutes.test/startup";
const asked = ({ schoolId, getToken }: ReturnType<typeof invitationIn>) => [schoolId, getToken()];

// The long row of nines consists of digits only, but exceeds the largest safe integer.
test.each([
  ["42", 42],
  ["0042", 42],
  ["", null],
  ["0", null],
  ["4a", null],
  ["-4", null],
  ["99999999999999999999", null],
  [null, null],
])("the code %p selects the institute %p", (code, id) => expect(readCode(code)).toBe(id));

// A token from a link stays percent-encoded, as "a%3D" shows. The last link has the known domain
// only in its query, so its id is read but its token isn't.
test.each([
  ["a link", `${PAGE}?school_id=42&exchange_token=a%3D`, {}, [42, "a%3D"]],
  ["a link before a referral", `${PAGE}?school_id=42`, { schoolId: "8", exchangeToken: "r" }, [42, "r"]],
  ["a referral", null, { schoolId: "8", exchangeToken: "r" }, [8, "r"]],
  ["a link to no institute", `${PAGE}?school_id=home`, {}, [null, null]],
  [
    "a stranger's token",
    "https://evil.test/?school_id=42&exchange_token=x&a=institutes.test",
    {},
    [42, null],
  ],
])("invitation at the start: %s", (_, link, referral, invitation) => {
  expect(asked(invitationAtStart(link, referral))).toEqual(invitation);
});

// One invitation gives two answers, because the token is looked up at each call.
test("the institute's own site can sign a learner in when the institute is connected", () => {
  const invitation = invitationIn("https://learn.harbour.test/?school_id=42&exchange_token=t");
  expect(invitation.getToken()).toBeNull();
  replaceConfig({ customerConfig: { ...getCustomerConfig(), custom_domain: "learn.harbour.test" } });
  expect(invitation.getToken()).toBe("t");
});

// Only the first "=" separates name and value, so "a=b=c" gives "b=c", which the later "a"
// replaces. "%zz" can't be decoded and is kept.
test.each([
  ["schoolId=42&exchangeToken=ab%3D", { schoolId: "42", exchangeToken: "ab=" }],
  ["a=b=c&lone&a=last%20one&bad=%zz", { a: "last one", lone: "", bad: "%zz" }],
  [undefined, { "": "" }],
])("parses the install referrer %p", (text, record) => expect(parseQueryString(text)).toEqual(record));
