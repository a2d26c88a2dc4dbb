import * as kit from ".";

test("two-way tables also return the name for a number, and undefined for an unknown one", () => {
  expect([30, 32, 3].map((id) => kit.PaymentGatewayId[id])).toEqual([
    "TAVORO_PAYMENT_GATEWAY",
    undefined,
    undefined,
  ]);
  expect(kit.AddressBundleState[kit.AddressBundleState.VERIFY_GSTIN]).toBe("VERIFY_GSTIN");
  expect(kit.mockTestStatus[100]).toBe("INVALID");
  expect(kit.MockTestStatus).not.toHaveProperty("100");
});
