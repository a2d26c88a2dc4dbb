/*
 * Forms the bar at the bottom of the settings, with the sign-out button and, if the school has
 * one, a link to its privacy policy. Without an address, the whole sentence about the policy is
 * left out.
 */
import { StyleSheet } from "react-native";
import { openExternal } from "@/core/links";
import { useAppStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { useCall } from "@/ui-mobile/calls";
import { BottomScreenActionBar } from "@/ui-mobile/cards";
import { Button, Text } from "@/ui-mobile/text";

function PrivacyPolicy({ address }: { address: string }) {
  const { t } = useTranslation("account");
  return (
    <Text category="c1" style={styles.policy}>
      {t("privacyPolicies")}
      <Text category="c1" status="primary" role="link" onPress={() => void openExternal(address)}>
        {t("policy")}
      </Text>
    </Text>
  );
}

export function Leaving({ privacyPolicy }: { privacyPolicy?: string }) {
  const { t } = useTranslation("account");
  const store = useAppStore();
  // `isLoading` disables the button while signing out, so a second tap can't start the call again.
  const { isLoading, start } = useCall(() => store.doSignoutUser());
  return (
    <BottomScreenActionBar stacked>
      {privacyPolicy ? <PrivacyPolicy address={privacyPolicy} /> : null}
      <Button status="error" text={t("signout")} disabled={isLoading} onPress={start} />
    </BottomScreenActionBar>
  );
}

/**
 * Centres the sentence together with its link, which is nested in the same text.
 */
const styles = StyleSheet.create({ policy: { textAlign: "center" } });
