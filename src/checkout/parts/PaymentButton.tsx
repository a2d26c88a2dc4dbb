/*
 * Shows the payable amount together with the button that starts the payment. A press either calls
 * `onPaymentStart` or, if payment is blocked, reports the block and shows a message. While a
 * payment is loading, the button is disabled and its label changes.
 */
import { StyleSheet } from "react-native";
import { useTranslation } from "@/i18n";
import { BottomScreenActionBar } from "@/ui-mobile/cards";
import { useSnackbar } from "@/ui-mobile/overlay";
import { Button, Text } from "@/ui-mobile/text";

interface PaymentButtonProps {
  amountPayable: string;
  onPaymentStart: () => unknown;
  /** If false, a tap shows `paymentBlockMessage` instead of paying. */
  shouldAllowPayment?: boolean;
  paymentBlockMessage?: string;
  /**
   * Runs on a blocked press, just before the message appears.
   */
  onBlocked?: () => void;
  isPaymentLoading: boolean;
  /** True if the purchase continues in the browser. */
  shouldGoToWebPayment?: boolean;
}

export function PaymentButton(props: PaymentButtonProps) {
  const { amountPayable, onPaymentStart, isPaymentLoading, shouldGoToWebPayment } = props;
  const { shouldAllowPayment = true, paymentBlockMessage = "" } = props;
  const { t } = useTranslation("payment");
  const [showSnackbar] = useSnackbar();
  const press = () => {
    // A purchase that continues in the browser skips the block, so `shouldAllowPayment: false` has
    // no effect on it.
    if (shouldGoToWebPayment || shouldAllowPayment) return onPaymentStart();
    props.onBlocked?.();
    return showSnackbar(paymentBlockMessage);
  };
  const label = t(shouldGoToWebPayment ? "proceedToBuy" : "paySecurely").toUpperCase();
  return (
    <BottomScreenActionBar>
      <Text category="h6" style={styles.amount}>
        {amountPayable}
      </Text>
      <Button
        size="small"
        disabled={isPaymentLoading}
        text={isPaymentLoading ? t("paymentLoading") : label}
        onPress={press}
      />
    </BottomScreenActionBar>
  );
}

const styles = StyleSheet.create({
  amount: { flexGrow: 1, flexShrink: 1 },
});
