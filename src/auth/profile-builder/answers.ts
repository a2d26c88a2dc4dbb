import type { Translate } from "@/i18n";
import { DataType, FieldType } from "../constants";
import { withPlus } from "../profile/learnerAnswers";
import type { Answer, Answers, ProfileAttribute, ProfileDataEntry } from "../profile/models";
import { labelOf } from "../profile/tree";
import { validateField } from "../profile/validation";
import type { AnswerInput } from "./models";
import type { Questionnaire } from "./visit";

/**
 * Returns the value to validate. The account's phone number is validated with its calling code. Any other phone number
 * is validated without its calling code, because the school's length limits don't include the calling code.
 */
export function answerToCheck(input: AnswerInput | null, attribute: ProfileAttribute | undefined): unknown {
  const typed = input?.getValue() ?? "";
  if (!typed || !input?.getFullPhoneNumber) return typed;
  const number = attribute?.fieldType === FieldType.MOBILE ? input.getFullPhoneNumber() : String(typed);
  return number.replaceAll(" ", "");
}

/**
 * Returns the error message for an answer, or false if the answer is valid. If the question has options, this only
 * checks whether one is selected, so `value` can be the selected option or its key.
 */
export function validateCurrentProfileField(
  value: unknown,
  attribute: ProfileAttribute | undefined,
  t: Translate<"account">,
): string | false {
  const isPhone = attribute?.fieldType === FieldType.MOBILE && typeof value === "string";
  const answer = (isPhone ? withPlus(value) : value) ?? "";
  if (!attribute || (answer === "" && !attribute.isMandatory)) return false;
  return validateField(answer, attribute, t);
}

/**
 * Returns the phone number to send. If the learner hasn't changed the account's number, it is sent exactly as it is
 * stored. An old number may lack the calling code. If a plus were added to it, its first digits would be read as a
 * calling code.
 */
const phoneToSend = (number: string, accountMobile?: string | null) =>
  accountMobile && number === withPlus(accountMobile) ? accountMobile : withPlus(number);

const choices: readonly number[] = [DataType.DROPDOWN, DataType.RADIO];

/** Converts all answers to the format of the school's server, including answers to questions that were not shown. */
export function toProfileData(
  answers: Answers,
  { profileFields, allProfileFieldsAttributes }: Questionnaire,
  accountMobile?: string | null,
): ProfileDataEntry[] {
  const toEntry = (id: number, answer: Answer): ProfileDataEntry => {
    const { fieldType, dataType } = allProfileFieldsAttributes[id] ?? {};
    if (answer instanceof Date) return { id, value: answer.toISOString() };
    if (fieldType === FieldType.MOBILE && typeof answer === "string")
      return { id, value: phoneToSend(answer, accountMobile) };
    const label = choices.includes(dataType) ? labelOf(id, answer, profileFields) : undefined;
    return { id, value: answer, ...(label !== undefined && { label }) };
  };
  return Object.entries(answers).map(([id, answer]) => toEntry(Number(id), answer));
}
