/*
 * Checks the configuration that the sample school serves over HTTP, and the readability of the
 * colours in it. One server runs for all tests and is reset after each of them. The tests compare
 * the served document with the bundled `school.json`, which tells changes made by the server from
 * what the source holds.
 */
import { rmSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { type SampleSchool, startSampleSchool } from "../index";
import { toRgb } from "./colours";
import source from "./school.json";

let school: SampleSchool;
beforeAll(async () => {
  school = await startSampleSchool();
});
afterEach(() => school.reset());
afterAll(() => school.close());

const fetchConfig = async (id: number) =>
  (await fetch(`${school.settings.API_BASE_URL}/config/school_config?school_id=${id}`)).json();

/**
 * Served templates carry `base_ui_data` as a JSON string, while the bundled source holds it as an
 * object, so it is parsed before the two are compared. An unknown kind gives null instead of a
 * parse error.
 */
const template = (
  document: { standard_templates: { theme_type: string; base_ui_data: string }[] },
  kind: string,
) => JSON.parse(document.standard_templates.find((one) => one.theme_type === kind)?.base_ui_data ?? "null");

test("the served configuration differs from the bundled one only in the school's name", async () => {
  const served = await fetchConfig(7);
  expect(served.school_config.school_name).toBe("Lumen Academy Online");
  expect(source.school_config.school_name).toBe("Lumen Academy");
  expect(template(served, "template_config")).toEqual(source.standard_templates[0].base_ui_data);
});

test("JSON strings in the configuration are valid, and all host placeholders are replaced", async () => {
  const served = await fetchConfig(7);
  const { signup_settings, learner_segment, external_drawer_links } = served.school_config;
  expect(JSON.parse(signup_settings).types.email).toBe(true);
  expect(JSON.parse(learner_segment).allow_learner_selection).toBe(false);
  expect(JSON.parse(external_drawer_links)[0].link).toContain(school.settings.WEB_URL);
  expect(JSON.stringify(served)).not.toContain("{{");
});

test("institutes have different ids", async () => {
  expect((await fetchConfig(42)).school_config).toMatchObject({
    school_id: 42,
    is_pellumo_android_enabled: true,
  });
  expect((await fetchConfig(11)).school_config.is_pellumo_android_enabled).toBe(false);
  expect(await fetchConfig(4242)).toHaveProperty("message");
});

test("a school with a file in `schools` is served, also if the file was created after the start", async () => {
  const path = join(__dirname, "../../schools/config-test.json");
  // The server is already running here, so the school can be found only if the folder is read on
  // request. The id is a string in the file and a number in the answer.
  writeFileSync(path, JSON.stringify({ SCHOOL_ID: "4711", NAME: "Kestrel Street" }));
  // Removes the file even if the request fails. Otherwise it would stay in the folder and be there
  // for later runs.
  const served = await fetchConfig(4711).finally(() => rmSync(path));
  expect(served.school_config).toMatchObject({ school_id: 4711, school_name: "Kestrel Street" });
  expect(template(served, "template_config")).toEqual(source.standard_templates[0].base_ui_data);
});

/**
 * Relative luminance as WCAG defines it: channels are made linear, then weighted by how bright the
 * eye sees them. Black gives 0 and white 1.
 */
const luminance = (colour: string) =>
  toRgb(colour)
    .map((part) => part / 255)
    .map((part) => (part <= 0.03928 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4))
    .reduce((sum, part, index) => sum + part * [0.2126, 0.7152, 0.0722][index], 0);

/**
 * Sorting first makes the order of the two colours irrelevant. The ratio runs from 1 for equal
 * colours to 21 for black and white, as 1.05 / 0.05.
 */
const contrast = (one: string, other: string) => {
  const [low, high] = [luminance(one), luminance(other)].sort((a, b) => a - b);
  return (high + 0.05) / (low + 0.05);
};

test.each([
  ["light", 7],
  ["dark", 7],
  ["light", 42],
  ["dark", 42],
  ["light", 8],
  ["dark", 8],
])("%s colours of school %i are readable on all backgrounds and buttons", async (mode, id) => {
  const served = await fetchConfig(id);
  const custom = JSON.parse(served.custom_templates[0].base_ui_data)[`${mode}_brand_colors`];
  // Schools with colours of their own have them in the first custom template. Without them the
  // standard theme applies.
  const tokens: Record<string, string> = custom ?? template(served, `${mode}_theme`);
  const grounds = (mode === "light" ? [100, 200, 300, 400] : [800, 900, 1000, 1100]).map(
    (step) => tokens[`color-basic-${step}`],
  );
  const inks = ["primary-500", "success-500", "info-500", "warning-500", "danger-500", "basic-600"];
  // 4.5 is the WCAG AA minimum for normal text. Collecting the failing inks makes a failed test
  // name them.
  const unreadable = inks.filter((ink) =>
    grounds.some((ground) => contrast(tokens[`color-${ink}`], ground) < 4.5),
  );
  expect(unreadable).toEqual([]);
  expect(contrast(tokens["color-primary-500"], tokens["text-control-color"])).toBeGreaterThan(4.5);
});
