/*
 * Converts a question from the server into the model that the player and the solutions use.
 * Question collects the parts: GetChoices parses and shuffles the choices, instructionsOf picks
 * the instruction that applies, and keyOf parses the correct answer by question type. The caller
 * must pass the same seed for the same attempt, otherwise the choices change their order between
 * visits.
 */
import { QN_TYPE } from "@/core/quiz";
import { appendTavoTableClassToText, isRecord, type PlainRecord, s3ToCdnUrlConverter } from "@/core/utils";
import type { GroupAnswer, QuestionAnswer } from "./answers";
import { GetChoices, getShuffledChoices } from "./choices";
import type { Instruction, Question as Known } from "./models";
import { leadingInteger, leadingNumber, readList, readRecord } from "./parse";

const withTables = (text: string) => appendTavoTableClassToText(text);

/** If the question's group has an instruction, it replaces the instructions of the question itself. */
function instructionsOf(sent: QuestionAnswer, group?: GroupAnswer): Instruction[] | null {
  if (group?.instruction) return [{ label: "", common_text: withTables(group.instruction) }];
  if (sent.instructions?.length) {
    // Entries without text are dropped. If none is left, the result is null, even if the question
    // also has a single instruction.
    const filled = sent.instructions.filter(({ common_text }) => common_text);
    return filled.length
      ? filled.map((one) => ({ ...one, common_text: withTables(String(one.common_text)) }))
      : null;
  }
  return sent.instruction ? [{ label: "", common_text: withTables(sent.instruction) }] : null;
}

const chosen: readonly number[] = [QN_TYPE.MCQ_QUESTION, QN_TYPE.MCQ_V2_QUESTION];
/**
 * These types are shown with sortable tables, and their correct answers are JSON maps.
 */
const tabular: readonly number[] = [
  QN_TYPE.MULTI_SOURCE,
  QN_TYPE.TWO_PART_ANALYSIS,
  QN_TYPE.MULTIPLE_DROPDOWN,
  QN_TYPE.DROP_DOWN_QUESTION,
];
const mapped: readonly number[] = [...tabular, QN_TYPE.DRAG_AND_DROP_QUESTION];
const labelled: readonly number[] = [QN_TYPE.TWO_PART_ANALYSIS, QN_TYPE.DRAG_AND_DROP_QUESTION];

/**
 * "1_2_3" is split at the underscores and gives "1 to 2", ignoring the third part. "7.25" has no
 * underscore and gives the number 7.25. A text that doesn't begin with a number gives NaN.
 */
function numericKey(answer: unknown): string | number {
  const [from, to] = String(answer).split("_");
  return to === undefined ? leadingNumber(answer) : `${from} to ${to}`;
}

/** The correct answer, in the format of the question type. */
function keyOf({ answer, qtype = 0, multi_answer }: QuestionAnswer): unknown {
  // Must come first, because the parsers below would turn null into the text "null" and return NaN
  // for it.
  if (answer === undefined || answer === null) return null;
  // With several correct choices, the answer is a JSON list. With one, it is an index, so "2"
  // gives 2.
  if (chosen.includes(qtype)) return multi_answer ? readList(answer) : leadingInteger(answer);
  if (qtype === QN_TYPE.NUMERIC_QUESTION) return numericKey(answer);
  if (qtype === QN_TYPE.FILL_QUESTION) return answer;
  // For types without a known format, the answer is dropped.
  if (!mapped.includes(qtype)) return null;
  const map = readRecord(answer);
  if (!map) console.log("parsing Qtype answer failed");
  return map;
}

function averageTime({ time_taken, no_of_corrects = 0, no_of_incorrects = 0 }: QuestionAnswer): number {
  // Learners who skipped the question don't count. With 90 seconds, 2 correct and 2 incorrect
  // answers, the average is 22.5, rounded to 23. Without answers the result is 0, which avoids a
  // division by zero.
  const attempts = no_of_corrects + no_of_incorrects;
  return time_taken && attempts ? Math.round(time_taken / attempts) : 0;
}

/**
 * The URLs are converted in the raw JSON text, before it is parsed, so this covers each field of
 * each slide.
 */
const readSlides = (text?: string | null): PlainRecord[] =>
  readList(text && s3ToCdnUrlConverter(text)).filter(isRecord);

export function Question(
  sent: QuestionAnswer,
  groups: Record<number, GroupAnswer>,
  isAnswerShuffled: boolean,
  seed: number,
): Known {
  const { qtype = 0 } = sent;
  const groupQid = sent.question_group_id || 0;
  const isDragged = qtype === QN_TYPE.DRAG_AND_DROP_QUESTION;
  // For drag-and-drop questions, this list stays in the server's order. That matters below,
  // because getShuffledChoices numbers the choices again by their position before it shuffles
  // them.
  const choices = GetChoices(sent.choices, isAnswerShuffled, seed, qtype);
  return {
    groupQid,
    id: sent.id,
    instruction: instructionsOf(sent, groups[groupQid]),
    position: sent.position as number,
    sid: sent.quiz_section_id as number,
    qnType: qtype,
    level: sent.level,
    pmark: sent.pmark,
    nmark: sent.nmark,
    isMultiAns: sent.multi_answer,
    isPartialMarkingEnabled: sent.partial_marking_enabled,
    qtag: sent.qtag,
    duration: sent.duration,
    qText: withTables(s3ToCdnUrlConverter(sent.qtext ?? "")),
    languages: sent.languages,
    totalStudentsAnsweredCorrectly: sent.no_of_corrects,
    totalStudentsAnsweredInCorrectly: sent.no_of_incorrects,
    totalStudentsSkipped: sent.no_of_unattempts,
    avgTimeTaken: averageTime(sent),
    choices,
    choiceLabels: labelled.includes(qtype) ? readList(sent.choice_labels) : [],
    shuffledChoices: isDragged ? getShuffledChoices(choices, seed) : [],
    answerDescription: sent.ans_description && s3ToCdnUrlConverter(sent.ans_description),
    answerExplanation: readSlides(sent.ans_description_lesson),
    isSortableTableEnabled: tabular.includes(qtype),
    shouldShowQuestionAndInstructionInTwoColumn:
      qtype !== QN_TYPE.TWO_PART_ANALYSIS && qtype !== QN_TYPE.MULTI_SOURCE,
    answer: keyOf(sent),
    versionUpdatedAt: sent.version_updated_at,
  };
}
