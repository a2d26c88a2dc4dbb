import { useCallback, useEffect, useRef } from "react";
import type { AnswerInput, ProfileFieldsProps } from "./models";

const numberIn = (input: AnswerInput | null) =>
  input?.getValue() ? (input.getFullPhoneNumber?.().replaceAll(" ", "") ?? "") : "";

/** Phone fields are asked for their number when the learner moves on. One that was left alone stays as it is stored. */
export function usePhoneNumber({ data, callbacks }: ProfileFieldsProps) {
  const input = useRef<AnswerInput>(null);
  const known = useRef<string>(undefined);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each question has a field of its own
  useEffect(() => {
    known.current = data.currentFieldDefaultValue ? numberIn(input.current) : undefined;
  }, [data.currentFieldConfig?.id]);
  const hold = useCallback((field: AnswerInput | null) => {
    input.current = field;
  }, []);
  const sendPhoneNumOnNextOrSave = () => {
    if (!input.current?.getFullPhoneNumber) return;
    const number = numberIn(input.current);
    if (number !== known.current) callbacks.onDateOrTextFieldChange(number);
    known.current = number;
  };
  return { input, hold, sendPhoneNumOnNextOrSave };
}
