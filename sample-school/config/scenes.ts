/*
 * Defines scenes, named states of the sample school that change its configuration and, in some
 * cases, its other data. The helpers take a change and return a function that waits for the
 * school, so the list can be built when the module loads and a scene applied later through `set`.
 * They edit the stored document of the main school in place, which is the one the configuration
 * route serves. Changes to the screens pass through `template`, which also raises the version;
 * plain settings, texts and the colour mode do not.
 */
import { leftOpen } from "../exams/attempts";
import type { Scene } from "../kernel/scenes";
import type { School } from "../school";
import { sellPlansInMainSchool } from "../subscriptions/routes";
import { templateOf } from "./data";

/**
 * There is one list of tabs for each way of selling, so a scene that should hold for both has to
 * change both. The index signature admits further keys, such as the `initialRouteScreen` that
 * `onlyScreens` clears.
 */
interface Navigation {
  initalMarketPlaceScreens: { screenName: string; screenLabel: string }[];
  initalSubscriptionScreens: { screenName: string; screenLabel: string }[];
  drawer_config: Record<string, unknown>;
  isMandatorySignInRequired: boolean;
  [more: string]: unknown;
}

interface ScreenTemplate {
  header: { order: string[]; list: Record<string, object> };
  content: { config: Record<string, unknown>; [more: string]: unknown }[];
}

/**
 * Returns the stored document and not a copy, so what a scene assigns to it appears in the next
 * answer.
 */
const main = (school: School) => {
  const document = school.configurations.get(7);
  if (!document) throw new Error("The main school has no configuration");
  return document;
};

/**
 * Merges at the top level only: a nested value such as `learner_segment` replaces the old one as a
 * whole, so it must be given complete.
 */
const settings = (change: Record<string, unknown>) => (school: School) => {
  Object.assign(main(school).school_config, change);
};

interface Template {
  template: Record<string, { variant: string } | undefined>;
  navigation_config: Navigation;
  screen: Record<string, ScreenTemplate>;
  widget: Record<string, object>;
  lastUpdatedVersion: number;
}

/**
 * Changes the main school's template, which defines the app's screens, and increases its version number. A running app
 * detects the change by the version.
 */
export const template = (change: (template: Template) => void) => (school: School) => {
  // `change` has to edit the object it receives, since its return value is ignored. The version is
  // raised afterwards, so a change that throws leaves the number as it was.
  const changed = templateOf<Template>(main(school), "template_config");
  change(changed);
  changed.lastUpdatedVersion += 1;
};

const navigation = (change: (navigation: Navigation) => void) =>
  template(({ navigation_config }) => change(navigation_config));

/**
 * Replaces the tabs by the given screens. Each name serves as its label too, so
 * `onlyScreens("store")` gives a single tab labelled "store".
 */
const onlyScreens = (...names: string[]) =>
  navigation((plan) => {
    const screens = names.map((screenName) => ({
      screenName,
      screenLabel: screenName,
      screenIcon: "home",
      screenFilledIcon: "home",
    }));
    // Both lists are the same array from here on, so a later edit of one shows in the other.
    plan.initalMarketPlaceScreens = screens;
    plan.initalSubscriptionScreens = screens;
    // The old start screen might not be among the new tabs. JSON leaves out keys that are
    // undefined, so the setting vanishes from the served text.
    plan.initialRouteScreen = undefined;
  });

const texts = (custom: object) => (school: School) => {
  // Replaces the custom texts as a whole, so languages and keys that are not given here are gone
  // from `custom`.
  main(school).i18n_config.custom = custom;
};

const longName =
  "The Lumen Academy of Natural Sciences, Modern and Classical Languages, and Patient Handicraft";

const dark = (school: School) => {
  // Adds one key to the theme and leaves the colours beside it untouched.
  Object.assign(templateOf(main(school), "mobile_theme_ui"), { defaultColorMode: "dark" });
};

