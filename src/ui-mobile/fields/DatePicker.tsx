/*
 * Turns the calendar control into a form field with a label, a caption, a themed frame and a held
 * date. Choosing a day and calling `setValue` share one path, which stores the date and then
 * reports it to `onDateChangeCallback`. A changed default and `removeAll` write to the held date
 * directly, without a report.
 */
import type { ReactNode, Ref } from "react";
import { type StyleProp, type TextStyle, View } from "react-native";
import type { IconName } from "@/assets";
import { type TimeValue, toCalendarDay } from "@/core/utils";
import { type ChoiceHandle, Datepicker, type DatepickerProps } from "@/ui-mobile/controls";
import { type StatusInput, Text } from "@/ui-mobile/text";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";
import { Caption } from "./Caption";
import { useDefault, useFieldHandle, useHeld, useLastGiven, useLatest, type ValueHandle } from "./held";

/**
 * Months count from 0, so this is 1 January. The two bounds apply only where the caller leaves
 * `min` or `max` undefined.
 */
const EARLIEST = new Date(1900, 0, 1);
const LATEST = new Date(2100, 0, 1);

export type DatePickerHandle = ChoiceHandle & ValueHandle<Date | undefined, Date>;

type PassedOn =
  | ("placeholder" | "disabled" | "activeOpacity" | "accessoryLeft" | "accessoryRight")
  | ("placement" | "onFocus" | "onBlur");

export interface DatePickerProps extends Pick<DatepickerProps, PassedOn | "min" | "max" | "style"> {
  label?: ReactNode;
  labelStyles?: StyleProp<TextStyle>;
  isRequired?: boolean;
  caption?: string;
  captionIconName?: IconName;
  status?: StatusInput;
  /**
   * When this prop changes to a different date or time, it replaces the selected date. A new object for the same time
   * has no effect.
   */
  defaultValue?: TimeValue | null;
  onDateChangeCallback: (date: Date) => void;
  /** This prop has no effect, because choosing a day always closes the calendar. */
  autoDismiss?: boolean;
  ref?: Ref<DatePickerHandle>;
}

function Label({
  label,
  labelStyles,
  isRequired,
}: Pick<DatePickerProps, "label" | "labelStyles" | "isRequired">) {
  const { sx } = useTheme();
  // Only text can take the asterisk and `labelStyles`: "Birthday" becomes "Birthday*" when
  // required. Other nodes are shown as given, so they must carry their own mark.
  const isText = typeof label === "string" || typeof label === "number";
  return (
    <View style={sx({ marginBottom: 2 })}>
      {isText ? (
        <Text category="label" style={labelStyles}>{`${label}${isRequired ? "*" : ""}`}</Text>
      ) : (
        label
      )}
    </View>
  );
}

/**
 * Calls hooks, so it has to run on each render of the field. The fallbacks apply only if the theme
 * gives no value; a border width of 0 from the theme stays 0.
 */
function useFrame() {
  const { datePicker } = useTheme().theme;
  return {
    borderRadius: datePicker?.borderRadius ?? 4,
    borderWidth: datePicker?.borderWidth ?? 2,
    backgroundColor: useKittenTheme()["background-basic-color-4"],
  };
}

/** A date field with a calendar. It keeps its own value, which a form reads through `ref`. */
export function DatePicker(props: DatePickerProps) {
  const { label, labelStyles, isRequired, caption, captionIconName, status = "basic", ...more } = props;
  const { defaultValue, onDateChangeCallback, min = EARLIEST, max = LATEST, style, ref, ...rest } = more;
  // `autoDismiss` is taken out here so that it isn't passed on to the `Datepicker` with the
  // remaining props.
  const { autoDismiss: _, disabled = false, ...passedOn } = rest;
  const standard = toCalendarDay(defaultValue);
  const held = useHeld(standard);
  const given = useLastGiven(standard);
  // The key is the time in milliseconds, because two `Date` objects for the same time are never
  // equal by identity. If no default is given, the held date stays as it is.
  useDefault(given?.getTime(), () => {
    if (given) held.set(given);
  });
  const report = useLatest(onDateChangeCallback);
  const pick = (date: Date | undefined) => {
    // An undefined date ends here, neither stored nor reported, so `setValue` can't empty the
    // field. Emptying it takes `removeAll`.
    if (!date) return;
    held.set(date);
    report.current(date);
  };
  const control = useFieldHandle<ChoiceHandle, ValueHandle<Date | undefined, Date>>(ref, (kit) => ({
    getValue: held.get,
    setValue: pick,
    // Empties the held date and also clears the control itself, if it is mounted.
    removeAll: () => {
      held.set(undefined);
      kit.current?.clear();
    },
  }));
  return (
    <Datepicker
      {...passedOn}
      {...(typeof label === "string" && { accessibilityLabel: label })}
      ref={control}
      date={held.value}
      min={min}
      max={max}
      disabled={disabled}
      status={status}
      label={label ? <Label {...{ label, labelStyles, isRequired }} /> : undefined}
      caption={<Caption {...{ caption, captionIconName, status, width: "60%" }} />}
      onSelect={pick}
      style={[useFrame(), style]}
    />
  );
}
