/*
 * Checks how a text is chosen from the built-in English ones, those in the build's settings and a
 * school's own. The module keeps its texts in variables that outlive a call, so each test takes
 * its functions from one fresh instance. `startWithPages` has the page texts loaded before a
 * configuration is applied, while `start` leaves only those for the first screen. The mock of the
 * build's settings stays registered for later loads, so a test added after those that use it would
 * get it too.
 */
import type * as Texts from ".";

/**
 * Loads the module again, as at an app start, because the old instance still contains the texts that earlier tests have
 * applied.
 */
function start(): typeof Texts {
  jest.resetModules();
  // The import above is only of types and loads nothing, so this call is what creates the new
  // instance.
  return require(".");
}

/** Starts the app and loads the texts that are needed once a page is open. */
async function startWithPages(): Promise<typeof Texts> {
  const app = start();
  await app.loadPageTexts();
  return app;
}

const withCustom = (custom: unknown) => ({ i18nConfig: { custom } });

test("returns English texts before a school's configuration is known", () => {
  const { I18n } = start();
  expect(I18n.t("common:errorHead.timeOut")).toBe("Time out");
  expect(I18n.t("Network_error")).toMatch(/^Failed to connect to the internet/);
});

// The date "1 Jan" is not a number: it fits no interval and never selects the plural form, but it
// still fills the placeholder.
test.each([
  ["lesson_count", 0, " "],
  ["lesson_count", 1, "1 lesson"],
  ["lesson_count", 2, "2 lessons"],
  ["Valid_for_obj.hour", 1, "Valid for 1 hour"],
  ["Valid_for_obj.day", 7, "Valid for 7 days"],
  ["common:test_with_count", 0, "0 tests"],
  ["common:scheduledOn", "1 Jan", "Scheduled On 1 Jan"],
] as const)("%s with a count of %s", async (key, count, text) => {
  const { I18n, initializeI18n } = await startWithPages();
  initializeI18n({});
  expect(I18n.t(key, { count })).toBe(text);
});

test("replaces placeholders without escaping, and keeps those without a value", () => {
  const { I18n, initializeI18n } = start();
  initializeI18n(withCustom({ en: { common: { greeting: "{{name}} & {{school.name}}, {{rest}}" } } }));
  // Placeholders are replaced in a single pass, so the `{{rest}}` that comes in with `name` is not
  // looked up again.
  const values = { name: "<b>{{rest}}</b>", school: { name: "A&B" } };
  expect(I18n.getValue("greeting" as never, values)).toBe("<b>{{rest}}</b> & A&B, {{rest}}");
});

test("uses the first custom language, and English for texts that the school doesn't have", async () => {
  const { I18n, initializeI18n } = await startWithPages();
  initializeI18n(withCustom({ hi: { common: { add: "जोड़ें" } }, fr: { common: { add: "Ajouter" } } }));
  expect(I18n.t("common:add")).toBe("जोड़ें");
  expect(I18n.t("common:errorHead.timeOut")).toBe("Time out");
  expect(I18n.getValue("validForObj.dayPlural", { count: 3 })).toBe("Valid for 3 days");
  expect(I18n.t("product:lesson_with_count", { count: 5 })).toBe("5 lessons");
  // The default namespace isn't copied into the school's language, so this text is found through
  // the fallback to English.
  expect(I18n.t("Network_error")).toMatch(/^Failed to connect to the internet/);
});

test("school texts override single texts, with nested or flat keys", async () => {
  const { I18n, builtKey, initializeI18n } = await startWithPages();
  const error = { "400.title": "Try once more" };
  const player = { lessonTag: { video: "Film" } };
  // The empty `fileChooser` removes the built-in group, so its key is shown. The group for `add`
  // is dropped, because a group can't replace a text. For `count`, 3 lies in 2-4 and 9 in 5-inf.
  const common = {
    fileChooser: {},
    add: { deeper: "lost" },
    later: "Soon",
    count_interval: "(2-4){few};(5-inf){many}",
  };
  initializeI18n(withCustom({ en: { error, player, common, canteen: { menu: "Soup" } } }));
  expect(I18n.t("error:400.title")).toBe("Try once more");
  expect(I18n.t("error:400.subTitle")).toBe("Please refresh and try again");
  expect(I18n.t("player:lessonTag.video")).toBe("Film");
  expect(I18n.t("player:lessonTag.pdf")).toBe("pdf");
  expect(I18n.t("common:later")).toBe("Soon");
  expect(I18n.t("common:fileChooser.camera")).toBe("fileChooser.camera");
  expect(I18n.t(builtKey("canteen:menu"))).toBe("Soup");
  expect([3, 9].map((count) => I18n.t(builtKey("common:count"), { count }))).toEqual(["few", "many"]);
});

