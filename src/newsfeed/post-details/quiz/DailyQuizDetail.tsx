/*
 * Lays out the body of a quiz post: a board of facts, the difficulty if there is one, cards for
 * the learner's attempts, and the summary. Each attempt goes to a ResultCard together with the
 * whole screen, so that the buttons of the card can use the same data and callbacks. Without
 * attempts the pager is left out.
 */
import { StyleSheet, View } from "react-native";
import { QuizDifficultyLevel } from "@/core/enums";
import { getDisplayTimeInMinSec } from "@/core/utils";
import { useTranslation } from "@/i18n";
import { Pager } from "@/ui-mobile/carousel";
import { useAvailableWidth } from "@/ui-mobile/column";
import { Layout } from "@/ui-mobile/layout";
import { ProductStatsBoard } from "@/ui-mobile/product-page";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";
import { Summary } from "../PostDetailsBody";
import type { PostScreen } from "../PostDetailsContent";
import { ResultCard } from "./ResultCard";

/**
 * Shows the level by its name in QuizDifficultyLevel, or an empty text if the number has no name
 * there. DailyQuizDetail renders this row only for a level other than 0.
 */
function Difficulty({ level }: { level: number }) {
  const { t } = useTranslation("product");
  const { theme } = useTheme();
  const borderColor = useKittenTheme()["border-basic-color-3"];
  return (
    <Layout
      level="1"
      style={[styles.difficulty, { borderColor, borderRadius: theme.radii.smallComponent as number }]}
    >
      <Text category="h6">{t("difficultyLevel")}</Text>
      <Text category="p1">{QuizDifficultyLevel[level] ?? ""}</Text>
    </Layout>
  );
}

/** Facts about the quiz of a post, and the learner's results. */
export function DailyQuizDetail(screen: PostScreen) {
  const { t } = useTranslation("product");
  const width = useAvailableWidth();
  const quiz = screen.data.feedsBundleData.currentFeedQuizContent;
  // Visitors who aren't signed in get no cards, even if the quiz carries attempts.
  const attempts = screen.data.schoolAndUserData.sharedIsUserLoggedIn ? (quiz?.userQuizData ?? []) : [];
  // Relies on the order of the list, with the first attempt at index 0. The cards below find out
  // by comparison with this object whether they show the first attempt: a list [a, b] is shown as
  // b, a, and only a gets isFirst. With a single attempt, latest is undefined and the one card is
  // the first.
  const [first, latest] = attempts;
  // The server sends only the first and the latest attempt. The latest is shown first.
  const shown = attempts.length === 2 ? [latest, first] : attempts.slice(0, 1);
  // The total marks can be a text such as "10.00", which Number turns into 10. A missing quiz or
  // an unreadable value gives 0 on the board.
  return (
    <>
      <View style={styles.board}>
        <ProductStatsBoard
          value={{
            one: Number(quiz?.totalMarks) || 0,
            two: quiz?.totalDuration ?? 0,
            three: quiz?.totalQuestion ?? 0,
          }}
          labels={{ one: t("mark_plural"), three: t("common:question_plural") }}
          getDisplayTimeInMinSec={getDisplayTimeInMinSec}
        />
      </View>
      {quiz?.quizDifficultyLevel ? <Difficulty level={quiz.quizDifficultyLevel} /> : null}
      {quiz && shown.length > 0 && (
        <Pager width={width}>
          {shown.map((attempt) => (
            <ResultCard
              key={attempt === first ? "first" : "latest"}
              {...screen}
              quiz={quiz}
              attempt={attempt}
              isFirst={attempt === first}
            />
          ))}
        </Pager>
      )}
      <Summary {...screen} />
    </>
  );
}

const styles = StyleSheet.create({
  board: { padding: 16, paddingBottom: 8 },
  difficulty: {
    flexDirection: "row",
    justifyContent: "space-between",
    alignItems: "center",
    marginHorizontal: 16,
    marginVertical: 8,
    padding: 12,
    borderWidth: 1,
  },
});
