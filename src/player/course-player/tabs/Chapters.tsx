import { Pressable, StyleSheet, View } from "react-native";
import type { Lesson, LessonChapter } from "@/courses";
import { useTranslation } from "@/i18n";
import { ListView, TextTicker } from "@/ui-mobile/lists";
import { Divider } from "@/ui-mobile/loading";
import { Badge } from "@/ui-mobile/pricing";
import { EmptyComponent } from "@/ui-mobile/states";
import { Text } from "@/ui-mobile/text";

interface ChaptersProps {
  lesson: Lesson | null;
  /** Plays the lesson from this second on. */
  playFrom: (seconds: number) => void;
}

/** So long a name moves through its line. */
const LONG_NAME = 30;

function Chapter({ chapter, onPress }: { chapter: LessonChapter; onPress: () => void }) {
  const name = (
    <Text category="p1" numberOfLines={1}>
      {chapter.name}
    </Text>
  );
  return (
    <Pressable role="button" onPress={onPress}>
      <View style={styles.row}>
        <Badge shape="square" size="tiny" color="basic" category="label" value={chapter.startTime} />
        <View style={styles.name}>
          {chapter.name.length < LONG_NAME ? (
            name
          ) : (
            <TextTicker duration={9000} marqueeDelay={300}>
              {name}
            </TextTicker>
          )}
        </View>
      </View>
      <Divider />
    </Pressable>
  );
}

/** The chapters of a film. */
export function LessonChapters({ lesson, playFrom }: ChaptersProps) {
  const { t } = useTranslation("player");
  if (!lesson?.lessonChapters.length)
    return <EmptyComponent title={t("emptyChapters")} message={t("noChapters")} />;
  return (
    <ListView
      data={lesson.lessonChapters}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) => <Chapter chapter={item} onPress={() => playFrom(item.timeFrame)} />}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, padding: 16 },
  name: { flex: 1 },
});
