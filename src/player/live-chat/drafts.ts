/** Something written for a room. Its id stays with it, so that it never stands there twice. */
export interface Draft {
  id: string;
  text: string;
  isRefused?: boolean;
}

/** The first is in the field. What the room has refused waits behind it until the field is free. */
export type Drafts = readonly Draft[];

export function type([inField, ...waiting]: Drafts, text: string, newId: string): Drafts {
  return text ? [{ id: inField?.id ?? newId, text }, ...waiting] : waiting;
}

export const without = (drafts: Drafts, draft: Draft): Drafts => drafts.filter(({ id }) => id !== draft.id);

export const giveBack = (drafts: Drafts, { id, text }: Draft): Drafts => [
  ...drafts,
  { id, text, isRefused: true },
];

interface Arrived {
  id: string;
  message: string;
  isOnItsWay: boolean;
}

/** A message can have reached its room although no answer came. */
export function withoutArrived(drafts: Drafts, messages: readonly Arrived[]): Drafts {
  const isThere = ({ id, text, isRefused }: Draft) =>
    isRefused && messages.some((one) => one.id === id && one.message === text.trim() && !one.isOnItsWay);
  return drafts.some(isThere) ? drafts.filter((draft) => !isThere(draft)) : drafts;
}
