/*
 * Changes one setting of the school at a time and checks that the matching text appears on or
 * disappears from a page. The places table supplies the data, and the loop below it turns each
 * entry into a test. A setting lives either in the app's build values or in the school's
 * configuration document, and set picks the right one by name. Each test first checks the
 * unchanged state of all its rows, then applies a row, opens the page again, checks it and
 * restores the old value.
 */
import { readSchoolBuild } from "../scripts/lib/schoolBuild";
import groups from "../src/platform/build/values.json";
import { visit } from "./device";
import { signIn } from "./learner";
import { expect, test } from "./support";

/** The name of a setting, a new value for the setting, and the text that appears or disappears with the new value. */
type Row = [name: string, value: unknown, change: "shows" | "hides", words: string];

interface Place {
  /** A text that the page always shows, whatever the values of the tested settings are. */
  always: string;
  /** The link that opens the page. */
  path?: string;
  /**
   * The app starts without a stored sign-in, so the page is seen signed out.
   */
  isVisitor?: boolean;
  /** Build settings that the page needs to show the texts that are checked. */
  build?: Record<string, string>;
  /**
   * Values for the school's configuration document. They stay in force for the whole test, as
   * build does for the build settings.
   */
  config?: object;
  rows: Row[];
}

/**
 * Kept as JSON text because the setting itself holds a string and not an object.
 */
const withGithub = JSON.stringify({
  types: { github_mobile: true },
  github_data: { mobile_client_id: "kestrel", mobile_client_secret: "sample" },
});

/**
 * Before the change, a text marked "hides" must be visible and one marked "shows" must be absent.
 * The version texts show how one line is put together: it starts as "1.0.0.1.0.7--0", APP_VERSION
 * replaces the first "1.0.0", NATIVE_VERSION the "1.0" after it, and TIME_STAMP the final 0.
 */
const places: Record<string, Place> = {
  "the start and its drawer": {
    always: "Settings",
    rows: [
      ["NAME", "Kestrel Street", "shows", "Kestrel Street"],
      ["TOP_NAV_BAR_BRAND_NAME", "Kestrel", "shows", "Kestrel"],
      ["APP_VERSION", "2.0.0", "shows", "2.0.0.1.0.7--0"],
      ["NATIVE_VERSION", "3.0", "shows", "1.0.0.3.0.7--0"],
      ["TIME_STAMP", "99", "shows", "1.0.0.1.0.7--99"],
      ["IS_QR_SCANNER_ENABLED", "false", "hides", "Qr Code"],
      ["external_drawer_links", "[]", "hides", "Library opening hours"],
      ["is_wallet_enabled", false, "hides", "Invite & Earn"],
      ["affiliate_marketing", { is_enabled: false }, "hides", "Affiliate"],
      ["is_support_enabled", 0, "hides", "Helpdesk"],
      ["community_enabled", false, "hides", "Community"],
      ["newsfeed_enabled", false, "hides", "Feed"],
    ],
  },
  "the settings": {
    always: "My Address",
    path: "account/settings",
    rows: [
      ["SHOW_INVOICES", "false", "hides", "Invoices"],
      ["PRIVACY_POLICY", "", "hides", "Privacy Policy"],
      ["segment_enabled", false, "hides", "Switch Segment"],
      ["content_version", 3, "hides", "Select video download quality"],
      ["pricing_model", "combined_type", "shows", "Subscriptions"],
      ["authentication_types", 0, "shows", "learner@lumen.school"],
    ],
  },
  "the page about the school": {
    always: "Share & Invite",
    path: "aboutus",
    rows: [
      ["MOBILE_NO", "+49 30 5550177", "shows", "+49 30 5550177"],
      ["SUPPORT_EMAIL", "help@kestrel.example", "shows", "help@kestrel.example"],
      ["TAGLINE", "Look up", "shows", "Look up"],
      ["FEATURE_GRAPGICS_LOGO", "false", "hides", "Learn something well"],
      ["ABOUT", "Birds, and where they sleep.", "shows", "Birds, and where they sleep."],
      ["FACBOOK_LINK", "", "hides", "Facebook"],
      ["INSTAGRAM_LINK", "", "hides", "Instagram"],
      ["YOUTUBE_LINK", "", "hides", "YouTube"],
      ["LINKEDIN_LINK", "https://kestrel.example", "shows", "LinkedIn"],
      ["GPLUS_LINK", "https://kestrel.example", "shows", "Google+"],
      ["twitter_link", null, "hides", "Twitter"],
      ["telegram_link", "https://kestrel.example", "shows", "Telegram"],
    ],
  },
  "the store": {
    always: "Explore",
    isVisitor: true,
    build: { HERO_HEADER: "true" },
    rows: [
      ["HERO_HEADER", "false", "hides", "+91 20 5550 0142"],
      ["SUPPORT_MOBILE", "+49 30 5550177", "shows", "+49 30 5550177"],
      ["Languages", '{"en":{"Hi":"Moin"}}', "shows", "Moin,"],
    ],
  },
  "the newsfeed": {
    always: "Share",
    path: "newsfeed",
    rows: [
      ["is_like_enabled", false, "hides", "Like"],
      ["discussion_enabled_for_posts", false, "hides", "Comment"],
    ],
  },
  "the ways to sign in": {
    always: "SIGN IN",
    isVisitor: true,
    build: { WHATSAPP_NUMBER: "+49 30 5550177" },
    config: { is_mandatory_signin: true },
    rows: [
      ["GPLUS_WEB_CLIENT_ID", "", "hides", "Continue with Google"],
      ["IS_WHATSAPPCHAT_ENABLED", "true", "shows", "Chat with Us"],
      ["IS_FB_LOGIN_ENABLED", "false", "hides", "Continue with Facebook"],
      ["signup_type", 1, "hides", "Continue with Google"],
      ["authentication_types", 2, "hides", "Continue with Google"],
      ["is_signup_restricted", true, "hides", "Already have an account?"],
      ["is_mandatory_signin", false, "shows", "Explore"],
      ["signup_settings", withGithub, "shows", "Continue with Github"],
    ],
  },
};

