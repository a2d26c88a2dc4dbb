/*
 * Checks how the app starts and recovers: with no stored data, with stale or damaged data, without
 * a server, and when parts of its own code can't be loaded. Calling `app.open()` again is the next
 * start with the storage left by the previous one. Three tools cause the trouble: `school.fault`
 * spoils the server's answers, `page.route` blocks code files in the browser, and `setNetwork`
 * reports a change of connection to the app. When a test expects recovery, it removes the cause
 * before it reports the network or presses a button, since that signal starts the retry.
 */
import { expectInFront, setNetwork, visited } from "./device";
import { openSignedIn } from "./learner";
import { type App, expect, test } from "./support";

const CONFIG = "/config/school_config";
// The school's name in the configuration from the server, and in the copy that is bundled with the app.
const served = "Lumen Academy Online";
/**
 * `toHaveTitle` compares the whole title, so this name doesn't match the longer one above, and the
 * title shows which configuration is in use.
 */
const embedded = "Lumen Academy";

/**
 * Reads a record of school 7 from the app's storage. An absent key gives null, because the text
 * "null" is parsed in its place.
 */
const read = (app: App, key: string) =>
  app.page.evaluate((name) => JSON.parse(localStorage.getItem(name) ?? "null"), `storage-id-7/${key}`);
const readSchool = (app: App) => read(app, "schoolConfigData:Schoolconfig:7");

test("a first start fetches the configuration without a session, and later starts work without a server", async ({
  app,
  school,
}) => {
  await app.open();
  await expect(app.page).toHaveTitle(served);
  const [first] = school.requests({ path: CONFIG });
  // `toEqual` also fails on additional parameters, so this fixes the complete query.
  expect(first.query).toEqual({ school_id: "7", ui_attribute_version: "5" });
  expect(first.headers).not.toHaveProperty("authorization");
  // The outer record must have exactly these fields, while `objectContaining` leaves the
  // configuration inside open. A change to the stored version number has to be repeated here.
  expect(await readSchool(app)).toEqual({
    data: {
      schoolConfig: expect.objectContaining({
        schoolData: expect.objectContaining({ school_name: served }),
      }),
      lastFetchTime: expect.any(Number),
    },
    version: 52,
    ts: expect.any(Number),
  });

  // With the server gone, the name from the server can only come from storage.
  await school.close();
  await app.open();
  await expect(app.page).toHaveTitle(served);
});

test("a first start sends each request of its screen only once", async ({ app, school }) => {
  await app.open();
  // These three checks wait for different parts of the screen, so that their requests have been
  // sent before they are counted.
  await expect(app.page.getByText("Owls Before Dawn")).toBeVisible();
  await expect(app.page.getByRole("button", { name: "1 / 5" }).first()).toBeVisible();
  await expect(app.page.getByRole("heading", { name: "Courses" })).toBeVisible();
  const paths = ["/fetch_properties", "/courses/", "/alerts", "/categories", "/post_types", "/v10/post"];
  const asked = paths.map((path) =>
    school.requests({ method: "GET" }).filter((one) => one.path.endsWith(path)),
  );
  // Compares the six counts with six ones. A repeated request would give 2 at its position and a
  // request that was never sent 0, so the failure shows which path is wrong.
  expect(asked.map(({ length }) => length)).toEqual(paths.map(() => 1));
});

for (const kind of ["closed", "html"] as const) {
  test(`a first start with the response "${kind}" uses the bundled configuration, and the next start the platform's`, async ({
    app,
    school,
  }) => {
    // Without a path or a limit, this holds until `clearFaults()`.
    school.fault({ kind });
    await app.open();
    await expect(app.page).toHaveTitle(embedded);
    await expect(app.page.getByRole("tab", { name: "Explore" })).toBeVisible();
    school.clearFaults();
    await app.open();
    // This start has to store the server's configuration. Its title is not checked, because the
    // new name is required only from the following start. Polling waits for the record to be
    // written.
    await expect
      .poll(async () => (await readSchool(app)).data.schoolConfig.schoolData.school_name)
      .toBe(served);
    await app.open();
    await expect(app.page).toHaveTitle(served);
  });
}

test("the products are shown although one request for their lists fails", async ({ app }) => {
  const { page } = app;
  // The first start runs undisturbed; the blocked file concerns the second one.
  await app.open();
  const file = /\/content-\w+\.js$/;
  // Blocks the file once, so that a second request for it succeeds.
  await page.route(file, (route) => route.abort(), { times: 1 });
  // Waiting for the failed request proves that the file was really requested and blocked.
  // Otherwise the test could pass without testing anything. The wait has to begin before the start
  // that causes the failure.
  const failure = page.waitForEvent("requestfailed", (request) => file.test(request.url()));
  await app.open();
  await failure;
  await page.getByRole("tab", { name: "Explore" }).click();
  await expect(page.getByText("Sky and Weather").first()).toBeVisible();
});

