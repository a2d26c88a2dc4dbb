import type { KitError, PaymentKits } from "./contract";

const MAIN_TEXT = "#000000";

export const payWithCashfree: PaymentKits["cashfree"] = async ({ sessionId, orderId, isSandbox, theme }) => {
  // The SDK's native code crashes if the order has no session.
  if (!sessionId || !orderId) throw { message: "The payment has no session" } satisfies KitError;
  const { CFPaymentGatewayService } = await import("react-native-cashfree-pg-sdk");
  const { CFDropCheckoutPayment, CFEnvironment, CFSession, CFThemeBuilder } = await import(
    "cashfree-pg-api-contract"
  );
  const environment = isSandbox ? CFEnvironment.SANDBOX : CFEnvironment.PRODUCTION;
  const colours = new CFThemeBuilder()
    .setNavigationBarBackgroundColor(theme.color)
    .setButtonBackgroundColor(theme.color)
    .setNavigationBarTextColor(theme.textColor)
    .setButtonTextColor(theme.textColor)
    .setPrimaryTextColor(MAIN_TEXT)
    .setSecondaryTextColor(theme.secondaryTextColor)
    .build();
  const session = new CFSession(sessionId, orderId, environment);
  return new Promise<{ orderId: string }>((resolve, reject) => {
    CFPaymentGatewayService.setCallback({
      onVerify: (paid) => resolve({ orderId: paid }),
      onError: (error) => reject({ code: error.getCode(), message: error.getMessage() } satisfies KitError),
    });
    CFPaymentGatewayService.doPayment(new CFDropCheckoutPayment(session, null, colours));
  }).finally(() => CFPaymentGatewayService.removeCallback());
};
