/*
 * Draws a fixed list of steps that lead to an institute code, below a header with a back arrow.
 * The parent owns the flag that makes this view visible. The arrow and the device's back button
 * share one function, which passes the inverted flag to the parent's setter, and the parent then
 * shows the code form again.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { type IconName, iconConstants } from "@/assets";
import { Icon } from "@/ui-mobile/icons";
import { useBackHandler } from "@/ui-mobile/kit";
import { feedbackOf } from "@/ui-mobile/press";
import { Text } from "@/ui-mobile/text";
import { colors } from "./colors";

/**
 * The order here is the order on the screen. The titles also serve as React keys, so they must
 * differ from each other.
 */
const steps: { icon: IconName; title: string; description: string }[] = [
  {
    icon: iconConstants.alertCircular,
    title: "Go to your Institute's website",
    description: "Go to your institute’s website and log in or sign up.",
  },
  {
    icon: iconConstants.bell,
    title: "Click on ‘Get App’",
    description: 'Click on the "Get App" button on the home screen in the top navigation menu.',
  },
  {
    icon: "qrCode",
    title: "Follow steps to connect",
    description: "Use the provided Institute code or QR code to connect to the app.",
  },
];

/**
 * Draws a badge with the words beside it. A line below the badge leads to the next step, so the
 * last step has none: of three steps, those with index 0 and 1 get a line.
 */
const Step = ({
  step: { icon, title, description },
  isLast,
}: {
  step: (typeof steps)[0];
  isLast: boolean;
}) => (
  <View style={styles.step}>
    <View style={styles.rail}>
      <View style={styles.badge}>
        <Icon name={icon} style={styles.icon} />
      </View>
      {!isLast && <View style={styles.connector} />}
    </View>
    <View style={styles.words}>
      <Text category="s1">{title}</Text>
      <Text category="p2" appearance="hint">
        {description}
      </Text>
    </View>
  </View>
);

interface ShowMoreProps {
  isShowInfoModalEnable: boolean;
  setIsShowInfoModalEnabled: (isEnabled: boolean) => void;
}

/** Explains where a learner gets the institute's code. */
export function ShowMoreComponent({ isShowInfoModalEnable, setIsShowInfoModalEnabled }: ShowMoreProps) {
  // The parent mounts this view only while the flag is true, so in practice this passes false.
  const toggle = () => setIsShowInfoModalEnabled(!isShowInfoModalEnable);
  // Returning true marks the back press as handled. Otherwise the press would go on to its default
  // action, such as leaving the app.
  useBackHandler(() => {
    toggle();
    return true;
  });
  return (
    <View style={styles.area}>
      <View style={styles.header}>
        <Pressable
          role="button"
          accessibilityLabel="Go Back"
          style={(state) => [styles.back, feedbackOf(state)]}
          onPress={toggle}
        >
          <Icon name={iconConstants.arrowLeft} style={styles.arrow} />
        </Pressable>
        <Text category="s1" role="heading" style={styles.title}>
          Follow the steps to connect
        </Text>
      </View>
      <View style={styles.panel}>
        {steps.map((step, index) => (
          <Step key={step.title} step={step} isLast={index === steps.length - 1} />
        ))}
      </View>
    </View>
  );
}

/**
 * The rail and the badge share this width, which keeps the line centred below the badge. Half of
 * it, 20, as the radius makes the badge a circle.
 */
const BADGE = 40;

/**
 * A step is at least 100 high. The badge takes 40 and the line's margins 8, so the line is at
 * least 52 long.
 */
const styles = StyleSheet.create({
  area: { gap: 12 },
  header: { flexDirection: "row", alignItems: "center" },
  back: { width: 44, height: 44, marginLeft: -12, alignItems: "center", justifyContent: "center" },
  arrow: { height: 24, tintColor: colors.textWhite },
  title: { flex: 1 },
  panel: {
    padding: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.textWhite,
    backgroundColor: colors.backgroundColor2,
  },
  step: { minHeight: 100, flexDirection: "row", gap: 14 },
  rail: { width: BADGE, alignItems: "center" },
  badge: {
    width: BADGE,
    height: BADGE,
    borderRadius: BADGE / 2,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.backgroundColor1,
  },
  icon: { height: 20, tintColor: colors.textWhite },
  connector: { flex: 1, width: 2, marginVertical: 4, backgroundColor: colors.backgroundColor1 },
  words: { flex: 1, gap: 4 },
});
