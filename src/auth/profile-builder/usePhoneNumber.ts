import { useCallback, useEffect, useRef } from "react";
import type { AnswerInput, ProfileFieldsProps } from "./models";

const numberIn = (input: AnswerInput | null) =>
  input?.getValue() ? (input.getFullPhoneNumber?.().replaceAll(" ", "") ?? "") : "";

/**
 * Reads the number from a phone field when the learner continues to another question or saves. If they haven't changed
 * the number, the stored answer is kept.
 */
export function usePhoneNumber({ data, callbacks }: ProfileFieldsProps) {
  const input = useRef<AnswerInput>(null);
  const known = useRef<string>(undefined);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each question has its own field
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
