/*
 * Checks the conversion of the server's response, the validation of single answers and the search
 * in the tree of questions. Small builders supply complete records, so that each table row names
 * only what matters for its case. The builders for records and stored rows share question id 1,
 * which is how an answer finds its question. Validation rules pass through the real conversion
 * from JSON before they are used.
 */
import { DataType, FieldType } from "../constants";
import { convertProfileAttributeRecordFormat, setProfileFieldsData } from "./convert";
import { setLearnerProfileData } from "./learnerAnswers";
import type { ProfileAttributeRecord, ProfileAttributesResponse, ProfileFieldNode } from "./models";
import { convertSelectOptions, followUpOf, getAllChildFieldsIds, getParentProfileField } from "./tree";
import { validateField } from "./validation";

const { TEXT, NUMERIC, DROPDOWN, DATE, RADIO } = DataType;
const { OTHERS, EMAIL, MOBILE, NAME } = FieldType;

const record = (more: Partial<ProfileAttributeRecord>) =>
  ({ id: 1, datatype: TEXT, field_type: OTHERS, mandatory: false, ...more }) as ProfileAttributeRecord;

/**
 * The text "{}" is valid JSON without settings, so a case fails to parse only if it asks for that.
 */
const response = (more: Partial<ProfileAttributesResponse>): ProfileAttributesResponse => ({
  profile_builder_config: "{}",
  user_data: {},
  profile_attributes: [],
  ...more,
});

const row = (str_value: string | null, int_value: number | null = null) => ({
  profile_attribute_id: 1,
  str_value,
  int_value,
});

// Each row has a title, the expected answer, the changes to the attribute and the changes to the
// response. An empty text falls through to the number, so `row("", 0)` gives 0. For a date, 86,400
// seconds become 86,400,000 milliseconds, and 0 is still a date, while a missing number gives
// undefined.
test.each<[string, unknown, Partial<ProfileAttributeRecord>, Partial<ProfileAttributesResponse>]>([
  ["a number gets its plus", "+9822012345", { field_type: MOBILE }, { user_data: { mobile: "9822012345" } }],
  ["a whole number stays", "+9198", { field_type: MOBILE }, { user_data: { mobile: "+9198" } }],
  ["no number is an empty one", "", { field_type: MOBILE }, { user_data: { mobile: null } }],
  ["a name made from the address", "", { field_type: NAME }, { user_data: { name: "al", email: "al@b.co" } }],
  ["a real name", "Al", { field_type: NAME }, { user_data: { name: "Al", email: "al@b.co" } }],
  ["the address", "al@b.co", { field_type: EMAIL }, { user_data: { email: "al@b.co" } }],
  ["the last of two rows", "b", {}, { user_attributes: [row("a"), row("b")] }],
  ["a number where there is no text", 0, {}, { user_attributes: [row("", 0)] }],
  ["a date", new Date(86_400_000), { datatype: DATE }, { user_attributes: [row(null, 86_400)] }],
  ["the first of all dates", new Date(0), { datatype: DATE }, { user_attributes: [row(null, 0)] }],
  ["no date", undefined, { datatype: DATE }, { user_attributes: [row(null)] }],
  ["no answers at all", undefined, {}, { user_attributes: null }],
])("reads the learner's stored answers: %s", (_, answer, attribute, known) => {
  const answers = setLearnerProfileData(response({ profile_attributes: [record(attribute)], ...known }));
  expect(answers[1]).toEqual(answer);
});

test("invalid settings mean no limit for skipping, and invalid rules mean no limits for answers", () => {
  // Settings that can't be parsed are logged, which would clutter the test output.
  jest.spyOn(console, "log").mockImplementation();
  expect(setProfileFieldsData(response({ profile_builder_config: "{" }))).toBeUndefined();
  for (const attribute_validation of [undefined, null, "{"])
    expect(convertProfileAttributeRecordFormat(record({ attribute_validation })).validationRules).toBeNull();
});

/**
 * Returns the key followed by the inserted values, so that a limit shows up in the expected
 * message, as in "minCharacterText 3".
 */