export const configScenes: Scene[] = [
  {
    name: "segments",
    shows: "learners choose what they came to learn before anything else",
    set: settings({ learner_segment: { learner_segment_enabled: true, allow_learner_selection: true } }),
  },
  { name: "dark-colours", shows: "the app starts in dark mode", set: dark },
  {
    name: "mandatory-sign-in",
    shows: "nothing can be seen before signing in",
    set: settings({ is_mandatory_signin: true }),
  },
  {
    name: "subscriptions",
    shows: "the school sells subscriptions, no single products",
    // Needs two steps, as the pricing model is a setting while the plans come from the
    // subscriptions module. Each helper returns a function, hence the second pair of brackets with
    // the school.
    set: (school) => {
      settings({ pricing_model: "subscription_type" })(school);
      sellPlansInMainSchool(school);
    },
  },
  {
    name: "user-names",
    shows: "learners sign in with a user name",
    set: settings({ authentication_types: 2, signup_type: 1 }),
  },
  { name: "no-sign-up", shows: "new learners cannot sign up", set: settings({ is_signup_restricted: true }) },
  {
    name: "no-guest-checkout",
    shows: "visitors sign in before they buy",
    set: settings({ is_fast_checkout_enabled: false }),
  },
  { name: "email-sign-in-only", shows: "no social sign-in", set: settings({ signup_type: 1 }) },
  {
    name: "few-features",
    shows: "newsfeed, communities, wallet, referrals, search, support and segments are off",
    set: settings({
      newsfeed_enabled: false,
      community_enabled: false,
      is_wallet_enabled: false,
      is_referral_enabled: false,
      is_search_enabled: false,
      is_support_enabled: 0,
      is_category_enabled: false,
      segment_enabled: false,
      external_drawer_links: null,
    }),
  },
  {
    name: "no-legacy-support",
    shows: "technical issues go to a form on the web",
    set: settings({ show_legacy_support: false }),
  },
  {
    name: "fresh-data",
    shows: "the app never shows a stored answer first",
    set: settings({ always_use_api_data: true }),
  },
  {
    name: "school-reviews",
    shows: "a tab with what learners say about the school",
    set: onlyScreens("home", "schoolReview"),
  },
  {
    name: "no-managed-app",
    shows: "the school has no app of its own, and its page shows what it tells the platform",
    set: settings({ has_managed_app: false }),
  },
  {
    name: "study-tabs",
    shows: "tabs for classes, practice and tests",
    set: onlyScreens("store", "home", "classes", "practise", "tests"),
  },
  {
    name: "category-store",
    shows: "a store with a row for each category",
    set: template(({ template: variants }) => {
      // Swaps the variant of the store and leaves the other entries as they are.
      variants.store = { variant: "categoryBased" };
    }),
  },
  { name: "one-screen", shows: "a dashboard without tabs", set: onlyScreens("store") },
  {
    name: "unknown-screen",
    shows: "a template whose only screen no app has",
    set: onlyScreens("observatory"),
  },
  {
    name: "no-drawer",
    shows: "tabs without a drawer",
    set: navigation((plan) => {
      // Assigns a new object, so the drawer's other options are dropped. The scene `plain-drawer`
      // merges into the existing options instead and keeps those it does not name.
      plan.drawer_config = { isDrawerRequired: false };
    }),
  },
  {
    name: "plain-drawer",
    shows: "a drawer in the plain layout, without logo, opening from the right",
    set: navigation((plan) => {
      Object.assign(plan.drawer_config, {
        template: "plain",
        isLogoRequired: false,
        drawerPosition: "right",
      });
    }),
  },
  {
    name: "custom-texts",
    shows: "the school's own English texts in place of some of the app's",
    set: texts({
      en: {
        common: { refresh: "Fetch the latest", later: "Not now" },
        account: { signin: "Enter the academy", signout: "Leave the academy" },
        error: { "400.title": "That did not work", "404": { title: "This page has moved on" } },
      },
    }),
  },
  {
    name: "hindi-texts",
    shows: "one Hindi text, all others English",
    set: texts({ hi: { common: { add: "जोड़ें" } } }),
  },
  {
    name: "practice-at-once",
    shows:
      "practice begins without instructions; the main learner left the Weather Check until its time was up",
    set: (school) => {
      settings({ open_practice_quiz_in_same_window: true })(school);
      // Replaces whatever attempts are stored under this key, so the open one is the sole attempt
      // there.
      school.taken["101/6002"] = [leftOpen];
    },
  },
  {
    name: "long-names",
    shows: "names that are longer than any screen",
    set: (school) => {
      settings({ school_name: longName })(school);
      // Puts words in front of the labels that exist, so "Store" would become "Everything in
      // Store". The objects are edited in place, and the tabs for subscriptions are not visited.
      navigation((plan) => {
        for (const screen of plan.initalMarketPlaceScreens)
          screen.screenLabel = `Everything in ${screen.screenLabel}`;
      })(school);
      // Takes the first account in the list, so the scene depends on the order of the accounts.
      const learner = school.accounts.list[0];
      learner.name = "Maximiliana Konstantinopoulou-Featherstonehaugh of the Upper Meadow";
    },
  },
];
