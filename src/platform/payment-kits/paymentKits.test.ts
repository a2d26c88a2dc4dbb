import { DeviceEventEmitter, NativeModules } from "react-native";
import { type CashfreeOrder, type KitError, paymentKits, type RazorpayOrder } from ".";

// The SDKs' own JavaScript runs. This mock replaces their native modules, `RazorpayModuleImpl.java` and
// `CashfreePgApiModule.java`. Both send their results as events. If the checkout can't open, they send no event.
const opens = { open: jest.fn(), doPayment: jest.fn(), setCallback: jest.fn(), removeCallback: jest.fn() };
Object.assign(NativeModules, { RNRazorpayCheckout: opens, CashfreePgApi: opens });
// Phone builds load the package through its file `src/index`.
jest.mock("react-native-cashfree-pg-sdk", () => require("react-native-cashfree-pg-sdk/src/index"));

const settle = () => new Promise((resolve) => setTimeout(resolve, 50));
const order = (id: string) => ({ order_id: id }) as RazorpayOrder;
const session = (orderId: string): CashfreeOrder => ({
  sessionId: `s-${orderId}`,
  orderId,
  isSandbox: true,
  theme: { color: "#112233", textColor: "#FFFFFF", secondaryTextColor: "#EEEEEE" },
});
/** Records the result of each payment, in the order in which the results arrive. */
function follow() {
  const ends: [string, unknown][] = [];
  const note = (name: string, payment: Promise<unknown>) =>
    payment.then(
      (answer) => ends.push([name, answer]),
      ({ code }: KitError) => ends.push([name, code]),
    );
  return { ends, note };
}

beforeAll(() => void jest.spyOn(console, "log").mockImplementation());

test("a result is reported to the latest payment, and not to one whose checkout never opened", async () => {
  const { ends, note } = follow();
  note("unopened", paymentKits.razorpay(order("1")));
  await settle();
  note("refused", paymentKits.razorpay(order("2")));
  await settle();
  DeviceEventEmitter.emit("Razorpay::PAYMENT_ERROR", { code: 0, description: "Payment cancelled" });
  await settle();
  note("paid", paymentKits.razorpay(order("3")));
  await settle();
  const receipt = { razorpay_payment_id: "pay_3", razorpay_order_id: "3" };
  DeviceEventEmitter.emit("Razorpay::PAYMENT_SUCCESS", receipt);
  await settle();
  expect(ends).toEqual([
    ["refused", 0],
    ["paid", receipt],
  ]);
});

test("Cashfree's checkout resolves to the order, or rejects with the error code", async () => {
  const { ends, note } = follow();
  note("paid", paymentKits.cashfree(session("4")));
  await settle();
  DeviceEventEmitter.emit("cfSuccess", "4");
  await settle();
  note("failed", paymentKits.cashfree(session("5")));
  await settle();
  const error = { status: "FAILED", message: "No", code: "payment_failed", type: "request_failed" };
  DeviceEventEmitter.emit("cfFailure", JSON.stringify({ error: JSON.stringify(error), orderID: "5" }));
  await settle();
  note("without a session", paymentKits.cashfree({ ...session("6"), sessionId: "" }));
  await settle();
  expect(ends).toEqual([
    ["paid", { orderId: "4" }],
    ["failed", "payment_failed"],
    ["without a session", undefined],
  ]);
});
