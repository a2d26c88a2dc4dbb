/*
 * Shows the list components in their layouts, at different lengths and while loading page by page.
 * Most specimens draw the same generated courses through a few shared card renderers, inside a
 * phone frame that gives each list a bounded height. The growing lists simulate a server: the list
 * asks for a page, a timer delays the answer, and a larger slice of the courses comes back.
 */
import { type ReactElement, useState } from "react";
import { View } from "react-native";
import { VirtualizedView } from "@/ui-mobile/carousel";
import { Collections, collectionVariants, ListCollections } from "@/ui-mobile/collections";
import { MediaCard, WideCard } from "@/ui-mobile/product-cards";
import { Button, Text } from "@/ui-mobile/text";
import { courses, type GalleryCourse, manyCourses } from "../courses";
import { Phone } from "../Phone";
import type { GallerySection } from "../section";

const nothing = () => undefined;
/**
 * Sixty courses leave plenty to scroll, and more than the twelve that the growing lists can reach.
 */
const many = manyCourses(60);

/**
 * The renderers stand outside the components, so their identity stays the same when a growing list
 * renders again.
 */
const drawWide = ({ item }: { item: GalleryCourse }) => (
  <View style={{ paddingHorizontal: 12, paddingVertical: 6 }}>
    <WideCard
      title={item.title}
      thumbnailTitle={item.title}
      description={item.about}
      image={item.image}
      progressBarPercentage={item.completion}
      onPress={nothing}
    />
  </View>
);

const drawMedia = ({ item }: { item: GalleryCourse }) => (
  <View style={{ padding: 4 }}>
    <MediaCard title={item.title} image={item.image} actionBarText={item.price} onCardPress={nothing} />
  </View>
);

/** Carousels don't set the width of their cards, so the cards get a fixed width here. */
const drawNarrow = ({ item }: { item: GalleryCourse }) => (
  <View style={{ paddingVertical: 4, paddingRight: 8 }}>
    <MediaCard
      title={item.title}
      image={item.image}
      width={200}
      actionBarText={item.price}
      onCardPress={nothing}
    />
  </View>
);

const Heading = ({ children }: { children: string }) => (
  <Text category="h6" style={{ paddingHorizontal: 12, paddingVertical: 8 }}>
    {children}
  </Text>
);

/**
 * Each key becomes the name of a specimen, in the order written here. In "Sections in columns" the
 * caller groups the courses: of the 60, 15 fall under "Earth and sky" and 16 under "Living
 * things". The layouts with a `sectionKey` receive the ungrouped courses, with their topics still
 * mixed.
 */
const layouts: Record<string, ReactElement> = {
  "Vertical list": <ListCollections renderData={many} renderItemCallback={drawWide} />,
  "Sections in columns": (
    <ListCollections
      variant={collectionVariants.SECTION_LIST}
      numColumns={2}
      renderData={["Earth and sky", "Living things"].map((topic) => ({
        title: topic,
        data: many.filter((course) => course.topic === topic),
        config: { showHeaderAndFooter: true, numberOfCards: 4 },
      }))}
      renderItemCallback={drawMedia}
      renderSectionHeader={({ item }) => <Heading>{String(item)}</Heading>}
    />
  ),
  "Sections of rows": (
    <Collections
      variant="sectionList"
      data={many}
      sectionKey="topic"
      noOfCardsToShow={3}
      renderItem={drawWide}
      renderSectionHeader={({ section }) => <Heading>{String(section.topic)}</Heading>}
    />
  ),
  "Sections of rails": (
    <Collections
      variant="sectionHCollection"
      data={many}
      sectionKey="topic"
      renderItem={drawNarrow}
      renderSectionHeader={({ section }) => <Heading>{String(section.topic)}</Heading>}
    />
  ),
  Empty: (
    <ListCollections
      renderData={[]}
      handleEmptyComponentOutsideList
      ListHeaderComponent={<Heading>Your courses</Heading>}
      ListEmptyComponent={<Text style={{ padding: 12 }}>You have no courses yet.</Text>}
    />
  ),
};