test("the products load without a press when a lost network returns", async ({ app, page, school }) => {
  school.fault({ kind: "closed" });
  await app.open();
  // Screens in the background can contain the same text, so only the visible one counts.
  const failure = page.getByText("Something went wrong here.").filter({ visible: true });
  await expect(failure).toBeVisible();
  await setNetwork(app, { type: "none", isConnected: false });
  // The server has to answer again before the network is reported, because the report alone must
  // trigger the loading. The test presses no button.
  school.clearFaults();
  await setNetwork(app, { type: "wifi", isConnected: true });
  await expect(page.getByText("Field Astronomy").first()).toBeVisible();
  await expect(failure).toBeHidden();
});

test("an expired session signs the learner out and opens the sign-in screen once, with an explanation", async ({
  app,
  school,
}) => {
  await openSignedIn(app, school);
  await expect(app.page.getByRole("tab", { name: "Explore" })).toBeVisible();
  // Ends all pending requests first, so that the expired token only affects requests of the next start.
  await app.page.goto("about:blank");
  school.scene("expired-tokens");
  await app.open();
  await expectInFront(app, "signin");
  await expect(app.page.getByText("Your session has expired. Please sign in again.")).toBeVisible();
  // A removed record and a record without a token both give null here, so either way of signing
  // out is accepted.
  await expect
    .poll(async () => (await read(app, "authenticationData:auth"))?.data.authToken ?? null)
    .toBeNull();
  // Several requests can be rejected for the same expired token, but together they may open the
  // sign-in screen just once.
  expect((await visited(app)).filter((screen) => screen === "signin")).toHaveLength(1);
});

for (const [part, address] of [
  ["code", /\/later-.*\.js/],
  ["texts", /\/allTexts-.*\.js/],
] as const) {
  test(`a page can be loaded again if its ${part} failed to load`, async ({ app }) => {
    const { page } = app;
    // Stays in force until `unroute`, so retries made before that fail too.
    await page.route(address, (route) => route.abort());
    await app.open();
    await page.getByRole("button", { name: "Menu" }).click();
    await page.getByText("Sign in", { exact: true }).click();
    await expect(page.getByText("Something went wrong").filter({ visible: true }).first()).toBeVisible();
    await page.unroute(address);
    // The app also retries by itself when it detects that the network is back, so the button may be gone.
    const again = page.getByRole("button", { name: "Try Again" }).filter({ visible: true }).first();
    // Repeats the whole block until it passes. The button can disappear between the visibility
    // check and the click; the short timeout then ends the attempt quickly, and the next round
    // finds the loaded page.
    await expect(async () => {
      if (await again.isVisible()) await again.click({ timeout: 1000 });
      await expect(page.getByRole("button", { name: "SIGN UP" })).toBeVisible({ timeout: 3000 });
    }).toPass();
  });
}

test("placeholders are shown before any code runs, and widgets and search don't wait for the code of other pages", async ({
  app,
  page,
}) => {
  // Matches ".js" or ".bundle" at the end of an address or before its query, such as "/a.js" and
  // "/a.bundle?x=1".
  const code = /\.(js|bundle)(\?|$)/;
  await page.route(code, (route) => route.abort());
  await app.open();
  // All code is blocked at this point, so the placeholder has to come from the HTML page itself.
  await expect(page.locator("#start")).toBeVisible();
  await page.unroute(code);
  // In the second half just the files of other pages and their texts are blocked. Widgets and
  // search must work without them.
  await page.route(/\/(later|allTexts)-.*\.js/, (route) => route.abort());
  await app.open();
  await expect(page.getByText("Upcoming Live Classes")).toBeVisible();
  // The placeholder must have been removed and not merely covered by the app.
  await expect(page.locator("#start")).toHaveCount(0);
  await page.getByRole("button", { name: "Search" }).click();
  await page.getByPlaceholder("Search").fill("weather");
  await page.getByPlaceholder("Search").press("Enter");
  await expect(page.getByText("Sky and Weather").locator("visible=true").first()).toBeVisible();
});

