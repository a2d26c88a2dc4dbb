import { type DimensionValue, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { getMappedStatusForSpinner, type StatusInput, Text } from "@/ui-mobile/text";
import { useKittenTheme, useTavoroCtx, useTheme } from "@/ui-mobile/theme";

export interface ProgressBarProps {
  /** From 0 to 100. With a higher value, the bar is longer than its track. */
  percentage?: number;
  status?: StatusInput;
  /** Status of the bar at exactly 100 percent. */
  statusForCompletion?: StatusInput;
  supportText?: string;
  /** Screen reader label of the bar. By default, it is the support text. */
  name?: string;
  supportTextAlignment?: "bottom" | "left" | (string & {});
  style?: StyleProp<ViewStyle>;
}

const lengthOf = (percentage: unknown): DimensionValue => {
  const share = Number(percentage);
  return Number.isFinite(share) ? `${share}%` : "0%";
};

export function ProgressBar(props: ProgressBarProps) {
  const { percentage, status = "primary", statusForCompletion = status, style } = props;
  const { supportText = "", supportTextAlignment = "bottom", name = supportText } = props;
  const colors = useKittenTheme();
  const { isDarkMode } = useTavoroCtx();
  const { theme, sx } = useTheme();
  const fillStatus = percentage === 100 ? statusForCompletion : status;
  const track = {
    // In light mode, the track is translucent, because an opaque pale grey can be the same as the background colour.
    backgroundColor: colors[isDarkMode ? "color-basic-700" : "color-basic-transparent-300"],
    ...sx({ borderRadius: theme.radii.smallComponent }),
  };
  const fill = {
    width: lengthOf(percentage),
    backgroundColor: colors[getMappedStatusForSpinner(fillStatus)],
    borderRadius: theme.progressBar?.borderRadius ?? 1,
  };
  return (
    <View style={[styles.bar, style]}>
      <View style={styles.row}>
        {supportTextAlignment === "left" && (
          <Text category="c2" style={sx({ marginRight: 2 })}>
            {supportText}
          </Text>
        )}
        <View
          accessible
          role="progressbar"
          aria-label={name}
          aria-valuemin={0}
          aria-valuemax={100}
          aria-valuenow={Number(percentage) || 0}
          style={[styles.track, track]}
        >
          <View style={[styles.fill, fill]} />
        </View>
      </View>
      {supportTextAlignment === "bottom" && (
        <Text category="c1" style={sx({ marginTop: 2 })}>
          {supportText}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { width: "100%" },
  row: { flexDirection: "row", alignItems: "center" },
  track: { flex: 1, height: 4 },
  fill: { height: 4 },
});