const t = ((key: string, values?: object) => [key, ...Object.values(values ?? {})].join(" ")) as never;
const must = { mandatory: true };
/**
 * JSON.stringify leaves out an undefined `max`, so `within("3")` becomes {"min":"3"}, a rule
 * without an upper limit.
 */
const within = (min: unknown, max?: unknown) => ({ attribute_validation: JSON.stringify({ min, max }) });

// False means that the answer is valid. Spaces alone count as no answer, and limits may be numbers
// or numeric text. Without a `max`, 1000 characters pass and 1001 don't. The answer "-5" passes
// despite the minimum 0, because the maximum "none" isn't a number. A decimal such as "2.5" is
// refused only in the mandatory question.
test.each<[string | false, unknown, Partial<ProfileAttributeRecord>]>([
  [" isRequired", undefined, must],
  [" Say it", "  ", { ...must, error_message: "Say it" }],
  [" minCharacterText 3", "ab", { ...must, ...within("3") }],
  [false, "x".repeat(1000), within(0)],
  [" maxCharacterText 1000", "x".repeat(1001), {}],
  [false, "+919822012345", { field_type: MOBILE }],
  [" notValidNumberCountryCode", "919822012345", { field_type: MOBILE }],
  [" notValidNumberCountryCode", "+91982", { field_type: MOBILE }],
  [" maxNumberInvalid 100", "101", { datatype: NUMERIC, ...within(1, 100) }],
  [" minNumberInvalid 1", "0", { datatype: NUMERIC, ...within(1, 100) }],
  [false, "-5", { datatype: NUMERIC, ...within(0, "none") }],
  [false, "2.5", { datatype: NUMERIC }],
  [" canContainNumbers", "2.5", { datatype: NUMERIC, ...must }],
  [" canContainNumbers", "two", { datatype: NUMERIC }],
  [" isRequired", undefined, { datatype: RADIO, ...must }],
  [false, { key: 1 }, { datatype: DROPDOWN, ...must }],
  [false, "", { datatype: 9 as never, ...must }],
])("returns the message %p for the answer %p", (message, answer, attribute) => {
  expect(validateField(answer, convertProfileAttributeRecordFormat(record(attribute)), t)).toBe(message);
});

/**
 * The intersection with `object` removes null and undefined from the type of `values`, which a
 * rest parameter needs.
 */
const node = (id: number, ...values: ProfileFieldNode["values"] & object): ProfileFieldNode => ({
  id,
  values,
});
const option = (key: string | number, ...child_field: ProfileFieldNode[]) => ({
  key,
  label: `${key}`,
  enable: true,
  child_field,
});

const deep = node(4, option("y"));
/**
 * Option "a" has two follow-up questions, 2 and 3, and question 4 hangs below question 2. Option
 * "b" is disabled, and option 7 has a numeric key and no follow-up question.
 */
const tree = [
  node(1, option("a", node(2, option("x", deep)), node(3)), { ...option("b"), enable: false }, option(7)),
  node(5),
];

test("finds parents and follow-ups in the tree of questions, and uses only the first follow-up of an option", () => {
  // Question 3 has no parent, because it is the second entry of its option and is never asked.
  // Questions 1 and 5 are at the top level.
  expect([1, 2, 3, 4, 5].map((id) => getParentProfileField(id, tree)?.id)).toEqual([
    undefined,
    1,
    undefined,
    2,
    undefined,
  ]);
  // Here question 3 does count, unlike in the search for parents, and so does question 4 from the
  // level below.
  expect(getAllChildFieldsIds(tree[0].values)).toEqual([2, 3, 4]);
  expect(convertSelectOptions(tree[0].values)?.map(({ key }) => key)).toEqual(["a", 7]);

  const described = { 2: convertProfileAttributeRecordFormat(record({ id: 2 })) };
  expect(followUpOf(tree[0], "a", described)?.id).toBe(2);
  // A follow-up question without an attribute has no text to show, so it isn't returned.
  expect(followUpOf(tree[0], "a", {})).toBeUndefined();
  expect(followUpOf(tree[0], "7", described)).toBeUndefined();
});
