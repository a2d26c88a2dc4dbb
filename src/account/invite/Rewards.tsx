/*
 * Displays what the learner has gained from invitations: a card with the credits earned, and a
 * line with the number of friends who joined. Both components take their number as a prop and show
 * 0 when it is missing.
 */
import { StyleSheet, View } from "react-native";
import { assets, iconConstants } from "@/assets";
import { capitaliseWords } from "@/core/utils";
import { useTranslation } from "@/i18n";
import { CardBase } from "@/ui-mobile/cards";
import { Icon } from "@/ui-mobile/icons";
import { Image } from "@/ui-mobile/images";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import type { ReferralData } from "../models";

/**
 * The prop is optional because the referral data can be incomplete. `??` replaces only null and
 * undefined.
 */
export function TotalRewards({ creditsEarned }: Pick<Partial<ReferralData>, "creditsEarned">) {
  const { t } = useTranslation("invite");
  // The colour depends on the current theme, so it is read during rendering and merged with the
  // static `gift` style, which sets only the border's width and the padding.
  const borderRightColor = useKittenTheme()["border-basic-color-2"];
  return (
    <View style={styles.section}>
      <Text category="h6" role="heading">
        {capitaliseWords(t("totalRewards"))}
      </Text>
      <CardBase>
        <View style={styles.row}>
          <View style={[styles.gift, { borderRightColor }]}>
            <Image source={{ uri: assets.images.gift }} style={styles.picture} resizeMode="contain" />
          </View>
          <Text category="h1" style={styles.credits}>
            {creditsEarned ?? 0}
          </Text>
        </View>
      </CardBase>
    </View>
  );
}

/**
 * With 3 referrals the line reads "3 " followed by the translated words, and with no value it
 * starts with "0 ".
 */
export function InvitationsReport({ numberOfReferrals }: Pick<Partial<ReferralData>, "numberOfReferrals">) {
  const { t } = useTranslation("invite");
  return (
    <View style={styles.row}>
      <Icon name={iconConstants.peopleGroup} pack="icons" />
      <Text style={styles.friends}>{`${numberOfReferrals ?? 0} ${t("totalInvited")}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 8 },
  row: { flexDirection: "row", alignItems: "center" },
  gift: { borderRightWidth: 1, paddingRight: 16 },
  picture: { width: 72, height: 72 },
  credits: { flex: 1, textAlign: "center" },
  friends: { marginLeft: 8 },
});
