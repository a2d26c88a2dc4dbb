/*
 * Shows a coloured card that greets the learner and offers the school's phone numbers as links for
 * calling. Two faint circles lie behind the text, and the card's rounded frame cuts them off.
 * Without showHeader nothing is drawn.
 */
import { Pressable, StyleSheet, View } from "react-native";
import type { CustomerConfig } from "@/core/config";
import { builtKey, useTranslation } from "@/i18n";
import { Icon } from "@/ui-mobile/icons";
import { openContact } from "@/ui-mobile/overlay";
import { feedbackOf, slopFor } from "@/ui-mobile/press";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";

export interface HeroHeaderProps {
  showHeader?: boolean;
  sharedUserName?: string | null;
  customerConfig: Pick<CustomerConfig, "MOBILE_NO" | "SUPPORT_MOBILE">;
}

/**
 * The size from which slopFor works out the hitSlop of a phone link.
 */
const LINE = 24;

function Phone({ phone, color }: { phone: string; color: string }) {
  return (
    <Pressable
      role="link"
      hitSlop={slopFor(LINE)}
      style={feedbackOf}
      onPress={() => void openContact(`tel:${phone}`)}
    >
      <Text category="s1" style={{ color }}>
        {phone}
      </Text>
    </Pressable>
  );
}

/** Two transparent circles as a background, in the school's colour. */
const Ground = ({ color }: { color: string }) => (
  <View aria-hidden style={styles.ground}>
    <View style={[styles.disc, styles.upper, { backgroundColor: color }]} />
    <View style={[styles.disc, styles.lower, { backgroundColor: color }]} />
  </View>
);

/** A greeting with the school's phone numbers. */
export function HeroHeader({ showHeader, sharedUserName, customerConfig }: HeroHeaderProps) {
  const { t } = useTranslation();
  const { sx } = useTheme();
  const colors = useKittenTheme();
  // This has to come after the hooks, because React needs the same hooks in each render, even when
  // showHeader changes.
  if (!showHeader) return null;
  const color = colors["label-primary-color"];
  // Empty numbers are left out here, and the Set below removes a repeated one, so the keys stay
  // unique. If both fields hold the same number, one link is shown; if both are empty, only the
  // text and the icon remain.
  const phones = [customerConfig.MOBILE_NO, customerConfig.SUPPORT_MOBILE].filter(Boolean) as string[];
  const frame = sx({ padding: 4, marginHorizontal: 3, marginVertical: 2, borderRadius: 12 });
  return (
    <View style={[styles.clip, frame, { backgroundColor: colors["fill-primary-color"] }]}>
      <Ground color={color} />
      <Text category="h5" numberOfLines={2} style={{ color }}>
        {`${[t("Hi"), sharedUserName].filter(Boolean).join(" ")},`}
      </Text>
      <Text category="p1" style={[{ color }, sx({ marginTop: 1 })]}>
        {t(builtKey("For any queries please call us at"))}
      </Text>
      <View style={[styles.phones, sx({ marginTop: 3 })]}>
        <Icon name="callIcon" style={{ width: 20, height: 20, tintColor: color }} />
        {[...new Set(phones)].map((phone) => (
          <Phone key={phone} phone={phone} color={color} />
        ))}
      </View>
    </View>
  );
}

/**
 * A disc is round because its radius of 90 is half its width of 180. The upper one starts 90 above
 * the card, so at most its lower half shows; the lower one reaches 130 below the card, which
 * leaves 50 of its height. With pointerEvents off, the circles don't catch presses.
 */
const styles = StyleSheet.create({
  clip: { overflow: "hidden" },
  ground: { ...StyleSheet.absoluteFill, opacity: 0.08, pointerEvents: "none" },
  disc: { position: "absolute", width: 180, height: 180, borderRadius: 90 },
  upper: { top: -90, right: -30 },
  lower: { bottom: -130, right: 70 },
  phones: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: 16, rowGap: 12 },
});