test.each<[unknown]>([[null], [false], [[]], [{}]])(
  "%j instead of a text does not replace the built-in text",
  (value) => {
    const { I18n, initializeI18n } = start();
    initializeI18n(
      withCustom({ en: { common: { tryAgain: value, "errorHead.timeOut": value }, product: value } }),
    );
    expect([I18n.getValue("tryAgain"), I18n.getValue("errorHead.timeOut")]).toEqual([
      "Try Again",
      "Time out",
    ]);
  },
);

test("school texts can't change the prototype of objects", () => {
  const { I18n, builtKey, initializeI18n } = start();
  // `JSON.parse` creates "__proto__" as an ordinary own property, while an object literal would
  // set the prototype and leave nothing to test.
  const custom = JSON.parse(
    '{"en":{"__proto__":{"x":"1"},"common":{"__proto__":{"polluted":"yes"},"constructor":"no"}}}',
  );
  initializeI18n(withCustom(custom));
  expect(({} as { polluted?: string }).polluted).toBeUndefined();
  expect(I18n.getValue(builtKey("polluted"))).toBe("polluted");
  // Lookups accept own properties only, so the inherited `toString` doesn't count as a text.
  expect(I18n.getValue(builtKey("toString"))).toBe("toString");
});

test("returns the key without its namespace if there is no text", () => {
  const { I18n, builtKey, initializeI18n } = start();
  initializeI18n({});
  expect(I18n.t("common:details")).toBe("details");
  expect(I18n.t(builtKey("expiredOn"))).toBe("expiredOn");
  expect(I18n.getValue("expiredOn")).toBe("Expired on");
  // "Class 9" is not a namespace, so the colon belongs to the key and nothing is cut off.
  expect(I18n.getValue(builtKey("Class 9: all"))).toBe("Class 9: all");
});

test("texts for the start are available at once, and all others are loaded with the pages, including the school's own", async () => {
  const { I18n, initializeI18n, loadPageTexts } = start();
  const words = ["Network_error", "errorHead.error_404", "Update_Message", "common:retry"] as const;
  // A missing text would return its key, and none of these keys matches: they start in lower case
  // or have an underscore after the first word.
  for (const key of words) expect(I18n.t(key)).toMatch(/^[A-Z][a-z]+( |$)/);
  initializeI18n(
    withCustom({ en: { player: { lessonTag: { video: "Film" } }, translation: { My_courses: "Mine" } } }),
  );
  expect([I18n.t("player:lessonTag.video"), I18n.t("player:lessonTag.pdf")]).toEqual([
    "Film",
    "lessonTag.pdf",
  ]);
  // Loading applies the stored configuration again, so "Film" survives while "pdf" appears beside
  // it.
  await loadPageTexts();
  expect([I18n.t("player:lessonTag.video"), I18n.t("player:lessonTag.pdf")]).toEqual(["Film", "pdf"]);
  expect([I18n.t("My_courses"), I18n.t("Certificate")]).toEqual(["Mine", "Certificate"]);
  expect(I18n.t("errorHead.no_notes")).toBe("No notes");
});

const startBuiltWith = (Languages: string) => {
  const build = jest.requireActual("@/platform/build");
  // `doMock` has to run before the module is required, because the build's texts are read while it
  // loads. Resetting the modules keeps this mock.
  jest.doMock("@/platform/build", () => ({ ...build, buildValues: { Languages } }));
  return startWithPages();
};

test("the build's English texts replace single texts of the default namespace", async () => {
  const { I18n, initializeI18n } = await startBuiltWith(
    '{"en":{"Network_error":"No signal","errorHead":{"error_404":"Lost"}}}',
  );
  // With "hi" as the language, the build's texts are reached through the English fallback.
  initializeI18n(withCustom({ hi: {} }));
  expect(I18n.t("Network_error")).toBe("No signal");
  expect(I18n.t("errorHead.error_404")).toBe("Lost");
  expect(I18n.t("errorHead.no_notes")).toBe("No notes");
});

// In turn: invalid JSON, JSON that isn't an object, a language that isn't a group, and a text in
// place of a group.
test.each(["de", '"de"', '{"en":"de"}', '{"en":{"errorHead":"Oops"}}'])(
  "a build whose texts are %s uses the built-in ones",
  async (languages) => {
    const { I18n, initializeI18n } = await startBuiltWith(languages);
    initializeI18n(withCustom({ en: { common: { errorHead: "Oops" } } }));
    expect(I18n.t("errorHead.no_notes")).toBe("No notes");
    expect(I18n.t("common:errorHead.timeOut")).toBe("Time out");
  },
);
