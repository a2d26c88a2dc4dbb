import { StyleSheet, View } from "react-native";
import { useTranslation } from "@/i18n";
import { BusySign } from "@/ui-mobile/loading";
import { Button, Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import type { OtpConfirmData } from "./models";
import { countdownText, useCodeWait } from "./useCodeWait";

interface CodeBarProps {
  data: OtpConfirmData;
  /** True while the typed code is too short. */
  isBlocked: boolean;
  onResend: () => void;
  onVerify: () => void;
}

/**
 * After this number of one-time codes, the button for requesting another code is hidden. If the school allows
 * fewer codes, the button is disabled earlier.
 */
const MOST_CODES = 4;

function VerifyButton({ data, isBlocked, onVerify }: CodeBarProps) {
  const { t } = useTranslation("account");
  const color = useKittenTheme()["color-primary-500"];
  const text = t("verifyOtp").toUpperCase();
  return (
    <Button
      accessibilityLabel={text}
      aria-busy={data.isVerifying}
      disabled={isBlocked || data.isUnderWay}
      onPress={onVerify}
    >
      {data.isVerifying ? () => <BusySign size="small" color={color} /> : text}
    </Button>
  );
}

/** Shows the time until another code can be requested, and the buttons to request and to verify a code. */
export function CodeBar(props: CodeBarProps) {
  const { data, onResend } = props;
  const { t } = useTranslation("account");
  const { left, restart } = useCodeWait();
  const { otpResendCount, isOtpResendTimerAllowed, shouldOtpResendCount } = data;
  const resend = () => {
    if (isOtpResendTimerAllowed) restart();
    onResend();
  };
  return (
    <View style={styles.bar}>
      <Text appearance={left === 0 ? "hint" : "default"}>{countdownText(left)}</Text>
      <View style={styles.buttons}>
        {otpResendCount < MOST_CODES && left === 0 && (
          <Button
            size="small"
            appearance="ghost"
            text={data.isNextByCall ? t("getOtpViaCall") : t("resend")}
            disabled={!shouldOtpResendCount || data.isUnderWay}
            onPress={resend}
          />
        )}
        <VerifyButton {...props} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  buttons: { flexDirection: "row", alignItems: "center", gap: 8 },
});
