/*
 * Runs the reactor, request and reducer of `tagData` together on a test store, then compares the
 * sent parameters and the order of the stored tags.
 */
import { replaceConfig } from "@/core/config-state";
import { navigated } from "@/core/constants/testing/told";
import { openCourses, settle } from "@/courses/testing/openCourses";
import { tagData } from "./tagBundle";

/**
 * The ids descend, so a result sorted by id would not match the expected `[2, 1]`.
 */
const tags = [
  { id: 2, title: "Owls" },
  { id: 1, title: "Moss" },
];

// Each row runs with segment 7, yet only the row with `segment_enabled` expects a `segment_id`.
test.each([
  [
    "with segments",
    true,
    { segment_enabled: true },
    [{ school_id: 7, content_type: 0, segment_id: 7 }],
    [2, 1],
  ],
  ["without segments", true, {}, [{ school_id: 7, content_type: 0 }], [2, 1]],
  ["with the old newsfeed", false, {}, [], []],
])(
  "the tags of posts are requested at most once in a school %s",
  async (_, is_newsfeed_migrated, schoolConfig, params, ids) => {
    replaceConfig({ customerConfig: { SCHOOL_ID: 7, is_newsfeed_migrated } as never, schoolConfig });
    const { store, facts, sent } = openCourses([tagData], () => ({ tags }));
    facts.selectUserSegmentId = 7;
    // The walk starts outside the newsfeed and enters it twice, so a request that is too early or
    // repeated would show up in `sent`.
    for (const screen of ["store", "newsfeed", "store", "newsfeedCategory"]) {
      facts.selectNavigationCurrentScreen = screen;
      store.dispatch(navigated());
      await settle();
    }
    expect(sent.map((request) => request.params)).toEqual(params);
    expect(store.selectTagsList().tagIds).toEqual(ids);
  },
);
