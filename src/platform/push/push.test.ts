import { push } from ".";

const mockSystem = { isGranted: false, isAllowed: true, questions: 0 };
jest.mock("expo-notifications", () => {
  // What `NotificationPermissionsModule.kt` answers from Android 13 on.
  const answer = async () => ({
    expires: "never",
    status: mockSystem.isGranted ? "granted" : "denied",
    granted: mockSystem.isGranted,
    canAskAgain: true,
    android: { importance: 3, interruptionFilter: 1 },
  });
  const ask = () => {
    mockSystem.questions += 1;
    mockSystem.isGranted = mockSystem.isAllowed;
    return answer();
  };
  return { getPermissionsAsync: answer, requestPermissionsAsync: ask };
});

test("the learner is asked for notifications, and only they can allow them", async () => {
  expect([await push.isPermitted(), mockSystem.questions]).toEqual([false, 0]);
  expect([await push.requestPermission(), mockSystem.questions]).toEqual([true, 1]);
  expect(await push.isPermitted()).toBe(true);
  mockSystem.isAllowed = false;
  expect(await push.requestPermission()).toBe(false);
});
