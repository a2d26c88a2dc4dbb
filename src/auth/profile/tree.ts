import type { Answer, ProfileAttributes, ProfileFieldNode, ProfileFieldOption } from "./models";

type Options = readonly ProfileFieldOption[] | null | undefined;

/** Stored answers may be texts where the settings have numbers. */
export const isAnsweredBy = (answer: Answer, { key }: Pick<ProfileFieldOption, "key">): boolean =>
  answer !== undefined && answer !== null && String(key) === String(answer);

/** The options that are offered, as lists draw them. */
export const convertSelectOptions = (options: Options) =>
  options
    ?.filter(({ enable }) => enable)
    .map(({ label, child_field, key }) => ({ label, value: label, child_field, key }));

export type SelectItem = NonNullable<ReturnType<typeof convertSelectOptions>>[number];

/** Each option leads to one question at most. */
const followUpsOf = ({ values }: ProfileFieldNode) => (values ?? []).flatMap((o) => o.child_field?.[0] ?? []);

/** The question whose answer led to this one. */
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

/** Everything that a choice among these options can lead to, the nearest first. */
export const getAllChildFieldsIds = (options: Options): number[] =>
  [...nodesBelow(options)].map(({ id }) => id);

/** The question that the answer opens. One that the platform doesn't describe can't be asked. */
export function followUpOf(
  { values }: ProfileFieldNode,
  answer: Answer,
  attributes: ProfileAttributes,
): ProfileFieldNode | undefined {
  const chosen = values?.find((option) => option.enable && isAnsweredBy(answer, option));
  const followUp = chosen?.child_field?.[0];
  return followUp && attributes[followUp.id] ? followUp : undefined;
}

/** The words of the option that was chosen, whether it is still offered or not. */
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
