/*
 * Measures how a list of cards copes with many items, in time and in memory. Each measurement
 * mounts the list, waits until its text is in the document, and unmounts it again. The time runs
 * until the first card shows, and the memory is read after scrolling to the last card.
 */
import { View } from "react-native";
import { ListCollections } from "@/ui-mobile/collections";
import { WideCard } from "@/ui-mobile/product-cards";
import { ratio } from "./measure";
import { mount } from "./mount";

interface Course {
  id: number;
  title: string;
}

const courses = (count: number): Course[] =>
  Array.from({ length: count }, (_, id) => ({ id, title: `Course ${id}: the night sky for beginners` }));
const few = courses(50);
const many = courses(5000);

const draw = ({ item }: { item: Course }) => (
  <WideCard
    title={item.title}
    thumbnailTitle={item.title}
    description="Six weeks, one hour a week"
    onPress={() => {}}
  />
);

const open = (data: Course[]) =>
  mount(
    <View style={{ flex: 1 }}>
      <ListCollections renderData={data} renderItemCallback={draw} />
    </View>,
  );

const frame = () => new Promise((resolve) => requestAnimationFrame(resolve));

/**
 * Looks once per frame and has no time limit, so a text that never appears keeps it waiting
 * forever.
 */
async function untilText(text: string) {
  while (!document.body.textContent?.includes(text)) await frame();
}

const timed = (data: Course[]) => async () => {
  const start = performance.now();
  const close = open(data);
  await untilText("Course 0:");
  const time = performance.now() - start;
  // Closed after the time is taken, so unmounting isn't measured. The next round needs a page
  // without the old cards, because their text would end its wait at once.
  close();
  return time;
};

/** Compares the time until a list of 5,000 cards shows its first card with the time for a list of 50 cards. */
export const firstRowOfMany = () => ratio(timed(many), timed(few), 16);

/**
 * Finds the list's scrolling element by its shape: among the elements between 1 and 800 pixels
 * high, the one with the tallest content. If two are equal, the outer one wins, because it comes
 * first in the document.
 */
const scroller = () => {
  const views = [...document.querySelectorAll("div")];
  return views.reduce(
    (tallest, view) =>
      view.scrollHeight > tallest.scrollHeight && view.clientHeight <= 800 && view.clientHeight > 0
        ? view
        : tallest,
    views[0],
  );
};

async function memoryAtTheEnd(data: Course[]) {
  const close = open(data);
  await untilText("Course 0:");
  const last = data.at(-1)?.title ?? "";
  const view = scroller();
  // Scrolls in steps with a frame between them, so that the list can render the rows it passes.
  // The end is reached when the last title, such as "Course 4999", is in the document.
  while (!document.body.textContent?.includes(last)) {
    view.scrollTop += 4000;
    await frame();
  }
  // Collects garbage, so that only memory in use is measured.
  (globalThis as unknown as { gc: () => void }).gc();
  const { usedJSHeapSize } = (performance as unknown as { memory: { usedJSHeapSize: number } }).memory;
  close();
  return usedJSHeapSize;
}

/** Compares the memory after scrolling through 5,000 cards with that for 50 cards. */
export async function memoryOfMany() {
  const base = await memoryAtTheEnd(few);
  const subject = await memoryAtTheEnd(many);
  return { ratio: subject / base, subject, base };
}
