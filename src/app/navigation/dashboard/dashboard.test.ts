/*
 * Checks the rules behind the drawer's entries and the order in which leaving an institute deletes
 * data. The first three tests are tables: each row passes part of a school's configuration to one
 * function and compares the boolean it returns. The last test writes to the shared storage and
 * configuration and then looks at what is left in both.
 */
import { isReferralCodeRequired } from "@/account";
import { type CustomerConfig, getCustomerConfig } from "@/core/config";
import { persist, storage } from "@/core/storage";
import { getSegmentStatus, isAffiliationEnabled } from "./drawerRules";
import { onPellumoSwitchInstitute } from "./switchInstitute";

/**
 * Both flags are on here, so in the table below the result depends on the other input. The text
 * "null" is valid JSON without settings and gives false through optional chaining.
 */
const choice = '{"allow_learner_selection":true,"learner_segment_enabled":true}';

test.each<[Partial<CustomerConfig>, boolean]>([
  [{ segment_enabled: true, learner_segment: choice }, true],
  [{ segment_enabled: false, learner_segment: choice }, false],
  [{ segment_enabled: true, learner_segment: '{"allow_learner_selection":true}' }, false],
  [{ segment_enabled: true, learner_segment: "{" }, false],
  [{ segment_enabled: true, learner_segment: "null" }, false],
])("with %j, learners can change their segment: %s", (school, isOn) => {
  // The row with "{" makes `JSON.parse` throw, which `getSegmentStatus` logs before it returns
  // false.
  jest.spyOn(console, "log").mockImplementation();
  expect(getSegmentStatus(school)).toBe(isOn);
});

test.each<[Partial<CustomerConfig>, boolean]>([
  [{ is_wallet_enabled: true, PAYMENT_TYPE: 1 }, true],
  [{ is_wallet_enabled: true, PAYMENT_TYPE: 0 }, false],
  [{ is_wallet_enabled: false, PAYMENT_TYPE: 1 }, false],
])("with %j, invitations are rewarded: %s", (school, isOn) => {
  expect(isReferralCodeRequired(school)).toBe(isOn);
});

// Private access follows the learner's own status, public access ignores it, and a missing or
// disabled programme is hidden even from affiliates.
test.each<[CustomerConfig["affiliate_marketing"], boolean, boolean]>([
  [{ is_enabled: true, access_type: "private_access" }, true, true],
  [{ is_enabled: true, access_type: "private_access" }, false, false],
  [{ is_enabled: true, access_type: "public_access" }, false, true],
  [{ is_enabled: false, access_type: "public_access" }, true, false],
  [null, true, false],
])(
  "with the affiliate programme %j and a learner who is an affiliate (%s), the programme is shown: %s",
  (affiliate_marketing, isAffiliate, isOn) => {
    expect(isAffiliationEnabled({ affiliate_marketing }, isAffiliate)).toBe(isOn);
  },
);

test("leaving an institute deletes everything except for the flag that the install referrer was read", async () => {
  persist.setValue("playStoreReferral", true);
  persist.setValue("courses", [1], 52);
  const steps: string[] = [];
  // Notes the number of stored records at the moment of the call, which shows when the storage is
  // cleared relative to the steps.
  const step = (name: string) => async () =>
    void steps.push(`${name}, ${storage.getAllKeys().length} records`);
  getCustomerConfig().SCHOOL_ID = 42;
  await onPellumoSwitchInstitute({
    isUserLoggedIn: true,
    doSignoutUser: step("sign out"),
    doRemoveLocalSegment: step("segment"),
    doClearCache: step("cache"),
    doResetAuthState: step("reset"),
  });
  // Both records survive until the cache step is done. The storage is then cleared and the flag
  // written back, so the reset finds one record. The sign-out is not awaited, but it still comes
  // first because its step runs synchronously when called.
  expect(steps).toEqual([
    "sign out, 2 records",
    "segment, 2 records",
    "cache, 2 records",
    "reset, 1 records",
  ]);
  expect(await persist.getValue("playStoreReferral")).toBe(true);
  expect(getCustomerConfig().SCHOOL_ID).not.toBe(42);
});
