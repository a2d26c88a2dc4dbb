/**
 * Defines the app's lengths, borders, corner radii and shadows, and the default frames of common
 * components. The plain lists at the top feed `scale`, which turns each list's indexes into
 * numbered steps and adds named entries, so `space[2]` and `space.card` are both 8. Most names
 * point to a step by its index, while others have a length of their own. Each scale is frozen, but
 * the surrounding object isn't.
 */
type Steps = Readonly<Record<number, number>>;

/** A scale of lengths, with numbered steps and named entries. */
const scale = <Names extends Record<string, number>>(steps: readonly number[], names: Names): Steps & Names =>
  Object.freeze({ ...steps, ...names }) as unknown as Steps & Names;

/**
 * Also the source of `fontSizes`, so a change here affects texts and icons as well as gaps. Insert
 * new values only at the end: names refer to positions, such as `spaces[5]` for 20.
 */
const spaces = [0, 4, 8, 12, 16, 20, 24, 28, 32, 36, 40, 44, 48, 64];
/**
 * Steps grow by 8 up to 128 at index 16. From 168 at index 17, they grow by 96, so `sizes[18]` is
 * 264.
 */
const sizes = [
  0, 8, 16, 24, 32, 40, 48, 56, 64, 72, 80, 88, 96, 104, 112, 120, 128, 168, 264, 360, 456, 552, 648, 744,
  840, 936, 1032, 1128,
];
const borders = [0, 1, 2, 4, 6, 8, 10];
const corners = [0, 2, 4, 6, 8, 10, 12, 14, 16, 18, 20];

/**
 * Android draws the shadow from `elevation`, and iOS from the three `shadow` values, so each depth
 * needs both.
 */
const depth = (height: number, shadowOpacity: number, shadowRadius: number, elevation: number) => ({
  shadowOffset: { width: 0, height },
  shadowOpacity,
  shadowRadius,
  elevation,
});
const depths = {
  smallComponent: depth(1, 0.2, 1.41, 2),
  mediumComponent: depth(2, 0.23, 2.62, 4),
  largeComponent: depth(1, 0.18, 1, 1),
};
/**
 * `button`, `textField`, `dialog` and others share this one object, so changing it in place would
 * change them all. `card` spreads it into a copy.
 */
const framed = { borderWidth: 1, borderRadius: 4 };

/** The app's scales of lengths, before the fonts are added and the lengths are adapted to the screen's width. */
export const baseThemeUi = {
  space: scale(spaces, {
    card: spaces[2],
    layout: spaces[4],
    inputFieldsSpacing: spaces[6],
    errorMessageForActions: spaces[2],
    headerTextForPage: spaces[5],
    formActionFieldsSpacing: spaces[2],
    smallColumn: spaces[10],
    smallSpace: spaces[1],
    priceText: spaces[5],
    iosModal: spaces[10],
    authVerificationText: spaces[5],
  }),
  sizes: scale(sizes, {
    xsHeight: 1,
    card: sizes[17],
    layout: sizes[18],
    iconSize: sizes[2],
    largeIconContainer: sizes[9],
    largeIconContainerWidth: sizes[12],
    header: sizes[6],
    thumbnail: sizes[13],
    thumbnailImage: sizes[15],
    thumbnailImageWidth: sizes[9],
    emptyIcon: sizes[2],
    progressBarWidth: sizes[18],
    listItemHeight: sizes[6],
    xsColumnWidth: sizes[4],
    smallColumnWidth: sizes[5],
    largeBarContainer: 190,
    timerContainer: sizes[15],
    listTitleWidth: sizes[18],
    userNameCard: sizes[13],
    reviewList: 220,
    author: 60,
    statusBoard: 80,
    statusBoardWidth: 100,
    cardHeight: 180,
    smallViewAllHeight: 222,
    viewAllHeight: 244,
    smallCourseCardWidth: 160,
    courseCardWidth: 220,
    playIcon: 53.33,
    inset: 4,
    mediumCard: 210,
    smallSubscriptionTopCard: 140,
    subscriptionTopCard: 200,
    subscriptionCardImage: 178,
    subscriptionPlanCard: 178,
    hallOfFameCardHeight: 150,
    postDetailsTitle: 304,
    pinnedCardWidth: 300,
  }),
  fontSizes: scale(spaces, {
    iconSize: spaces[4],
    minFontSize: spaces[3],
    modalBack: spaces[6],
    rating: spaces[8],
    smallIcon: spaces[3],
    mediumIcon: spaces[4],
    largeIcon: spaces[6],
    categoryTitle: 10,
  }),
  borderWidths: scale(borders, {
    smallComponent: borders[1],
    mediumComponent: borders[1],
    largeComponent: borders[1],
  }),
  borderStyles: { smallComponent: "solid", mediumComponent: "dashed", largeComponent: "dotted" },
  radii: scale(corners, {
    smallComponent: corners[3],
    mediumComponent: corners[3],
    largeComponent: corners[2],
  }),
  depths,
  card: {
    appearance: "elevated",
    ...framed,
    dropShadow: depths.mediumComponent,
    maxWidth: 480,
    minWidth: 256,
  },
  button: framed,
  textField: framed,
  snackbar: framed,
  pinInput: framed,
  progressBar: { borderRadius: 4 },
  dialog: framed,
  datePicker: framed,
  customStyles: { feedCard: { postTypeBgColor: "color-info-200" } },
};
