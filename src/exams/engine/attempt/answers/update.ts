import { MULTI_DROPDOWN_UNSELECTED, QN_TYPE } from "@/core/quiz";
import { isRecord } from "@/core/utils";
import { leadingInteger, leadingNumber } from "../records/parse";

type Lists = Record<string, unknown[]>;

interface Pick {
  index?: unknown;
  checked?: boolean;
}

/** Returns the text if it begins with a number or may become one, such as "-". Otherwise returns null. */
export function validateUserAnswerNumericType(text: string): string | null {
  if (!text) return null;
  const isBeginning = text === "+" || text === "-" || text.endsWith(".");
  return isBeginning || !Number.isNaN(leadingNumber(text)) ? text : null;
}

function pickSeveral(previous: unknown, { index, checked }: Pick): unknown[] | null {
  const before = Array.isArray(previous) ? previous : [];
  const next = checked ? [...before, index] : before.filter((one) => one !== index);
  return next.length ? next : null;
}

const lists = (answer: unknown): Lists => (isRecord(answer) ? { ...(answer as Lists) } : {});

function without(map: Lists, key: unknown): Lists {
  const { [String(key)]: _, ...rest } = map;
  return rest;
}

/**
 * For questions with one option per row: stores the option that the learner has chosen in a row. Choosing the same
 * option again removes it.
 */
function pickInRows(previous: unknown, { index }: { index?: Lists }): Lists {
  const before = lists(previous);
  const next = { ...before, ...index };
  for (const [row, [option]] of Object.entries(index ?? {}))
    if (before[row] && leadingInteger(before[row][0]) === leadingInteger(option)) delete next[row];
  return next;
}

interface ColumnPick {
  parentOptionIndex?: unknown;
  selectedOptionIndex?: unknown;
  isAnswerSelected?: boolean;
}

/**
 * For questions with labelled columns: stores the option that the learner has chosen in a column. An option can be in
 * one column only, so it is removed from the other columns.
 */
function pickInColumns(previous: unknown, pick: ColumnPick): Lists {
  const { parentOptionIndex, selectedOptionIndex, isAnswerSelected } = pick;
  const next: Lists = {};
  for (const [column, options] of Object.entries(lists(previous))) {
    const rest = options.filter((one) => one !== selectedOptionIndex);
    if (rest.length) next[column] = rest;
  }
  if (!isAnswerSelected) return next;
  const column = String(parentOptionIndex);
  return { ...next, [column]: [...(next[column] ?? []), selectedOptionIndex] };
}

function pickInDropDown(previous: unknown, pick?: { dropdownIndex?: unknown; selectedOption?: unknown }) {
  if (!pick) return null;
  const key = Number(pick.dropdownIndex);
  const rest = without(lists(previous), key);
  return pick.selectedOption === MULTI_DROPDOWN_UNSELECTED
    ? rest
    : { ...rest, [key]: [Number(pick.selectedOption)] };
}

interface Drop {
  /** The choices that the learner has dropped into the slots, by slot index. */
  answers?: { optionIndex?: unknown }[];
  index?: number;
  isRemove?: boolean;
}

function dropInSlot(previous: unknown, drop?: Drop) {
  if (!drop) return null;
  const { answers = [], index = 0, isRemove } = drop;
  const rest = without(lists(previous), index);
  return isRemove ? rest : { ...rest, [index]: [Number(answers[index]?.optionIndex)] };
}

function write(previous: unknown, fields: unknown) {
  const before = isRecord(previous) ? previous : {};
  if (fields !== undefined && fields !== null) return { ...before, ...(fields as object) };
  return before.attachment ? before : null;
}

/** The new answer after an input, in the format of the question type. Null if the answer is empty. */
export function updateMyAns(
  previous: unknown,
  input: unknown,
  { qnType, isMultiAns }: { qnType: number; isMultiAns?: boolean | number },
): unknown {
  const pick = (input ?? {}) as Pick;
  switch (qnType) {
    case QN_TYPE.MCQ_QUESTION:
    case QN_TYPE.MCQ_V2_QUESTION:
      if (isMultiAns) return pickSeveral(previous, pick);
      return pick.checked ? pick.index : null;
    case QN_TYPE.NUMERIC_QUESTION:
      return validateUserAnswerNumericType(String(input ?? ""));
    case QN_TYPE.FILL_QUESTION:
      return input || null;
    case QN_TYPE.SUBJECTIVE_QUESTION:
      return write(previous, input);
    case QN_TYPE.MULTI_SOURCE:
      return pickInRows(previous, pick as { index?: Lists });
    case QN_TYPE.TWO_PART_ANALYSIS:
      return pickInColumns(previous, pick as ColumnPick);
    case QN_TYPE.MULTIPLE_DROPDOWN:
    case QN_TYPE.DROP_DOWN_QUESTION:
      return pickInDropDown(previous, input as never);
    case QN_TYPE.DRAG_AND_DROP_QUESTION:
      return dropInSlot(previous, input as never);
    default:
      return null;
  }
}
