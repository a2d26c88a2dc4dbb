import type { Translate } from "@/i18n";
import { DataType, FieldType } from "../constants";
import { withPlus } from "../profile/learnerAnswers";
import type { Answer, Answers, ProfileAttribute, ProfileDataEntry } from "../profile/models";
import { labelOf } from "../profile/tree";
import { validateField } from "../profile/validation";
import type { AnswerInput } from "./models";
import type { Questionnaire } from "./visit";

/**
 * What the check is to look at. Only a learner's own number is one of the world's; schools that ask for another one
 * count its digits without the calling code.
 */
export function answerToCheck(input: AnswerInput | null, attribute: ProfileAttribute | undefined): unknown {
  const typed = input?.getValue() ?? "";
  if (!typed || !input?.getFullPhoneNumber) return typed;
  const number = attribute?.fieldType === FieldType.MOBILE ? input.getFullPhoneNumber() : String(typed);
  return number.replaceAll(" ", "");
}

/**
 * Says what is wrong with an answer; false when nothing is. Choices are only looked at for being there, so the chosen
 * item serves as well as its key.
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

/** A number that the learner left alone goes back as it came: a plus alone would move it to another country. */
const phoneToSend = (number: string, accountMobile?: string | null) =>
  accountMobile && number === withPlus(accountMobile) ? accountMobile : withPlus(number);

const choices: readonly number[] = [DataType.DROPDOWN, DataType.RADIO];

/** All answers as the platform takes them, those that were not asked for included. */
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
