/*
 * Builds the swipeable tabs of the course player and connects their contents to lesson navigation.
 * `useRoutes` derives the available tabs from the store, `scenes` maps each tab key to a
 * component, and `PlayerTabs` draws them and remembers the selected key. A press in a tab ends in
 * `openLesson`, which each scene calls with the options that suit its kind of entry. Tab presses
 * and swipes both go through `select`, so both send the analytics event.
 */
import { type ComponentType, memo, Suspense, useCallback, useRef, useState } from "react";
import type { ViewStyle } from "react-native";
import { TabView } from "react-native-tab-view";
import { useAppStore, useStore } from "@/core/store";
import { DiscussionList, type LessonPosition, NoteBookList } from "@/discussions";
import { type TextKey, useTranslation } from "@/i18n";
import { Reach } from "@/platform/reach";
import { useAvailableWidth } from "@/ui-mobile/column";
import { Loading } from "@/ui-mobile/loading";
import { PlayerTabBar, playerTabOptions } from "@/ui-mobile/player";
import { EmptyComponent } from "@/ui-mobile/states";
import { CourseSyllabus } from "../syllabus/CourseSyllabus";
import type { useLessonNavigation } from "../useLessonNavigation";
import { LessonChapters } from "./Chapters";
import { MoreTab } from "./MoreTab";
import { RecentlyAddedTab } from "./RecentlyAdded";
import { type TabKey, tabs, tabsFor } from "./tabKeys";

interface PlayerTabsProps {
  openLesson: ReturnType<typeof useLessonNavigation>["openLesson"];
  getCurrentPosition: () => LessonPosition;
}

/** Tabs whose analytics events contain the id of the current lesson. */
const aboutLesson: TabKey[] = ["recentlyAdded", "chapters", "discussion", "Bookmarks"];

/**
 * Computes the tabs on each render and remembers them with the id of their lesson. The memory is a
 * ref, because updating it must not cause another render.
 */
function useRoutes() {
  const { t } = useTranslation();
  const store = useStore(
    "selectCurrentCourseDetails",
    "selectCurrentBundleDetails",
    "selectCurrentLessonDetails",
    "selectSharedIsUserLoggedIn",
  );
  const lesson = store.currentLessonDetails;
  const shown = useRef<{ lessonId?: number; keys: TabKey[] }>({ keys: [] });
  const around = {
    course: store.currentCourseDetails,
    bundle: store.currentBundleDetails,
    lesson,
    isSignedIn: Boolean(store.sharedIsUserLoggedIn),
  };
  // Earlier tabs count only while the lesson stays the same. If lesson 88 has shown `discussion`
  // and the course data then changes, the tab remains; when lesson 89 opens, an empty list is
  // passed and its tabs are computed afresh.
  const keys = tabsFor(around, shown.current.lessonId === lesson?.id ? shown.current.keys : []);
  shown.current = { lessonId: lesson?.id, keys };
  return keys.filter((key) => scenes[key]).map((key) => ({ key, title: t(tabs[key].title) }));
}

/** Wraps the content of a tab. If the course has no lessons, an empty state is shown instead. */
function withLessons(
  Scene: ComponentType<PlayerTabsProps>,
  title: TextKey<"player">,
  message: TextKey<"player">,
): ComponentType<PlayerTabsProps> {
  // The returned component calls hooks, so it has to be rendered as a component. `withLessons`
  // must run outside rendering, as in `scenes`: a call during a render would create a new
  // component type each time, and React would remount the tab and lose its state.
  return (props) => {
    const { t } = useTranslation("player");
    const { hasNoLessons } = useStore("selectHasNoLessons");
    return hasNoLessons ? <EmptyComponent title={t(title)} message={t(message)} /> : <Scene {...props} />;
  };
}

const Syllabus = ({ openLesson }: PlayerTabsProps) => (
  <CourseSyllabus
    // The pressed lesson is already visible, so the list doesn't scroll to it.
    openLesson={(sectionId, lessonId) =>
      openLesson({ sectionId, lessonId }, { autoScrollLessonTs: undefined })
    }
  />
);

function Chapters({ openLesson }: PlayerTabsProps) {
  const { currentLessonDetails: lesson, initialSlideIndexForPayer: initialSlideIdx } = useStore(
    "selectCurrentLessonDetails",
    "selectInitialSlideIndexForPayer",
  );
  // Playing a chapter reopens the current lesson at the chapter's position, with autoplay.
  // `Date.now()` gives a later press a new value, even if the same chapter is pressed again.
  return (
    <LessonChapters
      lesson={lesson}
      playFrom={(initialSlideSeekPos) => {
        // `lesson` can be null by its type. `LessonChapters` draws no rows in that case, so the
        // check mainly narrows the type for the lines below.
        if (!lesson) return;
        const wish = { initialSlideIdx, initialSlideSeekPos, currentBookMarkIdTs: Date.now() };
        openLesson({ sectionId: lesson.sectionId, lessonId: lesson.id }, { ...wish, isAutoPlay: true });
      }}
    />
  );
}