/**
 * A name found in this list is a build setting. Other names go to the configuration document.
 */
const buildNames = Object.values(groups).flatMap((group) => Object.keys(group));

for (const [title, { always, path, isVisitor, config, rows, ...place }] of Object.entries(places)) {
  test(`the school's settings take effect on ${title}`, async ({ app, school }) => {
    const { page } = app;
    // This object is changed in place, here and later by set. If the school had no configuration
    // 7, the next line would throw.
    const document = school.data().configurations.get(7)?.school_config as Record<string, unknown>;
    Object.assign(document, config);
    // Later sources win: the settings of the school under test replace those of the build, and the
    // place's own values replace both. The result also serves as the record of old values when a
    // row is undone.
    const build: Record<string, string> = { ...readSchoolBuild().values, ...school.settings, ...place.build };
    app.build(build);
    // A learner's sign-in is prepared once and written into the storage at each start. For
    // visitors it stays undefined, so nothing is written.
    const record = isVisitor
      ? undefined
      : JSON.stringify({ data: await signIn(school), version: 52, ts: Date.now() });
    // Clears the storage, so that every start is a first start.
    await page.addInitScript((learner) => {
      localStorage.clear();
      // Has to follow the clearing, which would otherwise remove the record as well.
      if (learner) localStorage.setItem("storage-id-7/authenticationData:auth", learner);
    }, record);
    const open = () => (path ? visit(app, school, path) : app.open());
    // Looks for the words as a text or as an accessible label. The match is exact, so "Like" isn't
    // found inside a longer text, and hidden matches don't count.
    const said = (words: string) =>
      page
        .getByText(words, { exact: true })
        .or(page.getByLabel(words, { exact: true }))
        .filter({ visible: true })
        .first();

    const expectAll = async (isChanged: boolean, shown: Row[]) => {
      // A missing text proves nothing while the page is loading, so wait for the text that is always there.
      const isThere = shown.some(([, , change]) => (change === "shows") === isChanged);
      if (!isThere) await expect(said(always)).toBeVisible({ timeout: 60_000 });
      // A text is expected when "shows" and isChanged agree: "hides" with false gives false ===
      // false, so it must be visible. The soft check lets the remaining rows run after a failure,
      // and the name tells which setting failed.
      for (const [name, , change, words] of shown)
        await expect.soft(said(words), name).toBeVisible({ visible: (change === "shows") === isChanged });
    };
    const set = (name: string, value: unknown) =>
      buildNames.includes(name)
        ? app.build({ [name]: value as string })
        : Object.assign(document, { [name]: value });

    await open();
    await expectAll(false, rows);
    for (const row of rows) {
      const [name, value] = row;
      // Read before the change, and from the same place that set writes to.
      const before = buildNames.includes(name) ? build[name] : document[name];
      set(name, value);
      await open();
      await expectAll(true, [row]);
      // Without this, rows would influence each other. Three settings hide "Continue with Google",
      // and the second and third would pass merely because the first was still in force.
      set(name, before);
    }
  });
}