test("widgets, search and a tab whose code failed to load appear when the code is available", async ({
  app,
  page,
}) => {
  // Matches the files with and without the "rooms/" folder, for example "/early-1.js" and
  // "/rooms/later.js".
  const code = /\/(rooms\/)?(early|later)[-.]/;
  const failure = page.getByText("Something went wrong").filter({ visible: true });
  await page.route(code, (route) => route.abort());
  await app.open();
  const search = page.getByRole("button", { name: "Search" });
  await search.click();
  await expect(failure).toBeVisible();
  await page.keyboard.press("Escape");
  // The app is not restarted after this, so the widgets have to load their code again in the
  // running page.
  await page.unroute(code);
  await expect(page.getByText("Upcoming Live Classes")).toBeVisible();
  await search.click();
  await expect(page.getByPlaceholder("Search")).toBeVisible();
  await page.getByRole("button", { name: "Go Back" }).filter({ visible: true }).click();
  // This tab is opened here for the first time, after its code has become available.
  await page.getByRole("tab", { name: "Feed" }).click();
  await expect(page.getByText("How moss drinks").first()).toBeVisible();
  await expect(failure).toHaveCount(0);
});

test("a tab that was opened offline loads when the network is back", async ({ app, page }) => {
  const code = /\/(rooms\/)?later[-.]/;
  const failure = page.getByText("Something went wrong").filter({ visible: true });
  await page.route(code, (route) => route.abort());
  await app.open();
  await expect(page.getByRole("tab", { name: "Feed" })).toBeVisible();
  // The tab is opened while the app knows that it is offline, so the later change to "wifi" is a
  // real change for it.
  await setNetwork(app, { type: "none", isConnected: false });
  await page.getByRole("tab", { name: "Feed" }).click();
  await expect(failure).toBeVisible();
  // The code is unblocked before the network is reported. In the opposite order, a retry started
  // by the report could fail again.
  await page.unroute(code);
  await setNetwork(app, { type: "wifi", isConnected: true });
  await expect(page.getByText("How moss drinks").first()).toBeVisible();
  await expect(failure).toHaveCount(0);
});

test("the app can be restarted after it failed to render", async ({ app }) => {
  const { page } = app;
  await page.addInitScript(() => {
    // The script runs at each page load, but `sessionStorage` survives a reload. The first load
    // finds no mark, sets it and breaks the title; the load after the restart finds the mark and
    // leaves the page alone.
    if (sessionStorage.getItem("broken")) return;
    sessionStorage.setItem("broken", "once");
    // Defines the property on the document itself, which hides the browser's own one, so that the
    // app's first attempt to set a title throws.
    Object.defineProperty(document, "title", {
      set: () => {
        throw new Error("A browser without titles");
      },
    });
  });
  await app.open();
  await page.getByRole("button", { name: "Restart the app" }).click();
  await expect(page.getByRole("tab", { name: "Explore" })).toBeVisible();
});

type Stored = Record<string, Record<string, unknown>>;
/**
 * Each entry names a kind of damage and applies it to the configuration it is given. The casts to
 * `never` let values of the wrong type past the type checker.
 */
const broken: [string, (school: Stored) => void][] = [
  ["colours without the main one", (school) => (school.evaLightColorTheme["color-primary-500"] = null)],
  ["colours that are none", (school) => (school.evaLightColorTheme = [] as never)],
  ["no way of selling", (school) => (school.schoolData.pricing_model = null)],
  ["a list for a name", (school) => (school.schoolData.school_name = ["Lumen"])],
  ["no screens", (school) => (school.mobileTemplateConfig.navigation_config = 0)],
  ["no template", (school) => (school.mobileTemplateConfig = "" as never)],
  ["texts that are none", (school) => (school.i18nConfig = { custom: { en: { common: null } } })],
  ["no school at all", (school) => (school.schoolData = {})],
];

test("the app opens with any damaged configuration in its storage", async ({ app, school }) => {
  await app.open();
  await expect(app.page.getByRole("tab", { name: "Explore" })).toBeVisible();
  // Without a server, no fetched configuration can replace the damaged one.
  await school.close();
  const key = "storage-id-7/schoolConfigData:Schoolconfig:7";
  const record = await readSchool(app);
  for (const [name, change] of broken) {
    // Each round damages a fresh copy, so the kinds of damage don't add up and a failure belongs
    // to one entry.
    const copy = structuredClone(record);
    change(copy.data.schoolConfig);
    await app.page.evaluate(([at, text]) => localStorage.setItem(at, text), [key, JSON.stringify(copy)]);
    await app.page.reload();
    // The name is passed as the message, so that a failure tells which damage caused it. The text
    // is awaited first, because an empty page would also pass the check that follows.
    await expect(app.page.locator("body"), name).toContainText(/\w/);
    await expect(app.page.getByText("Restart the app"), name).toBeHidden();
  }
});

