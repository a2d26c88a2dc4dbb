/**
 * Defines the questions of the learner profile as the app receives them, along with two lookups
 * for saving answers. question fills in defaults for what an entry leaves out. datatype decides
 * whether an answer is converted as a date, and field_type whether it belongs to the account
 * itself.
 */
const dataType = { text: 1, number: 2, dropdown: 3, date: 4, radio: 5 } as const;
const role = { other: 0, email: 1, mobile: 2, name: 3 } as const;

interface Question {
  id: number;
  label: string;
  datatype: number;
  field_type: number;
  mandatory: boolean;
  placeholder: string;
  error_message: string;
  hint: string;
  is_nested: boolean;
  is_readonly: boolean;
  status: number;
  values: null;
  attribute_validation: string;
}

/**
 * min and max don't stay fields of their own but go into attribute_validation as JSON text:
 * question 1 gets {"min":2,"max":60}. JSON.stringify drops undefined limits, so a question without
 * any gets {}. known is spread last and therefore wins over the defaults.
 */
const question = (
  id: number,
  label: string,
  datatype: number,
  { min, max, ...known }: Partial<Question> & { min?: number | string; max?: number | string } = {},
): Question => ({
  id,
  label,
  datatype,
  field_type: role.other,
  mandatory: false,
  placeholder: "",
  error_message: "",
  hint: "",
  is_nested: false,
  is_readonly: false,
  status: 1,
  values: null,
  attribute_validation: JSON.stringify({ min, max }),
  ...known,
});

/** The profile questions. Their order and follow-up questions are in the school's configuration. */
export const questions: Question[] = [
  question(1, "What should we call you?", dataType.text, {
    field_type: role.name,
    mandatory: true,
    placeholder: "Your name",
    error_message: "Please tell us your name",
    min: 2,
    max: 60,
  }),
  question(2, "Mobile number", dataType.text, { field_type: role.mobile, placeholder: "With country code" }),
  question(3, "What brings you to Lumen?", dataType.radio, {
    mandatory: true,
    error_message: "Please choose what fits best",
    is_nested: true,
  }),
  question(4, "Which year are you in?", dataType.dropdown, { mandatory: true, is_nested: true }),
  question(5, "What do you work on?", dataType.text, { placeholder: "A word or two", min: 2, max: 80 }),
  question(6, "When is your next exam?", dataType.date, {}),
  question(7, "How many hours a week can you study?", dataType.number, { mandatory: true, min: 1, max: 40 }),
  question(8, "Which subject gives you the most trouble?", dataType.text, {
    placeholder: "Be honest",
    max: 80,
  }),
];

export const isDate = (id: number) => questions.find((one) => one.id === id)?.datatype === dataType.date;

/**
 * An unknown id counts as role.other, so its answer is kept with the learner's other answers.
 */
export const roleOf = (id: number) => questions.find((one) => one.id === id)?.field_type ?? role.other;

export { role };
