/*
 * Shows a modal calendar in which a learner picks a day, then confirms it, cancels or returns to
 * the newest posts. It keeps no state: the highlighted day comes in through `date`, a tap in the
 * calendar reports the new day through `onChange`, and the caller must pass that day back in.
 * Confirming sends no date, so the caller uses the day it stored last. Both limits of the calendar
 * and the dot under today's number follow the time at school, not the clock of the device.
 */
import { ScrollView, StyleSheet, type TextStyle, useWindowDimensions, View } from "react-native";
import { timeAtSchool } from "@/core/utils";
import { useTranslation } from "@/i18n";
import { breakPoint } from "@/ui-mobile/action-bar";
import { Calendar } from "@/ui-mobile/fields";
import { Layout } from "@/ui-mobile/layout";
import { Divider } from "@/ui-mobile/loading";
import { Modal } from "@/ui-mobile/overlay";
import { Button, Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";

interface DatePickerProps {
  isOpen: boolean;
  date: Date;
  onChange: (date: Date) => void;
  onClose: () => void;
  /** Called when the learner wants to return to the newest posts. */
  onLive: () => void;
  /**
   * Called without a date. It confirms the day last reported through `onChange`.
   */
  onSelect: () => void;
}

const YEARS = 4;
/**
 * Share of the window height that the picker may take: a window 800 high allows 680. Beyond that,
 * the scroll area shrinks.
 */
const LARGEST_SHARE = 0.85;

function Day({ date, label }: { date: Date; label: TextStyle }) {
  const backgroundColor = useKittenTheme()["color-success-500"];
  // `toDateString` drops the time of day, so two moments on the same calendar day are equal.
  const isToday = date.toDateString() === new Date(timeAtSchool()).toDateString();
  return (
    <View style={styles.day}>
      <Text category="p2" style={label}>
        {date.getDate()}
      </Text>
      {isToday && <View style={[styles.today, { backgroundColor }]} />}
    </View>
  );
}

export function DatePicker({ isOpen, date, onChange, onClose, onLive, onSelect }: DatePickerProps) {
  const { t } = useTranslation("newsfeed");
  const { width, height } = useWindowDimensions();
  const max = new Date(timeAtSchool());
  // Midnight on the same day four years earlier: 10 May 2025 gives 10 May 2021. It is derived from
  // `max`, so both limits move together.
  const min = new Date(max.getFullYear() - YEARS, max.getMonth(), max.getDate());
  return (
    <Modal
      aria-label={t("jumpToDate")}
      visible={isOpen}
      onClose={onClose}
      onBackdropPress={onClose}
      style={styles.middle}
    >
      {/* In a low window, the calendar scrolls and the buttons stay visible. */}
      <Layout level="1" style={[styles.picker, { maxHeight: height * LARGEST_SHARE }]}>
        <ScrollView nestedScrollEnabled style={styles.days}>
          <Calendar
            date={date}
            min={min}
            max={max}
            onSelect={onChange}
            renderDay={(day, _, label) => <Day date={day.date} label={label} />}
            style={width >= breakPoint.TABLET ? { width: width / 2 } : undefined}
          />
        </ScrollView>
        <Divider variant="full-bleed" />
        <View style={styles.actions}>
          <Button appearance="ghost" size="small" onPress={onLive}>
            {t("liveView")}
          </Button>
          <View style={styles.answers}>
            <Button appearance="ghost" status="basic" size="small" onPress={onClose}>
              {t("account:cancel").toUpperCase()}
            </Button>
            <Button size="small" onPress={onSelect}>
              {t("select").toUpperCase()}
            </Button>
          </View>
        </View>
      </Layout>
    </Modal>
  );
}

const styles = StyleSheet.create({
  middle: { justifyContent: "center" },
  picker: { borderRadius: 12, padding: 8, alignSelf: "center" },
  days: { flexGrow: 0, flexShrink: 1 },
  actions: { flexDirection: "row", justifyContent: "space-between", paddingTop: 8 },
  answers: { flexDirection: "row", gap: 4 },
  day: { alignItems: "center", justifyContent: "center" },
  today: { position: "absolute", bottom: -6, width: 4, height: 4, borderRadius: 4 },
});
