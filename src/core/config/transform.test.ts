/*
 * Tests how a server document becomes the app's configuration: first the merging of JSON on its
 * own, then the whole conversion with its layers of defaults, and at the end the configuration
 * embedded in the build. The conversion tests use small documents built by `template` and
 * `documentWith`, on top of a fake default theme that is registered again before each test.
 */
import { getCustomerConfig, replaceConfig } from "@/core/config-state";
import { mergeBaseAndCustomJson, type SchoolConfigResponse, setSchoolConfigDataOnSuccess } from ".";
import { loadEmbeddedSchoolConfig } from "./embedded";
import { provideThemeDefaults } from "./themeDefaults";

const themeUi = { space: [0, 4, 8], card: { radius: 4 } };
// Registering also discards the theme loaded by the previous test. The loader returns the same
// `themeUi` object each time, so a conversion that changed it would affect later tests.
beforeEach(() =>
  provideThemeDefaults(async () => ({
    themeUi,
    lightColors: { a: "kit", b: "kit" },
    darkColors: { a: "kit dark" },
  })),
);

// Each row holds a name, the base, the custom settings, `keepLists` and the expected result.
test.each([
  ["arrays are merged by element", { a: [1, 2, 3] }, { a: [9] }, false, { a: [9, 2, 3] }],
  ["with keepLists, an array replaces the whole array", { a: [1, 2, 3] }, { a: [9] }, true, { a: [9] }],
  ["an empty array replaces the array", { a: [1, 2, 3] }, { a: [] }, false, { a: [] }],
  ["an empty object replaces the object", { a: { b: 1 } }, { a: {} }, false, { a: {} }],
  ["a text replaces an object", { a: { b: 1 }, c: 1 }, { a: "x" }, false, { a: "x", c: 1 }],
  ["an object can't replace a text", { a: "x" }, { a: { b: 1 }, c: 2 }, false, { a: "x", c: 2 }],
])("merging: %s", (_name, base, custom, keepLists, merged) => {
  expect(mergeBaseAndCustomJson(base, custom, keepLists)).toEqual(merged);
});

// Since no copy is made, whoever changes the result also changes the defaults.
test("merging without custom settings returns the default object itself", () => {
  expect(mergeBaseAndCustomJson(themeUi, null)).toBe(themeUi);
});

/**
 * Text is passed on unchanged, so that a test can supply invalid JSON.
 */
const template = (theme_type: string, content: unknown) => ({
  theme_type,
  base_ui_data: typeof content === "string" ? content : JSON.stringify(content),
});
const documentWith = (custom: unknown[] | null, standard: unknown[] | null) =>
  ({
    school_config: { school_id: 7 },
    custom_templates: custom,
    standard_templates: standard,
  }) as SchoolConfigResponse;

// The second school `template_config` wins over the first. The broken `theme_ui_config` falls back
// to the standard one, whose `space` of [1] is merged into [0, 4, 8] as [1, 4, 8]. The school's
// light colours replace the standard light theme as a whole, so `b` comes from the kit and isn't
// "standard".
test("a school's templates override the standard ones, and those override the defaults of the UI kit", async () => {
  const configuration = await setSchoolConfigDataOnSuccess(
    documentWith(
      [
        template("template_config", { lastUpdatedVersion: 1 }),
        template("template_config", {
          lastUpdatedVersion: 2,
          screen: { store: { content: [{ width: 1 }] } },
        }),
        template("theme_ui_config", "{broken"),
        template("mobile_theme_ui", { defaultColorMode: "dark", light_brand_colors: { a: "brand" } }),
      ],
      [
        template("template_config", {
          card: { x: {} },
          screen: { store: { content: [{}, {}], header: { order: ["a"] } } },
        }),
        template("theme_ui_config", { space: [1], card: { radius: 8 } }),
        template("light_theme", { b: "standard" }),
        template("dark_theme", { a: "standard dark" }),
      ],
    ),
  );
  // Arrays must match in length here, so `content` also shows that the school's single entry
  // replaced both standard ones.
  expect(configuration).toMatchObject({
    schoolData: { school_id: 7 },
    mobileTemplateConfig: {
      lastUpdatedVersion: 2,
      card: { x: {} },
      screen: { store: { content: [{ width: 1 }], header: { order: ["a"] } } },
    },
    themeUiConfig: { space: [1, 4, 8], card: { radius: 8 } },
    evaLightColorTheme: { a: "brand", b: "kit" },
    evaDarkColorTheme: { a: "standard dark" },
    mobileCustomizationConfigs: { defaultColorMode: "dark" },
  });
  // The defaults are shared between conversions, so merging must not write into them.
  expect(themeUi).toEqual({ space: [0, 4, 8], card: { radius: 4 } });
});

test("a document without templates results in the default theme and an empty template", async () => {
  expect(await setSchoolConfigDataOnSuccess(documentWith(null, null))).toMatchObject({
    mobileTemplateConfig: {},
    themeUiConfig: themeUi,
    evaLightColorTheme: { a: "kit", b: "kit" },
  });
});

test.each([
  ["<html>Sign in to the network</html>"],
  [null],
  [{}],
  [{ school_config: { school_id: "seven" } }],
])("%j is rejected as a configuration", (document) =>
  expect(setSchoolConfigDataOnSuccess(document as SchoolConfigResponse)).rejects.toThrow(),
);

const buildFor = (schoolId: number) =>
  replaceConfig({ customerConfig: { ...getCustomerConfig(), SCHOOL_ID: schoolId } });

test("the school record in the build is a complete document", async () => {
  buildFor(7);
  const document = await loadEmbeddedSchoolConfig();
  const configuration = await setSchoolConfigDataOnSuccess(document);
  // `learner_segment` is JSON inside a text. If it is missing, parsing the empty text throws and
  // the test fails.
  expect(JSON.parse(document.school_config.learner_segment ?? "")).toHaveProperty("learner_segment_enabled");
  expect(configuration.mobileTemplateConfig.navigation_config?.initalMarketPlaceScreens).not.toHaveLength(0);
});

test("a configuration of another school in the build is rejected", async () => {
  buildFor(42);
  await expect(loadEmbeddedSchoolConfig()).rejects.toThrow("without its school's configuration");
});
