import { type ReactNode, type RefObject, useEffect, useRef } from "react";
import { Pressable, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { feedbackOf, onKeys } from "@/ui-mobile/press";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import { cellStyles, DAY_SIZE } from "./calendarStyles";
import { addDays, isInRange, isSameDay, type Range, spokenDay, weekdayNames, weeksOf } from "./days";

export interface MonthViewProps extends Range {
  /** The day that the keyboard can focus. The calendar shows the month of this day. */
  shown: Date;
  date?: Date;
  /** Renders a day in place of its plain number. */
  renderDay?: (info: { date: Date }, style: ViewStyle, label: TextStyle) => ReactNode;
  /** Days for which this returns false can't be selected. */
  filter?: (date: Date) => boolean;
  /** Whether days of the previous and the next month are shown. */
  boundingMonth?: boolean;
  onSelect: (date: Date) => void;
  onShow: (date: Date) => void;
}

const dayKeys: Record<string, number> = { ArrowLeft: -1, ArrowRight: 1, ArrowUp: -7, ArrowDown: 7 };

interface DayProps extends MonthViewProps {
  day: Date;
  /** `moved.current` is true if the keyboard's focus must move to the day in `shown`. */
  moved: RefObject<boolean>;
}

function Day({
  day,
  moved,
  shown,
  date,
  min,
  max,
  filter,
  boundingMonth = true,
  renderDay,
  onSelect,
}: DayProps) {
  const isOutside = day.getMonth() !== shown.getMonth();
  const isAllowed = isInRange({ min, max }, day) && (filter?.(day) ?? true);
  const isSelected = isSameDay(date, day);
  const isShown = isSameDay(shown, day);
  const styles = cellStyles(
    useKittenTheme(),
    isSelected,
    isSameDay(new Date(), day),
    isOutside || !isAllowed,
  );
  const view = useRef<View>(null);
  useEffect(() => {
    if (!isShown || !moved.current) return;
    moved.current = false;
    queueMicrotask(() => view.current?.focus());
  }, [isShown, moved]);
  if (isOutside && !boundingMonth) return <View style={styles.day} />;
  return (
    <Pressable
      ref={view}
      role="button"
      accessibilityLabel={spokenDay(day)}
      // Phones read `aria-selected`, browsers read `aria-pressed`.
      aria-selected={isSelected}
      aria-pressed={isSelected}
      tabIndex={isShown ? 0 : -1}
      disabled={!isAllowed}
      style={(state) => [styles.day, feedbackOf(state)]}
      onPress={() => onSelect(day)}
    >
      {renderDay ? (
        renderDay({ date: day }, styles.day, styles.label)
      ) : (
        <Text category="p2" style={styles.label}>
          {day.getDate()}
        </Text>
      )}
    </Pressable>
  );
}

/** The days of a month; the arrow keys move by day and week. */
export function MonthView(props: MonthViewProps) {
  const { shown, onShow } = props;
  const moved = useRef(true);
  const keys = onKeys((key) => {
    if (!(key in dayKeys)) return false;
    moved.current = true;
    onShow(addDays(shown, dayKeys[key]));
    return true;
  });
  return (
    <View {...keys}>
      <View style={styles.week}>
        {weekdayNames.map((name) => (
          <Text key={name} category="c1" appearance="hint" accessibilityLabel={name} style={styles.weekday}>
            {name.slice(0, 2)}
          </Text>
        ))}
      </View>
      {weeksOf(shown).map((week) => (
        <View key={week[0].getTime()} style={styles.week}>
          {week.map((day) => (
            <Day key={day.getTime()} {...props} day={day} moved={moved} />
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  week: { flexDirection: "row", justifyContent: "space-between" },
  weekday: { width: DAY_SIZE, textAlign: "center", paddingVertical: 6 },
});
