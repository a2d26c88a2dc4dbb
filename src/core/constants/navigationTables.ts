/**
 * Numeric codes for the player's tabs and the left navigation button's action.
 */
export const nvaigationTabScreens = Object.freeze({
  PLAYER_SYLLABUS_TAB: 1,
  PLAYER_DISCUSSION_TAB: 2,
  PLAYER_NOTEBOOK_TAB: 3,
  PLAYER_MORE_TAB: 4,
} as const);

export const LEFTNAV_TYPE = Object.freeze({
  GO_BACK: 1,
  CLOSE: 2,
} as const);
