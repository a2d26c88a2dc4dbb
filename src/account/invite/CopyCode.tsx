/*
 * Shows the learner's referral code on a card that copies the code when it is pressed anywhere,
 * and confirms this with a short toast.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { clipboard } from "@/platform/clipboard";
import { CardBase } from "@/ui-mobile/cards";
import { Icon } from "@/ui-mobile/icons";
import { positions, useToast } from "@/ui-mobile/overlay";
import { feedbackOf } from "@/ui-mobile/press";
import { Text } from "@/ui-mobile/text";

/**
 * Lives outside the component because none of the options depend on props or state, so renders
 * share one object.
 */
const notice = {
  position: positions.TOP,
  duration: 2000,
  shadow: false,
  animation: false,
  delay: 0,
  hideOnPress: true,
};

export function CopyCode({ referralCode }: { referralCode: string | number }) {
  const { t } = useTranslation("invite");
  const [showToast] = useToast();
  // The toast waits for the clipboard, so it can't announce a copy that is still running. If
  // copying rejects, no toast appears.
  const copy = async () => {
    // The code may be a number, but the clipboard is given text: 1234 is copied as "1234".
    await clipboard.copy(String(referralCode));
    showToast(t("copiedSuccefully"), notice);
  };
  return (
    <View style={styles.section}>
      <Text category="h6" role="heading">
        {t("yourReferralCode")}
      </Text>
      <CardBase>
        <Pressable role="button" onPress={copy} style={(state) => [styles.card, feedbackOf(state)]}>
          <Text category="h4" style={styles.code}>
            {referralCode}
          </Text>
          <View style={styles.row}>
            <Icon name={iconConstants.copy} />
            <Text category="c1" appearance="hint">
              {t("copyCode")}
            </Text>
          </View>
        </Pressable>
      </CardBase>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 8 },
  card: { alignItems: "center", gap: 8, paddingVertical: 8 },
  code: { letterSpacing: 6 },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
});
