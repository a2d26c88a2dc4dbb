/*
 * Defines scenes about widgets and the layouts around them. Except for the first, which sets a
 * flag on the school, they edit the main school's template through `template` and so raise its
 * version. A screen's header has an `order` of keys and a `list` with the options for these keys,
 * and several scenes reuse entries of one screen's list on another.
 */
import type { Scene } from "../kernel/scenes";
import { template } from "./scenes";

/**
 * Yields eight names, from `courseSales` and `courseDashboard` to `bundleDashboard`, which serve
 * as keys of both the variants and the screens.
 */
const productScreens = ["course", "test", "testSeries", "bundle"].flatMap((kind) => [
  `${kind}Sales`,
  `${kind}Dashboard`,
]);

export const widgetScenes: Scene[] = [
  {
    name: "widgets-down",
    shows: "everything that the widgets ask for ends in an error",
    set: (school) => {
      school.areWidgetsDown = true;
    },
  },
  {
    name: "short-store",
    shows: "a store with one list, its link below it, and three recent products",
    set: template(({ screen: { store }, widget }) => {
      // Must come before the next line, which changes the config of the one list that is left.
      store.content = store.content.slice(0, 1);
      Object.assign(store.content[0].config, { viewAllLocation: "footer" });
      // The number is set in two places, the entry in the store's header and the general options
      // of the widget, so that both agree.
      for (const recents of [store.header.list["recents-1"], widget.recents])
        Object.assign(recents, { numOfRecentCourseShown: 3 });
    }),
  },
  {
    name: "all-post-categories",
    shows: "a link to all categories of posts in the newsfeed",
    set: template(({ screen: { feeds } }) => {
      Object.assign(feeds.header.list["categories_newsfeed_variant-1"], { showViewAll: true });
    }),
  },
  {
    name: "narrowed-lists",
    shows: "categories that narrow the page of all products, and a store with its courses in sections",
    set: template(({ screen: { allProducts, store } }) => {
      const key = "categories_product_variant-1";
      // The spread copies the store's entry, so `stateAction` is added for the page of all
      // products while the store's own header stays as it is.
      const list = { [key]: { ...store.header.list[key], stateAction: true } };
      Object.assign(allProducts, { header: { order: [key], list } });
      const section = (entity: string, header: string) => ({
        entity,
        entityConfig: { header, showCount: true, numberOfCards: 2, viewAllLocation: "header" },
      });
      // Replaces the store's lists by a single one, whose sections follow the sequence in
      // `entityOrder`.
      store.content = [
        {
          entity: "unEnrolledCourse",
          organism: "section_list",
          config: { estimatedCardSize: 112 },
          sectionListConfig: {
            entityOrder: [
              section("unEnrolledCourse", "Courses"),
              section("unEnrolledTestSeries", "Test series"),
            ],
          },
        },
      ];
    }),
  },
  {
    name: "post-type-tiles",
    shows: "the kinds of posts in the store, as tiles, two of them apart",
    set: template(({ screen: { store, widgetDashboard }, widget }) => {
      Object.assign(widget, { qod: { postTypeId: 3 }, cod: { postTypeId: 8 }, hallOfFame: {}, article: {} });
      // `order` decides the position, so adding the key at the front puts these tiles above the
      // store's other widgets.
      store.header.order.unshift("post_types-1");
      widgetDashboard.header.list.postTypes = { variant: "ombrexa" };
    }),
  },
  {
    name: "widget-tab",
    shows: "a tab that is made of widgets alone",
    set: template(({ screen: { feeds, widgetDashboard }, navigation_config: plan }) => {
      const order = [
        "alerts-1",
        "categories_newsfeed_variant-1",
        "hall_of_fame-1",
        "post_types-1",
        "promo-1",
      ];
      // The order above names widgets from two screens, so their lists are merged. Where both have
      // a key, the entry of `feeds` wins.
      const list = { ...widgetDashboard.header.list, ...feeds.header.list };
      Object.assign(widgetDashboard, { header: { order, list } });
      const tab = { screenName: "newsfeedWidgetDashboard", screenLabel: "Today", screenIcon: "home" };
      // `splice(2, 1, …)` replaces the third tab and keeps the number of tabs, or appends if there
      // are just two. `Object.assign` returns `tab` itself, so both lists hold the same object.
      for (const tabs of [plan.initalMarketPlaceScreens, plan.initalSubscriptionScreens])
        tabs.splice(2, 1, Object.assign(tab, { screenFilledIcon: "home" }));
    }),
  },
  {
    name: "customer-layout",
    shows: "the pages of products in their other layout, with widgets",
    set: template(({ template: variants, screen }) => {
      const order = ["alerts-1", "categories_product_variant-1", "recents-1"];
      const { list } = screen.store.header;
      // Picks the three ordered entries from the store's list. The resulting header is one object
      // shared by all eight screens, so a later edit on one of them would show on the others.
      const header = { order, list: Object.fromEntries(order.map((key) => [key, list[key]])) };
      for (const name of productScreens) {
        variants[name] = { variant: "tessilQuarn" };
        Object.assign(screen[name], { header });
      }
    }),
  },
  {
    name: "playlists",
    shows: "courses in posts as strips of lessons, below what is new, liked or played",
    set: template(({ template: variants, screen }) => {
      variants.newsfeedCourseDetailsSections = { variant: "sectionsMultiList" };
      variants.newsfeedCourseDetailsLessons = { variant: "lessonsGridList" };
      const config = { showRecentlyPlayed: true, showRecentlyAdded: true, showPopular: true };
      // Both kinds of strips get the same config object and therefore the same three rows.
      Object.assign(screen.newsfeedCourseDetailsSections, {
        courseEmbedVideoPlaylist: { config },
        courseEmbedPodcasts: { config },
      });
    }),
  },
];
