/*
 * Shows the lessons of a course in a sheet inside a modal and brings the current lesson into view.
 * The rows are derived from the course, and the list and the scrolling use the same array, so an
 * index found in it fits the list. The header, the backdrop and the modal's close request all call
 * `closeModal`, but the parent owns `isOpen` and decides whether the sheet closes.
 */
import { useEffect, useMemo, useRef } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { useTranslation } from "@/i18n";
import { Icon } from "@/ui-mobile/icons";
import { Modal } from "@/ui-mobile/overlay";
import { Sheet } from "@/ui-mobile/sheets";
import { Text } from "@/ui-mobile/text";
import { useTheme } from "@/ui-mobile/theme";
import { type ListHandle, ListView } from "./ListView";
import { SyllabusLesson } from "./SyllabusLesson";
import { type SyllabusCourse, type SyllabusRow, syllabusRows } from "./syllabusRows";

export interface SyllabusListProps {
  currentCourseDetails: SyllabusCourse;
  isOpen?: boolean;
  closeModal?: () => unknown;
  /** Id of the lesson that is open in the player. */
  currentLessonId?: number;
  onPressLesson?: (sectionId: number, lessonId: number) => unknown;
  authorName?: string;
}

const HEIGHT = 480;
/** Milliseconds to wait before scrolling, until the rows have their layout. */
const SCROLL_DELAY = 50;

/** Scrolls to the current lesson whenever the sheet opens. */
function useCurrentInView(rows: readonly SyllabusRow[], { isOpen, currentLessonId }: SyllabusListProps) {
  const list = useRef<ListHandle>(null);
  const latest = useRef(-1);
  // Updated in each render, so the timer reads the newest index and not the one from the moment of
  // opening. For rows with the ids 3, 5 and 8 and the current lesson 8, it is 2. Without a match
  // it is -1, and the timer doesn't scroll.
  latest.current = rows.findIndex(({ id }) => id === currentLessonId);
  // Depends on `isOpen` alone, so choosing another lesson while the sheet is open doesn't move the
  // list. Closing or unmounting before the delay is over clears the timer.
  useEffect(() => {
    if (!isOpen) return;
    const timer = setTimeout(() => {
      if (latest.current >= 0) list.current?.scrollToIndex({ index: latest.current, animated: true });
    }, SCROLL_DELAY);
    return () => clearTimeout(timer);
  }, [isOpen]);
  return list;
}

/**
 * The press handler calls `onPress` without arguments, so `closeModal` doesn't receive the press
 * event.
 */
function Header({ onPress }: { onPress?: () => unknown }) {
  const { t } = useTranslation("newsfeed");
  const { sx } = useTheme();
  return (
    <Pressable role="button" onPress={() => onPress?.()} style={[styles.header, sx({ margin: 2 })]}>
      <Icon name="Down" style={sx({ size: 3 })} />
      <Text category="s2">{t("upNext")}</Text>
    </Pressable>
  );
}

/** A sheet over the player that lists the lessons of the course. */
export function SyllabusList(props: SyllabusListProps) {
  const { currentCourseDetails, isOpen = false, closeModal } = props;
  const { t } = useTranslation("newsfeed");
  const rows = useMemo(() => syllabusRows(currentCourseDetails), [currentCourseDetails]);
  const list = useCurrentInView(rows, props);
  return (
    <Modal visible={isOpen} onBackdropPress={() => closeModal?.()} onClose={() => closeModal?.()} isAtFoot>
      <Sheet aria-label={t("upNext")} style={styles.sheet}>
        <Header onPress={closeModal} />
        <View style={styles.rows}>
          <ListView
            ref={list}
            data={rows}
            keyExtractor={({ id }) => String(id)}
            renderItem={({ item }) => <SyllabusLesson {...props} row={item} />}
          />
        </View>
      </Sheet>
    </Modal>
  );
}

/**
 * The percentage limits the sheet on low screens: in a parent 500 points high, it gets 440 points
 * instead of 480. `rows` fills what the header leaves, which gives the list a bounded height to
 * scroll in.
 */
const styles = StyleSheet.create({
  sheet: { height: HEIGHT, maxHeight: "88%", paddingBottom: 0 },
  header: { alignItems: "center" },
  rows: { flex: 1 },
});
