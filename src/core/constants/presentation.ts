/** Names of the theme's colour roles, used for status labels. */
export const ColorsConstant = Object.freeze({
  THEME: "theme",
  SECONDARY_THEME: "secondaryTheme",
  ON_THEME: "onTheme",
  ON_SECONDARY_THEME: "onSecondaryTheme",
  SECONDARY: "secondary",
  PRIMARY: "primary",
  LEGEND: "legend",
  GREEN: "green",
  POSITIVE: "positive",
  NEGATIVE: "negative",
  SKIPPED: "skipped",
  ERROR: "error",
  WHITE: "white",
  LIVE: "live",
  EXPIRED: "expired",
  COMING_SOON: "comingSoon",
  SCHEDULED: "scheduled",
} as const);

/** How a text has to be rendered. */
export const textType = Object.freeze({
  JUST_TEXTS: 0,
  HTML_INTENSIVE: 1, // markup with inline styles
  MATHJAX: 2,
  EASY_HTML: 3, // markup without styles
} as const);

export const socialLogin = Object.freeze({
  FB_LOGIN_TYPE: 1,
  GPLUS_LOGIN_TYPE: 2,
} as const);

export const toast = Object.freeze({
  durationDefault: 5000,
  positionDefault: "top-right",
} as const);
