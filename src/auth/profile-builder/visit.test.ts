/*
 * Plays through one visit to the profile questions, then checks how answers are started, sent and
 * validated. A visit is never changed in place, so the first test passes each returned visit on to
 * the next step. It goes down to the deepest follow-up question and back, then selects another
 * option. The later tests take the path from the stored answers to the entries for the server,
 * with extra care for phone numbers.
 */
import { DataType, FieldType } from "../constants";
import type { ProfileAttribute, ProfileFieldNode } from "../profile/models";
import { answerToCheck, toProfileData, validateCurrentProfileField } from "./answers";
import { startingNumber } from "./PhoneAnswer";
import {
  goToNextProfileField,
  goToPreviousProfileField,
  nextPlace,
  onSelectionValueChange,
  onValueChange,
  startVisit,
  type Visit,
} from "./visit";

const choice = (key: string, ...child_field: ProfileFieldNode[]) => ({
  key,
  label: `The ${key}`,
  enable: true,
  child_field,
});
/**
 * The key "9" is only an option of this question and has nothing to do with question 9.
 */
const year = { id: 4, values: [choice("9"), choice("11", { id: 8 })] };

/** Question 9 is missing in the attributes, which contain the texts of the questions. It therefore can't be shown. */
const profileFields: ProfileFieldNode[] = [
  { id: 9 },
  { id: 1 },
  { id: 3, values: [choice("school", year), choice("work", { id: 5 }), choice("fun", { id: 9 })] },
];
const attribute = (id: number, dataType: number = DataType.TEXT) =>
  ({ id, dataType, fieldType: FieldType.OTHERS }) as ProfileAttribute;
const questions = {
  profileFields,
  allProfileFieldsAttributes: {
    1: attribute(1),
    3: attribute(3, DataType.RADIO),
    4: attribute(4, DataType.DROPDOWN),
    5: attribute(5),
    8: attribute(8),
  },
};

const shown = (visit: Visit) => visit.currentDisplayingProfileField?.id;
/**
 * Without a problem the stubbed check returns false, which means that the answer is valid.
 */
const next = (visit: Visit, problem: string | false = false) =>
  goToNextProfileField(visit, questions, () => problem);
const back = (visit: Visit) => goToPreviousProfileField(visit, questions);

test("follow-up questions come after their question, and selecting another option deletes their answers", () => {
  let visit = startVisit(questions, { 1: "Maya" });
  expect(shown(visit)).toBe(1);
  // Question 9 comes before question 1 but has no attribute, so there is no previous place and the
  // same object is returned.
  expect(back(visit)).toBe(visit);

  const refused = next(visit, "no");
  expect(shown(refused)).toBe(1);
  expect(refused.validationErrors).toEqual({ isValid: false, errorMessage: "no" });

  visit = next(refused);
  expect(visit.validationErrors.isValid).toBe(true);
  expect(nextPlace(visit, questions)).toBeUndefined();
  // The follow-up question 4 keeps index 2 of question 3, so the check isn't called and its
  // message has no effect.
  visit = next(onSelectionValueChange(visit, { key: "school" }), "not looked at");
  visit = next(onSelectionValueChange(visit, { key: "11" }));
  expect(shown(visit)).toBe(8);
  visit = onValueChange(visit, "Maths");
  expect(nextPlace(visit, questions)).toBeUndefined();

  visit = back(back(visit));
  expect(shown(visit)).toBe(3);
  // Selecting the same option again must return the same visit, or the answers to questions 4 and
  // 8 would be lost.
  expect(onSelectionValueChange(visit, { key: "school" })).toBe(visit);
  visit = onSelectionValueChange(visit, { key: "work" });
  // Question 5 was never answered, but becomes null too, because a visit has an entry for each
  // question with an attribute. Question 9 has no such entry and isn't sent.
  expect(toProfileData(visit.updatedProfileFields, questions)).toEqual([
    { id: 1, value: "Maya" },
    { id: 3, value: "work", label: "The work" },
    { id: 4, value: null },
    { id: 5, value: null },
    { id: 8, value: null },
  ]);
  expect(shown(back(visit))).toBe(1);
  expect(nextPlace(onSelectionValueChange(visit, { key: "fun" }), questions)).toBeUndefined();
});

test("unchanged answers are sent back exactly as they were stored", () => {
  const phone = { ...attribute(2), fieldType: FieldType.MOBILE };
  const all = { ...questions.allProfileFieldsAttributes, 2: phone, 6: attribute(6, DataType.DATE) };
  // The stored phone number has a plus that the account's number, passed as `mobile` below, lacks.
  // An unchanged number must be sent without it.
  const stored = { 2: "+9822012345", 3: "school", 4: "11", 6: new Date(0) };
  const visit = startVisit({ profileFields, allProfileFieldsAttributes: all }, stored);
  const sent = (answers: object, mobile: string) =>
    toProfileData(
      { ...visit.updatedProfileFields, ...answers },
      { ...questions, allProfileFieldsAttributes: all },
      mobile,
    );
  expect(sent({}, "9822012345")).toEqual([
    { id: 1 },
    { id: 2, value: "9822012345" },
    { id: 3, value: "school", label: "The school" },
    { id: 4, value: "11", label: "The 11" },
    { id: 5 },
    { id: 6, value: "1970-01-01T00:00:00.000Z" },
    { id: 8 },
  ]);
  // Entries are sorted by id, so index 1 is question 2. A changed number keeps its plus, and an
  // emptied one stays empty.
  expect(sent({ 2: "4470" }, "9822012345")[1].value).toBe("+4470");
  expect(sent({ 2: "" }, "9822012345")[1].value).toBe("");
});

test.each([
  ["", "+447012345678", "+447012345678"],
  ["", "9822012345", "+919822012345"],
  ["+9822012345", "9822012345", "+919822012345"],
  ["+447012345678", "9822012345", "+447012345678"],
  ["", null, ""],
])("with the answer %p and the account's %p, a phone field starts with %p", (answer, account, start) => {
  // A stored answer that is just the account's ten digits with a plus gets the country code 91.
  // Another stored number wins over the account's.
  expect(startingNumber(answer, account)).toBe(start);
});

test.each([
  ["the learner's own", FieldType.MOBILE],
  ["another", FieldType.OTHERS],
])("a complete phone number is a valid answer to the question for %s phone number", (_, fieldType) => {
  const phone = { ...attribute(2), fieldType, isMandatory: true, validationRules: { min: 10, max: 10 } };
  // Only the full number contains the country code that a valid phone number needs.
  const input = { getValue: () => "98220 12345", getFullPhoneNumber: () => "+91 98220 12345" };
  const t = ((key: string) => key) as never;
  expect(validateCurrentProfileField(answerToCheck(input, phone), phone, t)).toBe(false);
});
