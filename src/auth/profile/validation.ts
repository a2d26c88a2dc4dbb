import type { Translate } from "@/i18n";
import { FieldType, profileDataType } from "../constants";
import type { Bound, ProfileAttribute } from "./models";

/** Returns an error message if the answer is invalid. */
type Rule = (answer: string) => string | undefined;
type T = Translate<"account">;

const { DATA_TYPE_STRING, DATA_TYPE_INTEGER, DATA_TYPE_DROPDOWN, DATA_TYPE_DATE, DATE_TYPE_RADIO } =
  profileDataType;
const PHONE = /^\+\d{10,14}$/;
const NUMBER = /^[+-]?(\d+\.?\d*|\.\d+)$/;
const WHOLE_NUMBER = /^[+-]?\d+$/;
const LONGEST = 1000;

/**
 * Reads a limit for the length of a text or for the value of a number. Returns undefined if the limit is 0, which means
 * that the school has set no limit.
 */
const boundOf = (bound: Bound | undefined): number | undefined =>
  Number.parseInt(String(bound), 10) || undefined;

const required =
  ({ isMandatory, errorMessage }: ProfileAttribute, t: T): Rule =>
  (answer) =>
    isMandatory && !answer.trim() ? errorMessage || t("isRequired") : undefined;

const phone =
  (t: T): Rule =>
  (answer) =>
    PHONE.test(answer) ? undefined : t("notValidNumberCountryCode");

function length({ validationRules }: ProfileAttribute, t: T): Rule {
  const min = boundOf(validationRules?.min) ?? 0;
  const max = boundOf(validationRules?.max) ?? LONGEST;
  return (answer) => {
    if (answer.length < min) return t("minCharacterText", { minCharacter: min });
    return answer.length > max ? t("maxCharacterText", { maxCharacter: max }) : undefined;
  };
}

function number({ validationRules, isMandatory }: ProfileAttribute, t: T): Rule {
  const min = boundOf(validationRules?.min);
  const max = boundOf(validationRules?.max);
  return (answer) => {
    const text = answer.trim();
    if (!(isMandatory ? WHOLE_NUMBER : NUMBER).test(text)) return t("canContainNumbers");
    if (min !== undefined && Number(text) < min) return t("minNumberInvalid", { minNumber: min });
    return max !== undefined && Number(text) > max ? t("maxNumberInvalid", { maxNumber: max }) : undefined;
  };
}

/** Validation rules for a profile question. The first error is shown. */
export function getNewValidationRuleForProfileField(attribute: ProfileAttribute, t: T): Rule[] {
  switch (attribute.dataType) {
    case DATA_TYPE_STRING: {
      const form = attribute.fieldType === FieldType.MOBILE ? phone(t) : length(attribute, t);
      return [required(attribute, t), form];
    }
    case DATA_TYPE_INTEGER:
      return [required(attribute, t), number(attribute, t)];
    case DATA_TYPE_DROPDOWN:
    case DATA_TYPE_DATE:
    case DATE_TYPE_RADIO:
      return [required(attribute, t)];
    default:
      return [];
  }
}

/**
 * Returns false if the answer is valid, or else an error message. The message starts with a space, which is removed
 * before the message is shown.
 */
export function validateField(answer: unknown, attribute: ProfileAttribute, t: T): string | false {
  for (const rule of getNewValidationRuleForProfileField(attribute, t)) {
    const message = rule(String(answer ?? ""));
    if (message !== undefined) return ` ${message}`;
  }
  return false;
}
