/*
 * Draws the input for one profile question, chosen by the type flags in data. Each kind starts
 * with the saved answer and passes a handle to hold, so that the parent can read the value without
 * knowing which input is shown. Drop-down, radio, date and text inputs also report changes through
 * the callbacks, while a phone number is only read through its handle.
 */
import { useImperativeHandle, useRef } from "react";
import { toCalendarDay } from "@/core/utils";
import { DatePicker, type DatePickerHandle, Select, TextField } from "@/ui-mobile/fields";
import { RadioButtons } from "@/ui-mobile/states";
import { isAnsweredBy } from "../profile/tree";
import type { AnswerInput, ProfileFieldsProps } from "./models";
import { PhoneAnswer } from "./PhoneAnswer";

export interface AnswerFieldProps extends ProfileFieldsProps {
  /**
   * Used as a React ref, so it gets the input's handle on mounting and null when the input goes
   * away.
   */
  hold: (field: AnswerInput | null) => void;
}

/**
 * An empty or missing caption means that the answer has no error.
 */
const statusOf = ({ data }: AnswerFieldProps) => (data.currentFieldValidationCaption ? "error" : "basic");

/**
 * The select takes an item's key as its default, so the saved answer is first matched to an item.
 * If none matches, the select starts without a choice.
 */
function DropDownAnswer(props: AnswerFieldProps) {
  const { data, callbacks, hold } = props;
  const { selectOrRadioItems: items, currentFieldDefaultValue: answer } = data;
  return (
    <Select
      ref={hold}
      items={items}
      defaultValue={items.find((item) => isAnsweredBy(answer, item))?.key}
      placeholder={data.currentFieldPlaceholder}
      disabled={data.currentFieldConfig?.isReadOnly}
      status={statusOf(props)}
      onChange={callbacks.onSelectOrRadioChange}
    />
  );
}

/**
 * The saved answer is converted to a number for the default choice, so "2" becomes 2.
 */
const RadioAnswer = ({ data, callbacks, hold }: AnswerFieldProps) => (
  <RadioButtons
    ref={hold}
    items={data.selectOrRadioItems}
    defaultValue={Number(data.currentFieldDefaultValue)}
    isReadOnly={data.currentFieldConfig?.isReadOnly}
    onChangeCallback={callbacks.onSelectOrRadioChange}
  />
);

function DateAnswer(props: AnswerFieldProps) {
  const { data, callbacks, hold } = props;
  const picker = useRef<DatePickerHandle>(null);
  // The picker is looked up at the time of each call, so the empty dependency list doesn't freeze
  // an old date.
  useImperativeHandle(hold, () => ({ getValue: () => picker.current?.getValue() }), []);
  const { min, max } = data.currentFieldConfig?.validationRules ?? {};
  const [earliest, latest] = [toCalendarDay(min), toCalendarDay(max)];
  // Fills an empty picker on focus with the earliest allowed day, or with the latest if there is
  // no earliest. With a range from 1 May to 31 May it proposes 1 May. A date that is already set
  // stays.
  const proposeBound = () => {
    const bound = earliest ?? latest;
    if (bound && !picker.current?.getValue()) picker.current?.setValue(bound);
  };
  return (
    <DatePicker
      ref={picker}
      defaultValue={data.currentFieldDefaultValue}
      min={earliest}
      max={latest}
      disabled={data.currentFieldConfig?.isReadOnly}
      status={statusOf(props)}
      autoDismiss
      onFocus={proposeBound}
      onDateChangeCallback={(date) => callbacks.onDateOrTextFieldChange(date, true)}
    />
  );
}

/** The field for an answer that is a text or a number. */
function TextAnswer(props: AnswerFieldProps) {
  const { data, callbacks, hold } = props;
  // The field is disabled if there is no configuration or if it doesn't set isReadOnly, because a
  // missing value counts as true here.
  return (
    <TextField
      ref={hold}
      defaultValue={String(data.currentFieldDefaultValue)}
      placeholder={data.currentFieldPlaceholder}
      accessibilityLabel={data.currentFieldLabel}
      keyboardType={data.isNumericFieldType ? "phone-pad" : "default"}
      editable={data.isTextFieldEditable}
      disabled={data.currentFieldConfig?.isReadOnly ?? true}
      status={statusOf(props)}
      shouldAvoidCaption
      onChangeCallback={callbacks.onDateOrTextFieldChange}
    />
  );
}

/**
 * The field for the question's type. It needs a different `key` for each question. Otherwise the text that the learner
 * has typed would stay in the field when the next question is shown.
 */
export function AnswerField(props: AnswerFieldProps) {
  const { data } = props;
  // The first flag that is set wins, and a question without any of these flags gets the text
  // field.
  if (data.isPhoneType) return <PhoneAnswer {...props} />;
  if (data.isDropDownType) return <DropDownAnswer {...props} />;
  if (data.isRadioButtonType) return <RadioAnswer {...props} />;
  return data.isDateType ? <DateAnswer {...props} /> : <TextAnswer {...props} />;
}
