import { Pressable, StyleSheet, View } from "react-native";
import { builtKey, useTranslation } from "@/i18n";
import { feedbackOf } from "@/ui-mobile/press";
import { Badge } from "@/ui-mobile/pricing";
import { Text } from "@/ui-mobile/text";
import { useTheme } from "@/ui-mobile/theme";
import type { ContentConfig } from "./models";

/**
 * How far the link's touch area extends beyond its text. It extends less vertically, so that it doesn't overlap the
 * cards.
 */
const reach = { left: 48, right: 48, top: 12, bottom: 12 };

function ViewAllLink({ onPress }: { onPress: () => unknown }) {
  const { t } = useTranslation("product");
  return (
    <Pressable role="link" hitSlop={reach} onPress={() => onPress()} style={feedbackOf}>
      <Text category="p2" status="primary">
        {t("viewAll")}
      </Text>
    </Pressable>
  );
}

/** Translates a header that is a translation key. Any other header is returned as it is. */
export function useHeaderText(header = ""): string {
  const { t } = useTranslation("common");
  const common = t(builtKey(header));
  return common === header ? t(builtKey(`product:${header}`)) : common;
}

interface EndProps {
  config: ContentConfig;
  /** The number of all products, including those that the list doesn't show. */
  count: number;
  onViewAll: () => unknown;
}

/**
 * Whether the "View All" link is shown at `place`. The link is only needed if there are more products than the list
 * shows.
 */
const hasLink = ({ config, count }: EndProps, place: "header" | "footer") =>
  config.viewAllLocation === place && count > (config.numberOfCards ?? Number.POSITIVE_INFINITY);

interface EntryHeaderProps extends EndProps {
  /** Whether the cards below extend to the edges of the screen. */
  isAboveStrip?: boolean;
}

/** The row above a list, with its title. */
export function EntryHeader(props: EntryHeaderProps) {
  const { config, count, isAboveStrip, onViewAll } = props;
  const { sx } = useTheme();
  const title = useHeaderText(config.header);
  if (!config.header) return null;
  return (
    <View
      style={[styles.row, sx({ paddingHorizontal: isAboveStrip ? 4 : 2, paddingTop: 4, paddingBottom: 2 })]}
    >
      <View style={styles.title}>
        <Text category="h6" role="heading" numberOfLines={2} style={styles.words}>
          {title}
        </Text>
        {config.showCount && (
          <View style={sx({ marginLeft: 2 })}>
            <Badge size="tiny" category="label" value={count} />
          </View>
        )}
      </View>
      {hasLink(props, "header") && <ViewAllLink onPress={onViewAll} />}
    </View>
  );
}

/** The link below a list that shows only some of its products. */
export function EntryFooter(props: EndProps) {
  const { sx } = useTheme();
  if (!hasLink(props, "footer")) return null;
  return (
    <View style={[styles.centred, sx({ padding: 4 })]}>
      <ViewAllLink onPress={props.onViewAll} />
    </View>
  );
}

interface SectionHeaderProps extends EndProps {
  title: string;
}

/** The row above a section: its title and, if `showCount` is set, the number of products. */
export function SectionHeader(props: SectionHeaderProps) {
  const { sx } = useTheme();
  const { title, config, count } = props;
  return (
    <View style={[styles.row, sx({ paddingHorizontal: 2, paddingTop: 3, paddingBottom: 1 })]}>
      <Text category="s1" role="heading" level={3} style={styles.words}>
        {config.showCount ? `${title} (${count})` : title}
      </Text>
      {hasLink(props, "header") && <ViewAllLink onPress={props.onViewAll} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  title: { flex: 1, flexDirection: "row", alignItems: "center" },
  words: { flexShrink: 1 },
  centred: { alignItems: "center" },
});
