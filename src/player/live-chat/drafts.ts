/**
 * A message that hasn't been sent yet. A retry uses the same id, so that the room can't contain the message twice.
 */
export interface Draft {
  id: string;
  text: string;
  isRefused?: boolean;
}

/**
 * The first draft is the text in the input field. All further drafts are messages that couldn't be sent. They are put
 * back into the field once it is empty.
 */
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

/** Removes failed messages that have reached the room anyway, because only the response was lost. */
export function withoutArrived(drafts: Drafts, messages: readonly Arrived[]): Drafts {
  const isThere = ({ id, text, isRefused }: Draft) =>
    isRefused && messages.some((one) => one.id === id && one.message === text.trim() && !one.isOnItsWay);
  return drafts.some(isThere) ? drafts.filter((draft) => !isThere(draft)) : drafts;
}
