/*
 * Checks the text helpers: removing and detecting HTML, storing typed text, server encoding, table
 * classes, title search and seeded shuffling. Several tests belong together as pairs of opposite
 * functions, where writing and then reading must return the original text. Others pin exact
 * output, including cases that must stay unchanged.
 */
import {
  appendTavoTableClassToText,
  checkIsValidEmail,
  decodeEscapes,
  decodeHtmlEntities,
  decodeServerData,
  encodeServerData,
  getStringType,
  getUserFirstName,
  isHtml,
  matchAndReplaceValueInString,
  readWritten,
  StripHTML,
  StripQuestions,
  safeDecodeURIComponent,
  searchTitles,
  shuffleBySeed,
  stripMath,
  writeTyped,
} from ".";

test("removing HTML and formulas leaves the text for a preview", () => {
  expect(stripMath("a \\(x\\) b \\[y\\] c")).toBe("a  b \\[y\\] c");
  expect(StripHTML("a&NBSP;<b\n>b</b>")).toBe("ab");
  // "<br>" and "&nbsp;" become spaces, but "<br/>" is removed like other tags, so "b" and "c"
  // join.
  expect(StripQuestions("<style>p{}\n</style>a<br>b<br/>c&nbsp;<p>d")).toBe(" a bc d");
  // The limit counts the text without tags, and exactly 100 characters get no dots.
  expect(StripQuestions(`<p>${"x".repeat(100)}</p>`)).toBe("x".repeat(100));
  expect(StripQuestions("x".repeat(101))).toBe(`${"x".repeat(100)}...`);
  expect(StripQuestions(null)).toBe("");
});

// "x<p and p>q" looks like a tag, but "and" has no value and so isn't accepted as an attribute.
test.each([
  ["If x<y and y>z then\n  x<z & more", false],
  ["x<p and p>q", false],
  ["Why <b>not</b>?", true],
  ["one<br>two", true],
  ["<img src=\"a.png\" alt=''>", true],
  ["salt &amp; pepper", true],
])("%j is HTML: %s, and tags are only removed from HTML", (text, expected) => {
  expect(isHtml(text)).toBe(expected);
  if (!expected) expect(StripHTML(text)).toBe(text);
});

// The first two texts count as HTML for `isHtml` although they were typed, so storing them as they
// are would lose their tags or entities when they are read.
test.each(["Why does <b>moss</b> need </p> here", "Is &lt; a sign?\nOr <br> one?", "x<y and y>z & more"])(
  "typed text is shown exactly as it was typed: %j",
  (typed) => {
    const stored = writeTyped(typed);
    expect(readWritten(stored)).toBe(typed);
    // Saving without a change must return the stored text itself.
    expect(writeTyped(typed, stored)).toBe(stored);
  },
);

test("text from the web keeps its formatting until it is changed", () => {
  const stored = "<p>Salt &amp; <b>pepper</b></p>";
  expect(readWritten(stored)).toBe("Salt & pepper");
  expect(writeTyped("Salt & pepper", stored)).toBe(stored);
  expect(writeTyped("Salt, pepper", stored)).toBe("Salt, pepper");
});

test("text with many unclosed tags is processed quickly", () => {
  const start = Date.now();
  // "</b>" makes the text count as HTML, and its ">" is the last one, so the 400,000 characters
  // after it are not searched. Trying each "<" up to the end would take billions of steps.
  StripHTML(`x</b>${"<!".repeat(200_000)}`);
  expect(Date.now() - start).toBeLessThan(10_000);
});

// 99999999 is above the last code point, for which `String.fromCodePoint` would throw, so the
// entity stays.
test.each([
  ["&#65;&#x42;&amp;", "A&#x42;&amp;"],
  ["&#128512;", "😀"],
  ["&#99999999;", "&#99999999;"],
])("entities in %s", (text, decoded) => expect(decodeHtmlEntities(text)).toBe(decoded));

// An unquoted class gets quotes, because the value contains a space once the second class is
// added.
test.each([
  ["no table at all", "<p class='x'>table</p>", "<p class='x'>table</p>"],
  ["a plain table", "<table><tr></table>", '<table class="TAVO_Table_sort"><tr></table>'],
  ["other classes stay", "<TABLE class='a b' id=1>", "<TABLE class='a b TAVO_Table_sort' id=1>"],
  [
    "a table that already has the class",
    '<table class="TAVO_Table_sort">',
    '<table class="TAVO_Table_sort">',
  ],
  ["an unquoted class", "<table border=1 class=a>", '<table border=1 class="a TAVO_Table_sort">'],
  [
    "a class in another attribute",
    '<table title="x class=a">',
    '<table class="TAVO_Table_sort" title="x class=a">',
  ],
  ["a table in a quoted value", '<img alt="<table>">', '<img alt="<table>">'],
  ["a table in a comment", "<!-- <table> -->", "<!-- <table> -->"],
])("table class: %s", (_name, html, expected) => expect(appendTavoTableClassToText(html)).toBe(expected));

