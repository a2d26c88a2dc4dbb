/*
 * Merges the sections of a reply with those already known, and turns the scoring rules of a
 * section into a lookup table. The two functions don't depend on each other and keep no state.
 */
import type { PlainRecord } from "@/core/utils";
import type { SectionAnswer } from "../records/answers";
import type { Section, SectionRules, Sections, TestData } from "../records/models";

/**
 * `Number.isInteger` doesn't convert its argument, so a position sent as the text "2" isn't valid.
 */
const isPlace = (position: unknown): position is number =>
  Number.isInteger(position) && Number(position) >= 1;

/** Sorts the sections by position. Sections without a valid position come last. */
export function setSectionInfo(
  { sections }: Pick<TestData, "sections">,
  sent: { sections?: readonly SectionAnswer[] | null },
  areQuestionsCleared = false,
): Sections {
  const byId: Record<number, Section> = {};
  const placed: number[] = [];
  const unplaced: number[] = [];
  for (const section of sent.sections ?? []) {
    const known = sections.byId[section.id];
    const questionIds = areQuestionsCleared ? [] : (known?.questionIds ?? []);
    // `questionIds` comes last so that neither spread can overwrite the choice between keeping and
    // clearing the ids.
    byId[section.id] = { ...known, ...section, questionIds };
    const place = Number(section.position) - 1;
    // A position that is already taken counts as unplaced. Ids 5, 6 and 7 with the positions 3, 1
    // and 3 give the order 6, 5, 7.
    if (isPlace(section.position) && placed[place] === undefined) placed[place] = section.id;
    else unplaced.push(section.id);
  }
  return { byId, allIds: [...placed.filter((id) => id !== undefined), ...unplaced] };
}

/** Parses how many questions of each type and mark count towards the score of a section. */
export function readRules(section: { section_rules?: PlainRecord[] | null }): SectionRules {
  const rulesBaseArray = section.section_rules ?? [];
  const rulesStructuredObject: SectionRules["rulesStructuredObject"] = {};
  for (const { qType, qMark, consideration_count } of rulesBaseArray) {
    // The table goes from type to mark to count. The inner spread keeps the marks already read for
    // a type, so rules for the marks 2 and 4 of one type end up side by side.
    const kind = String(qType);
    rulesStructuredObject[kind] = {
      ...rulesStructuredObject[kind],
      [String(qMark)]: Number(consideration_count),
    };
  }
  return { rulesStructuredObject, rulesBaseArray };
}
