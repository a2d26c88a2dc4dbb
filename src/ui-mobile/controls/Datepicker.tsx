/*
 * Shows a date in a field and opens a calendar in a popover to change it. The props are divided
 * between the surrounding field, the button in it and the calendar. The only state here is whether
 * the popover is open. The date belongs to the caller: a chosen day is reported through
 * `onSelect`, and the button shows it once it comes back as `date`.
 */
import { type Ref, useState } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { iconConstants } from "@/assets";
import type { Slot, StatusInput } from "@/ui-mobile/text";
import { CALENDAR_HEIGHT, Calendar, type CalendarProps } from "./Calendar";
import { formatDay } from "./days";
import { Field } from "./Field";
import { FieldButton } from "./FieldButton";
import { type FieldSize, splitStyle } from "./fieldStyles";
import { Popover } from "./Popover";
import type { Placement } from "./placement";
import { type ChoiceHandle, useChoiceHandle } from "./useChoiceHandle";

export interface DatepickerProps extends Omit<CalendarProps, "style" | "onSelect"> {
  label?: Slot;
  caption?: Slot;
  placeholder?: Slot;
  status?: StatusInput;
  size?: FieldSize;
  disabled?: boolean;
  onSelect?: (date: Date) => void;
  /** Whether choosing a day closes the calendar. */
  autoDismiss?: boolean;
  placement?: Placement;
  accessoryLeft?: Slot;
  accessoryRight?: Slot;
  activeOpacity?: number;
  onFocus?: () => void;
  onBlur?: () => void;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<ChoiceHandle>;
}

export function Datepicker(props: DatepickerProps) {
  const {
    label,
    caption,
    status,
    style,
    date,
    onSelect,
    autoDismiss = true,
    placement,
    ref,
    ...more
  } = props;
  // The names listed here go to the calendar, and whatever is left goes to the button. A new
  // calendar prop must therefore be added to this line and the next, or it ends up on the button.
  const { min, max, startView, title, renderDay, renderFooter, filter, boundingMonth, ...field } = more;
  const calendar = { date, min, max, startView, title, renderDay, renderFooter, filter, boundingMonth };
  const [isOpen, setOpen] = useState(false);
  // Connects the caller's `ref` with `setOpen`. The result is the ref that the button gets.
  const button = useChoiceHandle(ref, setOpen);
  // One `style` from the caller serves two views: `place` goes to the field with its label and
  // caption, and `frame` to the button.
  const { place, frame } = splitStyle(style);
  /** Opens the calendar. A touch doesn't focus the button, so `onFocus` must be called explicitly. */
  const open = () => {
    // Called before the popover opens, and only if the caller passes it.
    field.onFocus?.();
    setOpen(true);
  };
  // With `autoDismiss` off, the calendar stays open, so the learner can choose again, and each
  // choice is reported.
  const choose = (day: Date) => {
    if (autoDismiss) setOpen(false);
    onSelect?.(day);
  };
  // The popover gets the height of six weeks, so this value doesn't depend on the month that is
  // shown. Without a date the button's value is undefined and the placeholder remains. A label
  // serves as the accessibility label only if it is a string, and the caller's own label overrides
  // it.
  return (
    <Field label={label} caption={caption} status={status} style={place}>
      <Popover
        visible={isOpen}
        onClose={() => setOpen(false)}
        placement={placement}
        contentHeight={CALENDAR_HEIGHT}
        anchor={
          <FieldButton
            accessibilityLabel={typeof label === "string" ? label : undefined}
            {...field}
            ref={button}
            placeholder={field.placeholder ?? "dd/mm/yyyy"}
            value={date && formatDay(date)}
            status={status}
            frame={frame}
            isOpen={isOpen}
            iconName={iconConstants.calendar}
            onOpen={open}
          />
        }
      >
        <Calendar {...calendar} onSelect={choose} />
      </Popover>
    </Field>
  );
}