const RecentlyAdded = ({ openLesson }: PlayerTabsProps) => (
  <RecentlyAddedTab openLesson={(sectionId, lessonId) => openLesson({ sectionId, lessonId })} />
);

/**
 * An entry without a `lessonId` opens with lesson id 0. The fields left after taking out the two
 * ids are passed on as the options for opening the lesson.
 */
const Bookmarks = ({ openLesson, getCurrentPosition }: PlayerTabsProps) => (
  <NoteBookList
    getCurrentPosition={getCurrentPosition}
    openLesson={({ sectionId, lessonId = 0, ...start }) => openLesson({ sectionId, lessonId }, start)}
  />
);

const Discussions = ({ openLesson, getCurrentPosition }: PlayerTabsProps) => (
  <DiscussionList
    getCurrentPosition={getCurrentPosition}
    openLesson={({ sectionId, lessonId = 0, ...start }) => openLesson({ sectionId, lessonId }, start)}
  />
);

/**
 * Maps tab keys to contents. `useRoutes` drops keys that have no entry here, so a new tab needs a
 * scene as well as a place in `tabsFor`.
 */
const scenes: Partial<Record<TabKey, ComponentType<PlayerTabsProps>>> = {
  syllabus: withLessons(Syllabus, "noLesson", "emptyLesson"),
  recentlyAdded: RecentlyAdded,
  chapters: Chapters,
  discussion: withLessons(Discussions, "noDiscussion", "emptyDiscussion"),
  Bookmarks: withLessons(Bookmarks, "emptyNotes", "noNotes"),
  more: MoreTab,
};

/**
 * Prevents browsers from scrolling to a text field that gets the focus while its tab is still moving in. The scrolling
 * would leave the tabs misaligned.
 */
const unscrolled = { overflowX: "clip", overflowY: "clip" } as ViewStyle;

/** Tabs next to the lesson. A tab that was opened keeps its state. */
export const PlayerTabs = memo(function PlayerTabs({ openLesson, getCurrentPosition }: PlayerTabsProps) {
  const app = useAppStore();
  const width = useAvailableWidth();
  const routes = useRoutes();
  // The selected tab is stored by its key, because its index can change when another lesson has other tabs.
  const [selected, setSelected] = useState<TabKey>("syllabus");
  // `findIndex` returns -1 if the current lesson lacks the selected tab, and `Math.max` turns that
  // into 0, the first tab. With `chapters` selected, a lesson without chapters shows the first
  // tab, but `selected` keeps its value, so the next lesson with chapters shows them again.
  const index = Math.max(
    0,
    routes.findIndex(({ key }) => key === selected),
  );
  // The lesson id is read from the store at the time of the press, and only for tabs in
  // `aboutLesson`; other tabs send empty parameters.
  const select = (key: TabKey) => {
    const params = aboutLesson.includes(key) ? { lessonId: app.selectCurrentLessonId() } : {};
    app.doSendSubNavChangeEvent(tabs[key].screen, params);
    setSelected(key);
  };
  const inFront = routes[index]?.key;
  // `inFront` has to be a dependency: `Reach` gets `isOpen` from it, so a stale function would
  // keep marking the previous tab as the open one.
  const draw = useCallback(
    ({ route }: { route: { key: string } }) => {
      const Scene = scenes[route.key as TabKey];
      return (
        <Reach isOpen={route.key === inFront}>
          <Suspense fallback={<Loading />}>
            {Scene && <Scene openLesson={openLesson} getCurrentPosition={getCurrentPosition} />}
          </Suspense>
        </Reach>
      );
    },
    [openLesson, getCurrentPosition, inFront],
  );
  // The selected index is controlled from here. A swipe reports its new index through
  // `onIndexChange`, and `select` translates it back to a key.
  return (
    <TabView
      lazy
      navigationState={{ index, routes }}
      commonOptions={playerTabOptions}
      initialLayout={{ width }}
      renderLazyPlaceholder={() => <Loading />}
      renderTabBar={(tabBarProps) => (
        <PlayerTabBar tabBarProps={tabBarProps} onChangeTab={(key) => select(key as TabKey)} />
      )}
      renderScene={draw}
      onIndexChange={(next) => select(routes[next].key)}
      style={unscrolled}
      // Without this style, a swipe to the right would navigate back in browsers.
      pagerStyle={{ touchAction: "pan-y" } as ViewStyle}
    />
  );
});