test("colours that another release of the app has computed are computed again", async ({ app }) => {
  const { page } = app;
  const color = () =>
    page.getByRole("heading", { name: "Courses" }).evaluate((heading) => getComputedStyle(heading).color);
  // Replaces text in the stored record of prepared colours. The pattern is passed as its source
  // and rebuilt in the page with "gi", so it matches in any case and at all positions.
  const changePrepared = (part: RegExp, by: string) =>
    page.evaluate(
      ([key, from, to]) =>
        localStorage.setItem(key, (localStorage.getItem(key) ?? "").replace(new RegExp(from, "gi"), to)),
      ["storage-id-7/schoolConfigData:Schoolconfig:7:prepared", part.source, by],
    );
  await app.open();
  const usual = await color();
  await changePrepared(/#1d2e31/, "#ff0000");
  await page.reload();
  // The red colour proves that a normal start uses the prepared colours without computing them.
  // Without this step, the last check would pass even if nothing were ever stored.
  expect(await color()).toBe("rgb(255, 0, 0)");
  // Changes the mark of the release in the record. The red value is still stored with it, so the
  // usual colour can only return if the app discards the record.
  await changePrepared(/__app-\w+/, "__app-1");
  await page.reload();
  expect(await color()).toBe(usual);
});

test("a start in dark mode is dark before its code runs, and renders with the right fonts", async ({
  app,
  school,
}) => {
  const { page } = app;
  school.scene("dark-colours");
  await app.open();
  await expect(page.getByRole("tab", { name: "Explore" })).toBeVisible();
  // Blocks the app's main code, so the background measured below has to be set without it.
  await page.route(/\/index-.*\.js/, (route) => route.abort());
  await app.open();
  const ground = await page.evaluate(() => getComputedStyle(document.documentElement).backgroundColor);
  expect(ground).toBe("rgb(12, 22, 26)");

  await page.unroute(/\/index-.*\.js/);
  await page.addInitScript(() => {
    // The observer is in place before the app's code runs. When the first tab appears, it stops
    // and records the state of each font at that moment, since a later look could miss fonts that
    // were still loading.
    const watch = new MutationObserver(() => {
      if (!document.querySelector('[role="tab"]')) return;
      watch.disconnect();
      Object.assign(globalThis, { fontsAtFirst: [...document.fonts].map(({ status }) => status) });
    });
    watch.observe(document, { childList: true, subtree: true });
  });
  await app.open();
  const fonts = () => page.evaluate(() => (globalThis as { fontsAtFirst?: string[] }).fontsAtFirst);
  // The result is undefined until the first tab has been rendered, so it is polled.
  await expect.poll(fonts).toContain("loaded");
  // No visible text waits for its font. Fonts that no text uses yet have the status "unloaded".
  expect(await fonts()).not.toContain("loading");
});

test("notifications and images that are missing after an offline start load when the network is back", async ({
  app,
  school,
  page,
}) => {
  // The number is part of the button's name, so the button is found only after the notifications
  // have been loaded.
  const bell = page.getByRole("button", { name: "Notifications 20" });
  // `naturalWidth` is 0 for an image that has not loaded or has failed, so only covers that can be
  // shown are counted.
  const covers = () =>
    page.evaluate(
      () => [...document.images].filter((it) => it.src.includes("/covers/") && it.naturalWidth).length,
    );
  const course = page.getByText("Field Biology").first();
  await openSignedIn(app, school);
  await expect(bell).toBeVisible();
  await expect(course).toBeVisible();
  // The value is fixed for all later page loads and stays false to the end. The recovery therefore
  // has to follow from the change reported by `setNetwork`.
  await page.addInitScript(() => Object.defineProperty(navigator, "onLine", { value: false }));
  // Disables the browser's cache, so that images can only come from the school.
  await (await page.context().newCDPSession(page)).send("Network.setCacheDisabled", { cacheDisabled: true });
  school.fault({ kind: "closed" });
  await app.open();
  // The server can't answer now, so the course comes from stored data, while the bell and the
  // covers have to wait.
  await expect(course).toBeVisible();
  await expect(bell).toBeHidden();
  expect(await covers()).toBe(0);

  school.clearFaults();
  await setNetwork(app, { type: "wifi", isConnected: true });
  await expect(bell).toBeVisible();
  await expect(page.getByText("Upcoming Live Classes")).toBeVisible();
  await expect.poll(covers).toBeGreaterThan(0);
});
