import type { Answer, ProfileAttributes, ProfileFieldNode, ProfileFieldOption } from "./models";

type Options = readonly ProfileFieldOption[] | null | undefined;

/** Compares keys as texts, because a stored answer may be a text although the option's key is a number. */
export const isAnsweredBy = (answer: Answer, { key }: Pick<ProfileFieldOption, "key">): boolean =>
  answer !== undefined && answer !== null && String(key) === String(answer);

/** The enabled options in the format of the list components. */
export const convertSelectOptions = (options: Options) =>
  options
    ?.filter(({ enable }) => enable)
    .map(({ label, child_field, key }) => ({ label, value: label, child_field, key }));

export type SelectItem = NonNullable<ReturnType<typeof convertSelectOptions>>[number];

/** Only the first follow-up question of each option is used. */
const followUpsOf = ({ values }: ProfileFieldNode) => (values ?? []).flatMap((o) => o.child_field?.[0] ?? []);

/** Returns the question to which `id` is a follow-up question. Returns null if `id` is a top-level question. */
export function getParentProfileField(
  id: number,
  topLevel: readonly ProfileFieldNode[],
): ProfileFieldNode | null {
  const waiting = [...topLevel];
  for (const node of waiting) {
    const followUps = followUpsOf(node);
    if (followUps.some((followUp) => followUp.id === id)) return node;
    waiting.push(...followUps);
  }
  return null;
}

function* nodesBelow(options: Options): Generator<ProfileFieldNode> {
  const waiting = [...(options ?? [])];
  for (const { child_field } of waiting) {
    for (const node of child_field ?? []) {
      yield node;
      waiting.push(...(node.values ?? []));
    }
  }
}

/** The ids of all direct and indirect follow-up questions of these options, nearest first. */
export const getAllChildFieldsIds = (options: Options): number[] =>
  [...nodesBelow(options)].map(({ id }) => id);

/**
 * The follow-up question of an answer. Undefined if the question has no attribute, because its text is then unknown.
 */
export function followUpOf(
  { values }: ProfileFieldNode,
  answer: Answer,
  attributes: ProfileAttributes,
): ProfileFieldNode | undefined {
  const chosen = values?.find((option) => option.enable && isAnsweredBy(answer, option));
  const followUp = chosen?.child_field?.[0];
  return followUp && attributes[followUp.id] ? followUp : undefined;
}

/** The label of the selected option, even if the option is no longer enabled. */
export function labelOf(
  id: number,
  answer: Answer,
  topLevel: readonly ProfileFieldNode[],
): string | undefined {
  const root = { key: "", label: "", child_field: [...topLevel] };
  for (const node of nodesBelow([root])) {
    const chosen = node.id === id && node.values?.find((option) => isAnsweredBy(answer, option));
    if (chosen) return chosen.label;
  }
  return undefined;
}
