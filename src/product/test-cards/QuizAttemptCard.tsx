/*
 * Shows one attempt at a test as a card with a title, a note and either the score or a button that
 * takes the test. `stateOf` derives the state from the attempt and the test, and both the note and
 * the body of the card depend on it. Presses are passed to the callbacks in the props.
 */
import { StyleSheet, View } from "react-native";
import { TestSubmittedStatus } from "@/core/enums";
import { toDate } from "@/core/utils";
import { useTranslation } from "@/i18n";
import { Divider } from "@/ui-mobile/loading";
import { Button, Card, Text } from "@/ui-mobile/text";
import { type Attempt, type AttemptedTest, isExhausted, stateOf, takeText } from "./attempts";

export interface AttemptCallbacks {
  /**
   * Receives `attempt.isFirst`, so the caller can tell the first attempt from the latest one.
   */
  onSeeResult: (isFirst: boolean) => void;
  onTake: () => void;
  getDateTime: (time: string | Date) => { date: string; time: string };
}

interface QuizAttemptCardProps extends AttemptCallbacks {
  test: AttemptedTest;
  attempt: Attempt;
  /** Whether the test can be taken now. */
  isLive: boolean;
  /** Whether the learner has full access to the test. */
  isHeld: boolean;
}

/**
 * A hook, as it calls `useTranslation`. The card therefore has to call it unconditionally on each
 * render, and the same holds for `useNote`.
 */
function useTitle({ test, attempt }: QuizAttemptCardProps): string {
  const { t } = useTranslation("product");
  if (attempt.isFirst) return t("firstAttempt");
  const { currentRetakeCount: count, maxRetakesAllowed: limit } = test;
  // A count of 2 with a limit of 3 is shown as "2 of 3" after the label. Without a limit, or with
  // 0, only the count is shown.
  const taken = limit ? `${t("retakes")} ${count} of ${limit}` : `${count} ${t("retakes")}`;
  return `${t("latestAttempt")} (${taken})`;
}

function useNote({ test, attempt, getDateTime }: QuizAttemptCardProps): string {
  const { t } = useTranslation("product");
  const state = stateOf(attempt, test);
  // Handled apart from the others because its text contains a date and a time. The return also
  // narrows the type of `state`, so `notes` needs no entry for it.
  if (state === "announcement") {
    const { date, time } = getDateTime(toDate(test.resultScheduleTime ?? 0));
    return `${t("yourResultWillBeAnnouncedOn")} ${date} at ${time}`;
  }
  // The lookup below is type-checked, so a new state without a text here is a compile error.
  const notes = {
    inProgress: "lastAttemptNotSubmitted",
    aborted: "lastAttemptAborted",
    evaluationPending: "youCanCheckAfterEvaluation",
    revaluationPending: "youCanCheckAfterReval",
    scored: "yourScore",
  } as const;
  return t(notes[state]);
}

/** Button that starts the test, continues an unfinished attempt, or starts a new attempt. */
function TakeButton({ test, isLive, isHeld, onTake }: QuizAttemptCardProps) {
  // Must stay above the early return, since hooks have to run in the same order on each render.
  const { t } = useTranslation("product");
  if (!isHeld) return null;
  // Used up retakes disable the button and add an explanation, while a test that isn't live only
  // disables it.
  const isOver = isExhausted(test);
  return (
    <>
      <Button
        size="small"
        text={t(takeText(test)).toUpperCase()}
        disabled={!isLive || isOver}
        onPress={onTake}
      />
      {isOver && (
        <Text category="c1" appearance="hint">
          {t("retakeCountExceeded")}
        </Text>
      )}
    </>
  );
}

function Score({ test, attempt, isLive, onSeeResult, onTake }: QuizAttemptCardProps) {
  const { t } = useTranslation("product");
  // Reads the status of the test, not of the shown attempt: a scored first attempt can be on
  // display while a later one is still in progress, and another must not be started then.
  const isBusy = test.latestSubmittedStatus === TestSubmittedStatus.IN_PROGRESS;
  // A missing score counts as 0. A score of 7.5 with 20 marks is shown as "7.50 of 20".
  return (
    <>
      <Text category="h4">{`${(attempt.score || 0).toFixed(2)} of ${test.totalMarks}`}</Text>
      <View style={styles.buttons}>
        <Button
          size="small"
          appearance="outline"
          text={t("viewResult").toUpperCase()}
          onPress={() => onSeeResult(attempt.isFirst)}
        />
        <Button
          size="small"
          text={t("submittedQuiz").toUpperCase()}
          disabled={!isLive || isBusy || isExhausted(test)}
          onPress={onTake}
        />
      </View>
    </>
  );
}

/** The result of one attempt at a test, with the available actions. */
export function QuizAttemptCard(props: QuizAttemptCardProps) {
  const { t } = useTranslation("product");
  const state = stateOf(props.attempt, props.test);
  return (
    <Card disabled>
      <View style={styles.column}>
        <Text category="s1">{useTitle(props)}</Text>
        <Text category="p2" appearance="hint">
          {useNote(props)}
        </Text>
        <Divider variant="full-bleed" />
        <View style={styles.body}>
          {state === "scored" ? (
            <Score {...props} />
          ) : (
            <>
              <Text category="h5">{t(state)}</Text>
              <TakeButton {...props} />
            </>
          )}
        </View>
      </View>
    </Card>
  );
}

/**
 * The buttons wrap, so the second one moves to a new row on a narrow card.
 */
const styles = StyleSheet.create({
  column: { gap: 8 },
  body: { alignItems: "center", gap: 12, paddingVertical: 8 },
  buttons: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", gap: 12 },
});