const lengths = [0, 50, 5000];
/**
 * Built once at load, so that pressing a button measures the rendering and not the making of 5000
 * courses.
 */
const byLength = new Map(lengths.map((count) => [count, manyCourses(count)]));

/** Switches between a very long and a short list, to compare how fast they render. */
function LongList() {
  // Starts empty, so opening the gallery does not pay for the long list. The count is also the
  // list's key, so each switch mounts a new list and no scroll position or row carries over; the
  // generated ids recur in every length.
  const [count, setCount] = useState(0);
  return (
    <>
      <View style={{ flexDirection: "row", gap: 8 }}>
        {lengths.map((size) => (
          <Button key={size} size="small" text={`${size} cards`} onPress={() => setCount(size)} />
        ))}
      </View>
      <Phone>
        <ListCollections key={count} renderData={byLength.get(count)} renderItemCallback={drawWide} />
      </Phone>
    </>
  );
}

const PAGE = 2;
/**
 * Six pages of two cards: the finished list has 12.
 */
const LAST = 6;
/** The number of the page whose first two requests fail. */
const BROKEN = 4;

/** Each page has only two cards, so the list must load several pages until it fills the screen. */
function useGrowingList() {
  const [current, setCurrent] = useState(1);
  const [asked, setAsked] = useState<number[]>([]);
  // Records the request at once and answers after 400 ms. A failure does not throw; it only leaves
  // `current` as it was, so the list has to ask again.
  const ask = async (page: number) => {
    setAsked((pages) => [...pages, page]);
    await new Promise((resolve) => setTimeout(resolve, 400));
    // `asked` is the list from the render that created this function, without the present request.
    // For page 4 it holds no 4 on the first try and one on the second, so both fail; on the third
    // it holds two, and 2 > 1 lets the page through.
    if (page !== BROKEN || asked.filter((one) => one === BROKEN).length > 1) setCurrent(page);
  };
  // Data is cut from the start, not appended: page 3 gives the first 6 cards.
  return { asked, data: many.slice(0, current * PAGE), pages: { current, total: LAST, ask } };
}

/**
 * Shows the requests above the frame, which makes repeated ones for the failing page visible.
 */
const Asked = ({ pages }: { pages: number[] }) => <Text>{`Asked for: ${pages.join(", ")}`}</Text>;

function GrowingList() {
  const { asked, data, pages } = useGrowingList();
  return (
    <>
      <Asked pages={asked} />
      <Phone>
        <ListCollections renderData={data} renderItemCallback={drawWide} pages={pages} />
      </Phone>
    </>
  );
}

/**
 * The same paging, but the list sits below a heading in an outer scrolling view. It calls the hook
 * itself, so its pages and requests are separate from those of the other growing list.
 */
function GrowingListInPage() {
  const { asked, data, pages } = useGrowingList();
  return (
    <>
      <Asked pages={asked} />
      <Phone>
        <VirtualizedView>
          <Heading>All courses</Heading>
          <Collections data={data} renderItem={drawWide} pages={pages} />
        </VirtualizedView>
      </Phone>
    </>
  );
}

/**
 * The specimens with state are passed as components, while the layouts are ready elements that
 * only need a frame.
 */
export const collections: GallerySection = {
  title: "Collections",
  specimens: [
    ...Object.entries(layouts).map(([name, layout]) => ({ name, show: <Phone>{layout}</Phone> })),
    { name: "Any length", show: LongList },
    { name: "Page by page", show: GrowingList },
    { name: "Page by page within a page", show: GrowingListInPage },
    {
      name: "Rail",
      isWide: true,
      show: (
        <Collections
          variant="hCollection"
          data={courses}
          renderItem={drawNarrow}
          ListHeaderComponent={<Heading>Popular now</Heading>}
        />
      ),
    },
  ],
};
