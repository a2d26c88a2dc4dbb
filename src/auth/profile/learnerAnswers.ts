import { DataType, FieldType } from "../constants";
import type { Answer, Answers, ProfileAttributeRecord, ProfileAttributesResponse } from "./models";

type Reader = (response: ProfileAttributesResponse, attribute: ProfileAttributeRecord) => Answer;

/** Adds a plus to a phone number that doesn't start with one. The phone numbers of old accounts may lack the plus. */
export const withPlus = (mobile?: string | null): string =>
  mobile && !mobile.startsWith("+") ? `+${mobile}` : (mobile ?? "");

const mobileOf: Reader = ({ user_data }) => withPlus(user_data.mobile);

/**
 * Returns the learner's name as an answer. The name of a new account is the first part of its e-mail address. Such a
 * name doesn't count as an answer.
 */
const nameOf: Reader = ({ user_data: { name, email } }) =>
  name && name === email?.split("@")[0] ? "" : (name ?? undefined);

/**
 * Returns the stored answer to a question. The school's server stores dates as seconds since 1970, so 0 is a valid
 * date.
 */
function storedAnswer(
  { user_attributes }: ProfileAttributesResponse,
  { id, datatype }: ProfileAttributeRecord,
) {
  const row = user_attributes?.findLast(({ profile_attribute_id }) => profile_attribute_id === id);
  if (datatype !== DataType.DATE) return row?.str_value || (row?.int_value ?? undefined);
  return typeof row?.int_value === "number" ? new Date(row.int_value * 1000) : undefined;
}

const readers: Record<number, Reader | undefined> = {
  [FieldType.MOBILE]: mobileOf,
  [FieldType.NAME]: nameOf,
  [FieldType.EMAIL]: ({ user_data }) => user_data.email ?? undefined,
  [FieldType.OTHERS]: storedAnswer,
};

/** The learner's stored answers by question id. */
export function setLearnerProfileData(response: ProfileAttributesResponse): Answers {
  const answers: Answers = {};
  try {
    for (const attribute of response.profile_attributes) {
      const answer = readers[attribute.field_type]?.(response, attribute);
      if (answer !== undefined) answers[attribute.id] = answer;
    }
  } catch (error) {
    console.log("user attribute failed to parse the request Data, error = ", error);
  }
  return answers;
}
