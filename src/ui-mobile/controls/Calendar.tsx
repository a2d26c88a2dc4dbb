/*
 * Shows the days of a month, a page of years or the months of a year, and moves between these
 * views. Two pieces of state drive it: the open view and the day around which the view is built.
 * The arrows, the grids and the month view change that day through one function, which applies the
 * limits `min` and `max`. Choosing a month or a year only changes what is shown; the selected
 * `date` belongs to the caller.
 */
import { useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { renderSlot, type Slot } from "@/ui-mobile/text";
import { CalendarHeader } from "./CalendarHeader";
import { ChoiceGrid } from "./ChoiceGrid";
import { addMonths, clampDate, isInRange, monthNames } from "./days";
import { MonthView, type MonthViewProps } from "./MonthView";

export type CalendarView = "date" | "month" | "year";

export interface CalendarProps extends Omit<MonthViewProps, "shown" | "onShow"> {
  /**
   * The view that is open at first. It only sets the initial state, so a later change has no
   * effect on a mounted calendar.
   */
  startView?: CalendarView;
  /** Title above the days. The default is the month and the year. */
  title?: (date: Date) => string;
  /**
   * Drawn below whichever view is open.
   */
  renderFooter?: Slot;
  style?: StyleProp<ViewStyle>;
}

/** Height with six rows of weeks, the maximum for a month. */
export const CALENDAR_HEIGHT = 344;

/**
 * Number of years on one page of the year view. The arrows of that view move by the same number,
 * so they always turn a whole page.
 */
const YEARS = 12;
/**
 * The view that a press on the title opens. From the months it leads back to the years, and from
 * the years to the days.
 */
const nextView: Record<CalendarView, CalendarView> = { date: "year", month: "year", year: "date" };

const monthTitle = (date: Date) => `${monthNames[date.getMonth()]} ${date.getFullYear()}`;
/**
 * Pages start at multiples of 12, not at the shown year. For 2025 the remainder is 9, so the page
 * is 2016 – 2027, and it stays the same for each year on it.
 */
const firstYear = (date: Date) => date.getFullYear() - (date.getFullYear() % YEARS);

/**
 * The caller's title is used for the days only. The other two views have fixed titles.
 */
const titles = (title: (date: Date) => string): Record<CalendarView, (date: Date) => string> => ({
  date: title,
  month: (date) => String(date.getFullYear()),
  year: (date) => `${firstYear(date)} – ${firstYear(date) + YEARS - 1}`,
});

/** Number of months that one press on an arrow moves the calendar. */
const stride: Record<CalendarView, number> = { date: 1, month: 12, year: 12 * YEARS };

/**
 * Each month is tested by its first and last day. Day 0 of the next month is the last day of this
 * one, so the length of the month needn't be known. Without a `date`, no month is selected.
 */
const monthChoices = (shown: Date, date: Date | undefined, range: { min?: Date; max?: Date }) =>
  monthNames.map((name, month) => ({
    value: month,
    label: name.slice(0, 3),
    isSelected: date?.getFullYear() === shown.getFullYear() && date.getMonth() === month,
    isAllowed: isInRange(
      range,
      new Date(shown.getFullYear(), month, 1),
      new Date(shown.getFullYear(), month + 1, 0),
    ),
  }));

const yearChoices = (shown: Date, date: Date | undefined, range: { min?: Date; max?: Date }) =>
  Array.from({ length: YEARS }, (_, offset) => firstYear(shown) + offset).map((year) => ({
    value: year,
    label: String(year),
    isSelected: date?.getFullYear() === year,
    isAllowed: isInRange(range, new Date(year, 0, 1), new Date(year, 11, 31)),
  }));

/**
 * A calendar for choosing a day. Pressing the title opens a list of years, and choosing a year opens a list of months.
 */
export function Calendar(props: CalendarProps) {
  const { startView = "date", title = monthTitle, renderFooter, style, ...month } = props;
  const { date, min, max } = month;
  const range = { min, max };
  const [view, setView] = useState(startView);
  // The initial function runs on the first render only, so a new `date` from the caller doesn't
  // move a calendar that is already mounted.
  const [shown, setShown] = useState(() => clampDate(date ?? new Date(), range));
  const show = (day: Date) => setShown(clampDate(day, range));
  // Takes a distance in months from the shown day, not a target. If March 2024 is shown, choosing
  // May gives 4 - 2 = 2, and choosing 2027 gives 3 * 12 = 36. Then it opens the next view.
  const choose = (months: number, next: CalendarView) => {
    show(addMonths(shown, months));
    setView(next);
  };
  return (
    <View style={[styles.calendar, style]}>
      <CalendarHeader
        title={titles(title)[view](shown)}
        hint={view === "year" ? "Shows the days" : "Shows the years"}
        onTitle={() => setView(nextView[view])}
        onStep={(step) => show(addMonths(shown, step * stride[view]))}
      />
      {view === "date" && <MonthView {...month} shown={shown} onShow={show} />}
      {view === "month" && (
        <ChoiceGrid
          choices={monthChoices(shown, date, range)}
          onChoose={(value) => choose(value - shown.getMonth(), "date")}
        />
      )}
      {view === "year" && (
        <ChoiceGrid
          choices={yearChoices(shown, date, range)}
          onChoose={(value) => choose((value - shown.getFullYear()) * 12, "month")}
        />
      )}
      {renderSlot(renderFooter)}
    </View>
  );
}

const styles = StyleSheet.create({ calendar: { width: 304, padding: 12 } });
