/*
 * Checks which addresses `isStatusPage` accepts, for a school with its own domain and for schools
 * under the shared domain.
 */
import { getCustomerConfig, replaceConfig } from "@/core/config-state";

// Replaces only `CLASSROOM_DOMAIN` and keeps the other build values.
jest.mock("@/platform/build", () => {
  const actual = jest.requireActual("@/platform/build");
  return { ...actual, buildValues: { ...actual.buildValues, CLASSROOM_DOMAIN: "classes.example" } };
});

import { isStatusPage } from "./statusPage";

beforeAll(() =>
  replaceConfig({ customerConfig: { ...getCustomerConfig(), WEB_URL: "https://lumen.school" } }),
);

// The refused rows cover plain http, the page's URL as a mere parameter, the domain as the start
// of another host, a different path and an address without a host.
test.each([
  ["https://lumen.school/learn/paymentStatusDisplay?receiptNumber=R1", true],
  ["https://school-7.classes.example/learn/paymentStatusDisplay", true],
  ["https://school.classes.example/learn/paymentStatusDisplay/?receiptNumber=R1", true],
  ["http://school.classes.example/learn/paymentStatusDisplay", false],
  ["https://pay.example/form?back=https://lumen.school/learn/paymentStatusDisplay", false],
  ["https://classes.example.evil.example/learn/paymentStatusDisplay", false],
  ["https://lumen.school/learn", false],
  ["about:blank", false],
])("%s is a status page: %s", (address, isEnd) => expect(isStatusPage(address)).toBe(isEnd));
