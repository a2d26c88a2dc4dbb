/*
 * Works out the state of the answer explanation, which belongs to one selected question at a time.
 * The question is selected first; when the signed URL arrives, the explanation files of that
 * question are turned into slides, and a failure empties the slides.
 */
import { fetchStatus } from "@/core/constants";
import { FIB_CONST, QN_TYPE } from "@/core/quiz";
import type { PlainRecord } from "@/core/utils";
import { noSlides } from "../records/initial";
import type { ExplanationState, TestData } from "../records/models";
import { type NamedFailure, setError } from "./screenStates";

/**
 * An id that isn't a number becomes 0. The earlier slides stay until a reply or an error replaces
 * them.
 */
export const setSelectedQuestion = (state: TestData, id = 0): ExplanationState => ({
  ...state.answerExplanationState,
  selectedQuestionId: Number(id) || 0,
  fetchStatus: fetchStatus.IDLE,
});

/**
 * `setError` comes after the old state so that its fields win.
 */
export const setExplainationError = (state: TestData, failure: NamedFailure): ExplanationState => ({
  ...state.answerExplanationState,
  ...setError(failure),
  explainationDetails: noSlides,
});

/**
 * Only a missing id or URL becomes null. Other missing fields stay undefined.
 */
const toSlide = (sent: PlainRecord): PlainRecord => ({
  fileId: sent.src_id ?? null,
  fileName: sent.src,
  fileType: sent.src_type,
  slideState: sent.state,
  startFile: sent.url ?? null,
  numOfFormats: sent.no_of_formats,
  hasFullyTranscoded: sent.has_fully_transcoded,
  contentId: sent.content_id,
  contentPath: sent.content_path,
  contentPathExtn: sent.content_path_extn,
  isOpt: sent.isOpt,
});

export function setExplainationContenSignedUrl(
  state: TestData,
  { content_signed_url }: { content_signed_url?: string },
): ExplanationState {
  const { answerExplanationState, questionsById } = state;
  // Uses the question that is selected when the reply arrives. An unknown one gives no slides.
  const slides = questionsById[answerExplanationState.selectedQuestionId]?.answerExplanation ?? [];
  // Spreading the array makes an object with the indexes as keys: two files give the keys 0 and 1,
  // and `slideIds` is [0, 1].
  return {
    ...answerExplanationState,
    fetchStatus: fetchStatus.SUCCESS,
    explainationDetails: {
      slides: { slideDetails: { ...slides.map(toSlide) }, slideIds: slides.map((_, index) => index) },
      contentSignedUrl: content_signed_url ?? "",
    },
  };
}

const BLANK = "_".repeat(15);
const withDropDowns: readonly number[] = [QN_TYPE.MULTIPLE_DROPDOWN, QN_TYPE.DROP_DOWN_QUESTION];

/** Replaces the placeholders of drop-downs in a question's text with blanks. */
export function replaceFiBDropdowLiquidVariableWithBlanks(
  dropDowns: readonly { dropdown_id?: unknown }[],
  text: string,
  questionType: number,
): string {
  if (!withDropDowns.includes(questionType)) return text;
  // `replace` with a text pattern changes only the first match, so each drop-down fills one
  // placeholder.
  return dropDowns.reduce((filled, one) => filled.replace(`{${FIB_CONST}${one.dropdown_id}}`, BLANK), text);
}
