/*
 * Lists the lessons that were recently added to the course and opens the one that is pressed.
 * `RecentlyAddedTab` takes the list, its fetch status and its error from the store by way of
 * `constructMoreViewData`, then chooses between an empty state, an error with a retry button, and
 * the list. The list consists of a `Heading` with the count and one `Row` per lesson, with the
 * current lesson highlighted. The fetch is started here only by the retry button.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { fetchStatus } from "@/core/constants";
import { useAppStore, useStore } from "@/core/store";
import { getTimeFromNow } from "@/core/utils";
import type { RecentLessonEntry } from "@/courses";
import { useTranslation } from "@/i18n";
import { Icon } from "@/ui-mobile/icons";
import { getIcons, getLessonTypeText } from "@/ui-mobile/lesson-icons";
import { ListView } from "@/ui-mobile/lists";
import { Divider } from "@/ui-mobile/loading";
import { EmptyComponent, ErrorComponent } from "@/ui-mobile/states";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import { constructMoreViewData } from "./moreViewData";

interface RowProps {
  lesson: RecentLessonEntry;
  isCurrent: boolean;
  onPress: () => void;
}

/**
 * `isCurrent` drives the background, the icon's tint, the title's style and `aria-current`
 * together, so the highlight also reaches screen readers.
 */
function Row({ lesson, isCurrent, onPress }: RowProps) {
  const { t } = useTranslation();
  const colors = useKittenTheme();
  const ground = isCurrent ? colors["color-primary-transparent-200"] : "transparent";
  // Only the first letter is capitalised further down, so a text such as "audio file" would become
  // "Audio file". An empty text stays empty, because `charAt(0)` then returns an empty string.
  const kind = getLessonTypeText(lesson.lessonType, t);
  return (
    <Pressable role="button" aria-current={isCurrent} onPress={onPress} style={{ backgroundColor: ground }}>
      <View style={styles.row}>
        <Icon
          name={iconConstants[getIcons(lesson.lessonType)]}
          style={{
            ...styles.icon,
            tintColor: colors[isCurrent ? "color-primary-500" : "color-basic-600"],
          }}
        />
        <View style={styles.texts}>
          <Text category="c1" appearance="hint" numberOfLines={1}>
            {lesson.sectionTitle}
          </Text>
          <Text
            numberOfLines={2}
            category={isCurrent ? "s1" : "p1"}
            status={isCurrent ? "primary" : "basic"}
            style={styles.title}
          >
            {lesson.title}
          </Text>
          <Text category="c1" appearance="hint">
            {`${kind.charAt(0).toUpperCase()}${kind.slice(1)} • ${getTimeFromNow(lesson.createdAt)}`}
          </Text>
        </View>
      </View>
      <Divider />
    </Pressable>
  );
}

/**
 * The count is padded to at least two digits: 7 is shown as "07", 12 as "12" and 120 as "120".
 */
function Heading({ count }: { count: number }) {
  const { t } = useTranslation("product");
  const colors = useKittenTheme();
  return (
    <View style={styles.heading}>
      <View style={styles.line}>
        <Text category="h6" role="heading">
          {t("newLesson")}
        </Text>
        <View style={[styles.pill, { backgroundColor: colors["color-primary-transparent-200"] }]}>
          <Text category="c2" status="primary">
            {String(count).padStart(2, "0")}
          </Text>
        </View>
      </View>
      <Text appearance="hint" category="c1">
        {t("viewAllNewLessons")}
      </Text>
    </View>
  );
}

export function RecentlyAddedTab({ openLesson }: { openLesson: (section: number, lesson: number) => void }) {
  const app = useAppStore();
  const { t } = useTranslation("product");
  const store = useStore(
    "selectRecentlyAddedLessonsData",
    "selectRecentlyAddedLessonsDataFetchStatus",
    "selectRecentlyAddedLessonsDataError",
    "selectCurrentLessonId",
    "selectCurrentCourseId",
  );
  // The helper accepts a partial set of store values, so the few selected above are enough. It
  // replaces a missing list with an empty array, which is why `lessons.length` can be read without
  // a check.
  const {
    recentlyAddedLessonsData: lessons,
    recentlyAddedLessonsDataFetchStatus: status,
    recentlyAddedLessonsDataError: error,
  } = constructMoreViewData(store);
  // An empty list counts as "no lessons" only after a successful fetch. Before that, the code
  // falls through to the list, which then shows its heading with "00" and no rows.
  if (status === fetchStatus.SUCCESS && !lessons.length)
    return <EmptyComponent title={t("noRecentLessons")} message={t("noNewLessonsAdded")} />;
  // A failed fetch shows the error even if the store still holds lessons. Retrying requests the
  // lessons of the course that is current in this render.
  if (status === fetchStatus.FAILED)
    return (
      <ErrorComponent
        errorHead={t("retry")}
        errorBody={error?.errorMessage}
        buttonLabel={t("refetchData")}
        refresh={() => app.doFetchRecentlyAddedLessons(store.currentCourseId)}
      />
    );
  // The current lesson can change while `lessons` stays the same array, so its id is passed as
  // `extraData` to have the rows drawn again. Ids are converted with `Number` because a strict
  // comparison of "88" with 88 would be false, and because `openLesson` takes numbers.
  return (
    <ListView
      data={lessons}
      keyExtractor={({ id }) => String(id)}
      showsVerticalScrollIndicator={false}
      extraData={store.currentLessonId}
      ListHeaderComponent={<Heading count={lessons.length} />}
      renderItem={({ item }) => (
        <Row
          lesson={item}
          isCurrent={Number(item.id) === store.currentLessonId}
          onPress={() => openLesson(Number(item.sectionId), Number(item.id))}
        />
      )}
    />
  );
}

/**
 * `flex: 1` on `texts` gives the text column the width left beside the icon, so long titles wrap
 * within the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 12, padding: 16 },
  icon: { width: 24, height: 24 },
  texts: { flex: 1, gap: 4 },
  // Keeps the title next to the icon in right-to-left layouts.
  title: { textAlign: "left" },
  heading: { padding: 16, gap: 4 },
  line: { flexDirection: "row", alignItems: "center", gap: 8 },
  pill: { borderRadius: 12, paddingHorizontal: 8, paddingVertical: 2 },
});
