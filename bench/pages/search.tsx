/*
 * Measures how long a learner waits for search results in a course of 5,000 lessons, with the bare
 * search library as the reference. The app's side mounts the real syllabus on a full store, types
 * into its search field through DOM events and waits until a result appears in the page. The
 * library's side searches the same lessons for the same term, without any rendering.
 */
import Fuse from "fuse.js";
import { View } from "react-native";
import { firstBundles } from "@/app/store/bundles";
import { laterBundles } from "@/app/store/laterBundles";
import { notifications } from "@/core/constants";
import { composeStore, StoreProvider } from "@/core/store";
import { courseAnswer, productFetched } from "@/courses/testing/products";
import { CourseSyllabus } from "@/player/course-player/syllabus/CourseSyllabus";
import { OverlayHost } from "@/ui-mobile/overlay";
import { ratio } from "./measure";
import { mount } from "./mount";

const COURSE = 1003;
const places = ["pond", "hedge", "river", "meadow", "roof", "cellar", "harbour", "orchard"];
const things = ["Mosses", "Swallows", "Dragonflies", "Lichens", "Hedgehogs", "Mushrooms", "Ferns"];
/**
 * Ten lessons share a section: indexes 0 to 9 get section 1, index 10 gets section 2, and the last
 * lesson gets section 500. Index 5 is the first match, "Mushrooms by the cellar, part 5".
 */
const lessons = Array.from({ length: 5000 }, (_, index) => ({
  id: index + 1,
  section_id: Math.floor(index / 10) + 1,
  title: `${things[index % 7]} by the ${places[index % 8]}, part ${index}`,
  lesson_type: 1,
}));
/** The search term without and with its last letter. */
const [BEFORE, TERM] = ["mushroo", "mushroom"];

function openSyllabus() {
  const store = composeStore([...firstBundles({}), ...laterBundles()]);
  const sections = Array.from({ length: 500 }, (_, index) => ({ id: index + 1, title: `Week ${index}` }));
  // `CourseSyllabus` isn't given a course, so the navigation parameters in the store have to name
  // it.
  store.dispatch({
    type: notifications.NAVIGATION_CHANGED,
    currentScreen: "lessonPlayer",
    prevScreen: null,
    navigationId: 0,
    params: { courseId: COURSE },
    isForwardNavigation: true,
  });
  store.dispatch(productFetched(courseAnswer({ id: COURSE, title: "Field Biology", sections, lessons })));
  return mount(
    <StoreProvider store={store}>
      <OverlayHost>
        <View style={{ flex: 1 }}>
          <CourseSyllabus openLesson={() => {}} />
        </View>
      </OverlayHost>
    </StoreProvider>,
  );
}

/**
 * React overrides `value` on the input element itself to track changes. Calling the prototype's
 * setter bypasses that, so React notices the new text when the input event arrives.
 */
const setValue = Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, "value")?.set;
const field = () => document.querySelector("input") as HTMLInputElement;

function type(text: string) {
  setValue?.call(field(), text);
  field().dispatchEvent(new Event("input", { bubbles: true }));
}

const frame = () => new Promise((resolve) => requestAnimationFrame(resolve));
/**
 * `textContent` leaves out the value of an input, so the typed term can't be mistaken for a
 * result.
 */
const isFound = () => document.body.textContent?.includes("Mushrooms by") ?? false;

/** Time from typing the last letter and pressing Enter until the first result is shown. */
async function searchInApp() {
  const close = openSyllabus();
  (document.querySelector("[role=button]") as HTMLElement).click();
  while (!field()) await frame();
  // Typing all but the last letter before the clock starts keeps the work for the earlier letters
  // out of the measurement.
  type(BEFORE);
  await frame();
  const start = performance.now();
  type(TERM);
  field().dispatchEvent(new KeyboardEvent("keydown", { key: "Enter", bubbles: true }));
  // Waiting for microtasks rather than frames avoids rounding the time up to the next frame.
  // Timers and frames can't run during this loop, so the result has to appear without them.
  while (!isFound()) await Promise.resolve();
  const time = performance.now() - start;
  close();
  return time;
}

/**
 * The library builds its index here, once, so `searchInLibrary` times the lookup alone.
 */
const library = new Fuse(lessons, {
  keys: ["title"],
  threshold: 0.4,
  distance: 10,
  minMatchCharLength: 3,
});

async function searchInLibrary() {
  const start = performance.now();
  library.search(TERM);
  return performance.now() - start;
}

/** Compares the time of a search in 5,000 lessons with that of the search library alone. */
export const searchLessons = () => ratio(searchInApp, searchInLibrary, 24);
