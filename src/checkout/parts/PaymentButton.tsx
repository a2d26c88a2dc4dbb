import { StyleSheet } from "react-native";
import { useTranslation } from "@/i18n";
import { BottomScreenActionBar } from "@/ui-mobile/cards";
import { useSnackbar } from "@/ui-mobile/overlay";
import { Button, Text } from "@/ui-mobile/text";

interface PaymentButtonProps {
  amountPayable: string;
  onPaymentStart: () => unknown;
  /** Else a press tells why not. */
  shouldAllowPayment?: boolean;
  paymentBlockMessage?: string;
  onBlocked?: () => void;
  isPaymentLoading: boolean;
  /** The purchase goes on in the browser. */
  shouldGoToWebPayment?: boolean;
}

/** The amount with the button that pays it. */
export function PaymentButton(props: PaymentButtonProps) {
  const { amountPayable, onPaymentStart, isPaymentLoading, shouldGoToWebPayment } = props;
  const { shouldAllowPayment = true, paymentBlockMessage = "" } = props;
  const { t } = useTranslation("payment");
  const [showSnackbar] = useSnackbar();
  const press = () => {
    if (shouldGoToWebPayment || shouldAllowPayment) return onPaymentStart();
    props.onBlocked?.();
    return showSnackbar(paymentBlockMessage);
  };
  const label = t(shouldGoToWebPayment ? "proceedToBuy" : "paySecurely").toUpperCase();
  return (
    <BottomScreenActionBar style={styles.bar}>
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
  // Stands below the form, so that nothing of it is covered. The button wraps where the whole amount needs its room.
  bar: { position: "relative", flexWrap: "wrap", gap: 12 },
  amount: { flexGrow: 1, flexShrink: 1 },
});
