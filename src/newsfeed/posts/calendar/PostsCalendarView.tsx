/*
 * Shows posts grouped by day in a horizontal gallery with a tab for each day, and lets the learner
 * jump to a day with the date picker. The picker edits a draft day; confirming it copies the draft
 * to the chosen day and fetches the posts of the days around it. When the grouped days change, an
 * effect scrolls the gallery to the chosen day. Without a chosen day, the view shows the newest
 * posts and can load further pages. A cover with a spinner lies over older days while a fetch for
 * dates is under way.
 */
import { useEffect, useMemo, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { fetchStatus } from "@/core/constants";
import { formatDate, timeAtSchool } from "@/core/utils";
import { useTranslation } from "@/i18n";
import { Illustration } from "@/ui-mobile/images";
import { Loading } from "@/ui-mobile/loading";
import { topNavBar } from "@/ui-mobile/sizes";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import { fetchType } from "../../feeds/constants";
import type { DateSection } from "../../feeds/feedsHelper";
import { isLoading } from "../../parts/ListEnd";
import { type GalleryHandle, PostsTabGallery } from "../gallery/PostsTabGallery";
import { type PostsListingProps, usePostScreen } from "../listing";
import { CardStackPage, DetailsPage } from "./CalendarPages";
import { DatePicker } from "./DatePicker";

/** Number of days that are loaded before and after the selected day. */
const WINDOW_DAYS = 16;

/**
 * Turns a time into a key such as "2024-03-05", used to compare days and as the key of gallery
 * items. A missing time gives an empty string, which `useJump` reads as no chosen day.
 */
const dayOf = (time?: string | Date) => (time ? formatDate(time, "YYYY-MM-DD") : "");

function shifted(date: Date, days: number): string {
  // The copy is needed because `setDate` changes its object, and the date passed in is held in
  // React state. `setDate` also rolls over months: 5 March 2024 shifted by -16 days becomes 18
  // February.
  const day = new Date(date);
  day.setDate(day.getDate() + days);
  return dayOf(day);
}

function DayTab({ day, isCurrent }: { day: DateSection; isCurrent: boolean }) {
  const colors = useKittenTheme();
  // The border keeps its width in both cases and only changes colour, so a tab doesn't change its
  // size when it becomes current.
  const borderBottomColor = isCurrent ? colors["color-primary-500"] : "transparent";
  return (
    <View style={[styles.tab, { borderBottomColor }]}>
      <Text category="s2" numberOfLines={1}>
        {day.title.toUpperCase()}
      </Text>
    </View>
  );
}

function NoDays({ isChosen }: { isChosen: boolean }) {
  const { t } = useTranslation("newsfeed");
  return (
    <Illustration
      svg="schedule"
      title={t("emptyFeedTitle")}
      message={t(isChosen ? "emptyFeedForSelectedDateMessage" : "emptyFeedMessage")}
    />
  );
}

/** Scrolls to the selected day when its posts have loaded. */
function useJump(days: readonly DateSection[], chosen: Date | null) {
  const gallery = useRef<GalleryHandle>(null);
  const wanted = dayOf(chosen ?? undefined);
  // Runs when the chosen day changes and again when `days` is replaced, so the jump is repeated
  // once the fetched posts have arrived. With no chosen day, the gallery stays where it is.
  useEffect(() => {
    if (!wanted || !days.length) return;
    // A day without posts isn't in the list. `findIndex` then gives -1, which is raised to 0, so
    // the gallery goes to its first day.
    const place = days.findIndex(({ date }) => dayOf(date) === wanted);
    gallery.current?.scrollToIndex(Math.max(0, place));
  }, [days, wanted]);
  return gallery;
}

/** Shows the posts of one type, grouped by day, with a date picker. */
export function PostsCalendarView(props: PostsListingProps) {
  const { data, callbacks, helpers, postTypeId, topNavRef, setShowCalendarMenu } = props;
  const { content } = usePostScreen(postTypeId);
  const isInDetail = content.calendarCollectionView === "detailsView";
  const {
    currentPostTypeFeedsFetchStatus: status,
    currentPostTypeFeedsFetchType: kind,
    currentPostTypeFeedsPostIds: ids,
    feedsAllPostDetailedData: posts,
    feedsFeedsListDataForSelectedPostTypes: list,
  } = data.feedsBundleData;
  const [isOpen, setOpen] = useState(false);
  // The draft day in the date picker. It changes with each tap in the calendar, but has no effect
  // on the posts until `showPicked` copies it to `chosen`.
  const [picked, setPicked] = useState(() => new Date(timeAtSchool()));
  // The confirmed day, or null while the newest posts are shown. It also decides on the text for
  // an empty list and on whether further pages are offered.
  const [chosen, setChosen] = useState<Date | null>(null);
  // Start time of the latest fetch for dates, or null when none is awaited. It serves as a token
  // that tells one request from another.
  const [awaited, setAwaited] = useState<number | null>(null);
  // Memoized because `useJump` depends on the identity of `days`: a new array on every render
  // would pull the learner back to the chosen day.
  const days = useMemo(() => helpers.getPostsOrderedByDate(ids, posts), [helpers, ids, posts]);
  const gallery = useJump(days, chosen);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the button is added once
  useEffect(() => {
    setShowCalendarMenu();
    // Gives the top bar a function that opens the picker. Keeping this first closure is fine,
    // because React never replaces `setOpen`.
    if (topNavRef.current) topNavRef.current.setCalendarVisible = () => setOpen(true);
  }, []);
  const fetchDays = async (...days: string[]) => {
    const now = Date.now();
    setOpen(false);
    // If one fetch starts at 1000 and another at 1400, the end of the first finds 1400 here and
    // leaves the spinner on. The end of the second clears it.
    setAwaited(now);
    await callbacks.fetchPostsTypesFeedsByDateRange(...days);
    // If the learner has selected another day in the meantime, the posts of that day are still loading.
    setAwaited((last) => (last === now ? null : last));
  };
  const showNewest = () => {
    setChosen(null);
    setPicked(new Date(timeAtSchool()));
    // Needed because `useJump` does nothing without a chosen day. The gallery isn't mounted while
    // there are no days, hence the optional call.
    gallery.current?.scrollToIndex(0);
    void fetchDays();
  };
  const showPicked = () => {
    setChosen(picked);
    // For 20 March 2024, this asks for 4 March to 5 April, so the learner can swipe both ways from
    // the chosen day.
    void fetchDays(shifted(picked, -WINDOW_DAYS), shifted(picked, WINDOW_DAYS));
  };
  const load = (slug: string) => {
    callbacks.setCurrentFeedsSlugId(slug);
    // A post that has been fetched successfully isn't fetched again. A post that is unknown or has
    // another status is requested.
    if (callbacks.getNewsFeedPostDataFromSlug(slug)?.fetchStatus !== fetchStatus.SUCCESS)
      void callbacks.getNewsFeedPostData(slug);
  };
  return (
    <View style={styles.page}>
      {!days.length &&
        (isLoading(status) ? (
          <Loading size="small" useThemeBackground />
        ) : (
          <NoDays isChosen={Boolean(chosen)} />
        ))}
      {days.length > 0 && (
        <PostsTabGallery
          ref={gallery}
          variant="postsCalendarView"
          data={days}
          keyOf={({ date }) => dayOf(date)}
          isPaginated={isInDetail}
          renderTab={(day, isCurrent) => <DayTab day={day} isCurrent={isCurrent} />}
          renderItem={(day, isCurrent) =>
            isInDetail ? (
              <DetailsPage {...{ day, isCurrent, data, callbacks }} onDue={load} />
            ) : (
              <CardStackPage day={day} callbacks={callbacks} />
            )
          }
          pages={{
            current: list?.currentPage ?? 0,
            // The posts around a selected day are loaded at once, so there are no further pages.
            total: chosen ? 0 : (list?.totalPages ?? 0),
            isLoading: isLoading(status) && kind !== fetchType.LOAD_MORE,
            ask: (page) => callbacks.fetchFeedsListForSelectedPostTypes(false, true, page),
          }}
        />
      )}
      {awaited && days.length > 0 && (
        <View style={styles.cover}>
          <Loading size="small" useThemeBackground />
        </View>
      )}
      <DatePicker
        isOpen={isOpen}
        date={picked}
        onChange={setPicked}
        onClose={() => setOpen(false)}
        onLive={showNewest}
        onSelect={showPicked}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: topNavBar.HEIGHT },
  cover: { ...StyleSheet.absoluteFill, top: topNavBar.HEIGHT },
  tab: { minHeight: 48, justifyContent: "center", paddingHorizontal: 16, borderBottomWidth: 2 },
});
