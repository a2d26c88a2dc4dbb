/*
 * Shows a plan that the learner already has as an outlined card with its picture, title and a
 * check mark. It adds the expiry date if the plan has one, and a press anywhere on the card calls
 * the handler of the parent.
 */
import { StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { formatDate } from "@/core/utils";
import { useTranslation } from "@/i18n";
import { CardBase } from "@/ui-mobile/cards";
import { Icon } from "@/ui-mobile/icons";
import { illustrationSize } from "@/ui-mobile/sizes";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import { Thumbnail } from "@/ui-mobile/thumbnails";
import type { Plan } from "./planFacts";

/**
 * All fields of a plan are optional. Without an image the card falls back to a named default
 * picture, and without an expiry date the whole line is left out.
 */
export function ActiveSubscriptionPlanCard({ plan, onPress }: { plan: Plan; onPress: () => void }) {
  const { t } = useTranslation("payment");
  const tintColor = useKittenTheme()["color-primary-500"];
  return (
    <CardBase appearance="outline" style={styles.card} onPress={onPress}>
      <Thumbnail source={plan.imageUrl || "featuregraphics"} width={illustrationSize.WIDTH} />
      <View style={styles.body}>
        <View style={styles.row}>
          <Text category="h6" style={styles.name}>
            {plan.title}
          </Text>
          <Icon name={iconConstants.check} style={{ height: 24, tintColor }} />
        </View>
        {plan.expiryDate ? (
          <Text category="p2" appearance="hint">
            {`${t("expiresOn")} ${formatDate(plan.expiryDate, "MMM D, YYYY")}`}
          </Text>
        ) : null}
      </View>
    </CardBase>
  );
}

/**
 * The card has no padding of its own, so that the picture reaches the edges. The body adds the
 * padding for the text instead.
 */
const styles = StyleSheet.create({
  card: { padding: 0, overflow: "hidden" },
  body: { padding: 16, gap: 4 },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  name: { flex: 1 },
});