test("encoding and decoding server texts returns the original text, and decoded texts stay unchanged", () => {
  const text = "naïve “हिन्दी” 😀 100%";
  // "é" is the two bytes C3 A9 in UTF-8, and each byte becomes one character.
  expect(encodeServerData("é")).toBe("Ã©");
  expect(decodeServerData(encodeServerData(text))).toBe(text);
  expect(decodeServerData(text.replace(" 100%", ""))).toBe("naïve “हिन्दी” 😀");
  expect(decodeServerData("100%")).toBe("100%");
  expect(decodeServerData("caf\xe9 %41")).toBe("café A"); // not valid UTF-8, so percent escapes are decoded instead
  expect(decodeServerData("")).toBeNull();
  // Half of a surrogate pair has no UTF-8 form and is encoded like the replacement character.
  expect(encodeServerData("\uD800")).toBe(encodeServerData("\uFFFD"));
});

test("each escape is decoded to one character, and everything else stays unchanged", () => {
  // "%c3%a9" gives two characters, not "é", because escapes are not combined as UTF-8 here.
  // Incomplete escapes and "+" stay.
  expect(decodeEscapes("caf%E9 %u0939%c3%a9 50% off+1 %zz %u12")).toBe("café हÃ© 50% off+1 %zz %u12");
});

test("text that can't be decoded is returned unchanged and logged", () => {
  // The mocks keep the expected messages out of the test output and record them for the checks
  // below.
  const log = jest.spyOn(console, "log").mockImplementation();
  const warn = jest.spyOn(console, "warn").mockImplementation();
  expect(safeDecodeURIComponent("50% off")).toBe("50% off");
  expect(decodeServerData("ह 50% off")).toBe("ह 50% off");
  expect(log).toHaveBeenCalledWith("err decoding value ::decodeURIComponent)", expect.any(Error));
  expect(warn.mock.calls[0][0]).toMatch(
    /Warning in 'decodeServerData\(\)' of 'main' : Error:URIError.* Str: ह 50% off$/,
  );
});

test.each([
  [" a.b+c@school-x.co.uk ", true],
  ["a..b@school.com", false],
  ["a@school.c", false],
  ["a@school", false],
  ["", false],
  [undefined, false],
])("e-mail address %s", (text, isValid) => expect(checkIsValidEmail(text)).toBe(isValid));

test("finds first names, replaces patterns and detects the type of a text", () => {
  expect(getUserFirstName("first second")).toBe("First");
  expect(getUserFirstName(" first second")).toBe(" first second");
  // "$&" would insert the match if it were used as a replacement pattern, but it has to appear
  // literally. A run of "-" is replaced once.
  expect(matchAndReplaceValueInString("a--b-c", "-", "$&")).toBe("a$&b$&c");
  // Formulas are checked before HTML, so the second text gives 2 despite its "<p".
  expect(["plain", "\\(x\\)<p", "<p>x", '<p style="">'].map(getStringType)).toEqual([0, 2, 3, 1]);
});

const titles = [
  "Advanced Microbiology",
  "Cell part 2",
  "History of the ancient world",
  "The art of war",
  "Art",
  null,
];
// The order of the found titles is part of each check. "biology" finds nothing, although it is the
// end of "Microbiology".
test.each([
  ["misspelt", "micobiology", ["Advanced Microbiology"]],
  ["the beginning of a later word", "worl", ["History of the ancient world"]],
  ["too far off", "biology", []],
  ["better and more matches first", "art", ["Art", "The art of war", "Cell part 2"]],
  [
    "a title that begins with the term first",
    "the art",
    ["The art of war", "History of the ancient world", "Art", "Cell part 2"],
  ],
  ["fewer letters than the minimum for a match", "of", []],
  ["only spaces", "  ", []],
])("titles found by a term: %s", (_name, term, found) =>
  expect(searchTitles(titles, term, (title) => title)).toEqual(found),
);

test("a seed always results in the same order, and different seeds in different ones", () => {
  const list = "abcdefgh".split("");
  const order = (seed?: number) => shuffleBySeed(list, seed).join("");
  // These exact orders are pinned because an attempt at a test must show its questions in the same
  // order on every device. A change to the generator would reorder them.
  expect([order(1_730_000_123), order(1_730_000_124)]).toEqual(["bahcgedf", "fagdhbce"]);
  // A missing seed and NaN both count as 0.
  expect(new Set([order(), order(0), order(Number.NaN)]).size).toBe(1);
  // Sorting restores the list, so no entry is lost or doubled. The next check shows that the input
  // itself isn't reordered.
  expect([...order(7)].sort()).toEqual(list);
  expect(list.join("")).toBe("abcdefgh");
});
