/*
 * Shows the test that belongs to a lesson. On each render, quizFor turns the slide's name, the
 * countdown flag and the school's time into a view of the test, and its stage decides what is
 * drawn. Stages with an entry in contents also get the buttons and a remark, while the others show
 * a message or a countdown. Redraws at the start, the end and the result time move the panel from
 * one stage to the next.
 */
import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { formatDate, type TimeValue, timeAtSchool } from "@/core/utils";
import { useTranslation } from "@/i18n";
import { useRedrawAt } from "@/product";
import { StatusIcon } from "@/ui-mobile/icons";
import { CountDownToLive } from "@/ui-mobile/product-page";
import { Button, Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import { leaveFullScreen, type PlayerCallbacks } from "../../core";
import { PanelBody, PanelLine } from "../PanelBody";
import { type QuizStage, type QuizView, quizFor } from "./quiz";

export interface SectionalQuizProps extends Pick<PlayerCallbacks, "goToTest" | "goToTestResults"> {
  /** Name of the test slide. The details of the test are encoded in this name. */
  uri: string;
  /**
   * Not needed to draw the test, but passed on to goToTestResults.
   */
  lessonId: number;
}

interface PartProps {
  quiz: QuizView;
}

/**
 * Gives, for example, "March 1st 2026 at 08:30:00 pm". The cast hides null from the compiler, so
 * use it in stages where the time is set.
 */
const moment = (time: string | null) =>
  `${formatDate(time as TimeValue, "MMMM Do YYYY")} at ${formatDate(time as TimeValue, "hh:mm:ss a")}`;

/**
 * The border colour comes from the theme and can change with it, so it can't be part of the static
 * styles below.
 */
function Fact({ value, label }: { value: ReactNode; label: string }) {
  const borderColor = useKittenTheme()["border-basic-color-4"];
  return (
    <View style={[styles.fact, { borderColor }]}>
      <Text category="s1" style={styles.centred}>
        {value}
      </Text>
      <Text category="c1" appearance="hint" style={styles.centred}>
        {label}
      </Text>
    </View>
  );
}

/**
 * The duration is left out if it is 0. Comparing with > 0 gives false in that case, whereas the
 * number 0 itself would be rendered outside a Text.
 */
function Facts({ quiz }: PartProps) {
  const { t } = useTranslation("player");
  return (
    <View style={styles.row}>
      <Fact value={quiz.marks} label={t("Marks")} />
      {quiz.duration > 0 && <Fact value={quiz.duration} label={t("Duration")} />}
      <Fact value={quiz.questions} label={t("Questions")} />
    </View>
  );
}

function Scores({ quiz }: PartProps) {
  const { t } = useTranslation("player");
  // An attempt that is still being evaluated shows a text instead of its score. Otherwise 30 of
  // 100 marks give "30 / 100".
  const scoreOf = (isPending: boolean, score: number) =>
    isPending ? t("EvaluationPending") : `${score} / ${quiz.marks}`;
  return (
    <View style={styles.row}>
      <Fact value={scoreOf(quiz.isFirstPending, quiz.firstScore)} label={t("FirstAttempt")} />
      {quiz.hasLatest && (
        <Fact value={scoreOf(quiz.isLatestPending, quiz.latestScore)} label={t("latestAttempt")} />
      )}
    </View>
  );
}

/**
 * The translated text is trimmed, so that exactly one space separates it from the time.
 */
function ResultLater({ quiz }: PartProps) {
  const { t } = useTranslation("player");
  return (
    <PanelLine>{`${t("Your_result_will_be_announced_on").trim()} ${moment(quiz.resultTime)}`}</PanelLine>
  );
}

function Expired({ quiz }: PartProps) {
  const { t } = useTranslation("player");
  return <PanelLine category="h6">{`${t("expiredTest")} ${moment(quiz.end)}`}</PanelLine>;
}

/**
 * Partial, because SectionalQuiz draws some stages itself. A stage without an entry gets no
 * buttons and no remark either.
 */
const contents: Partial<Record<QuizStage, (props: PartProps) => ReactNode>> = {
  facts: Facts,
  scores: Scores,
  resultLater: ResultLater,
  expired: Expired,
};

/** Remark about an unfinished attempt, or about a test that can't be taken again. */
function Remark({ quiz }: PartProps) {
  const { t } = useTranslation("player");
  // The first condition that applies wins, so an expired test shows its end even if an attempt is
  // still running. With no attempts the expiry isn't mentioned here, as the Expired content
  // already tells it.
  const remark = () => {
    if (quiz.isExpired && quiz.attempts >= 1)
      return `${t("expiredTest")} ${formatDate(quiz.end as TimeValue, "MMM D, YYYY h:mm A")}`;
    if (quiz.isRunning) return t("continueQuizMessage");
    if (quiz.isAborted) return t("abortedQuizMessage");
    return quiz.isUsedUp && t("exceededAttempt", { count: quiz.mostAttempts });
  };
  // Can be false if the attempts aren't used up, and then nothing is drawn.
  const text = remark();
  return text ? <PanelLine category="c1">{text}</PanelLine> : null;
}

/**
 * Shows up to two buttons: results if there are any, and taking the test if the view has a label
 * for it. The label is a translation key, so it also decides between taking, continuing and
 * retaking.
 */
function Actions({ quiz, lessonId, goToTest, goToTestResults }: PartProps & SectionalQuizProps) {
  const { t } = useTranslation("player");
  const { id, name, attempts, takeLabel } = quiz;
  const button = (label: string, status: "primary" | "secondary", open: () => void) => (
    <Button
      size="small"
      status={status}
      hitSlop={20}
      onPress={() => {
        // Runs for both buttons, before the callback that opens the test or its results.
        leaveFullScreen();
        open();
      }}
    >
      {label.toUpperCase()}
    </Button>
  );
  return (
    <View style={styles.row}>
      {quiz.hasResults &&
        button(t("viewResults"), "secondary", () => goToTestResults?.(id, attempts, name, lessonId))}
      {takeLabel && button(t(takeLabel), "primary", () => goToTest?.(id, name))}
    </View>
  );
}

/** The test of a lesson: its state, the attempts so far, and buttons to take it and to see its results. */
export function SectionalQuiz(props: SectionalQuizProps) {
  const { t } = useTranslation("player");
  // Set when the countdown ends and stays true while the panel is mounted. Setting it renders the
  // panel again, and quizFor takes it into account beside the clock.
  const [hasBegun, setBegun] = useState(false);
  // Worked out anew on each render instead of being stored, so a plain redraw is enough to reach
  // the next stage.
  const quiz = quizFor(props.uri, hasBegun, timeAtSchool());
  // Has to follow quizFor, which supplies the times. It runs in every stage, as hooks can't depend
  // on a condition.
  useRedrawAt([quiz.start, quiz.end, quiz.resultTime]);
  const Content = contents[quiz.stage];
  return (
    <PanelBody>
      {quiz.stage === "unready" && <PanelLine category="label">{t("lessonUnderConstruction")}</PanelLine>}
      {quiz.stage === "comingSoon" && <PanelLine category="h6">{t("CommingSoon")}</PanelLine>}
      {quiz.stage === "scheduled" && (
        <>
          <StatusIcon name={iconConstants.timer} status="accent" />
          <PanelLine category="h6">{t("testScheduled")}</PanelLine>
          <CountDownToLive start={quiz.start as TimeValue} includeSeconds timeOver={() => setBegun(true)} />
        </>
      )}
      {Content && (
        <>
          <Content quiz={quiz} />
          <Actions quiz={quiz} {...props} />
          <Remark quiz={quiz} />
        </>
      )}
    </PanelBody>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", gap: 8 },
  fact: { minWidth: 88, paddingHorizontal: 12, paddingVertical: 1, borderWidth: 1, borderRadius: 4 },
  centred: { textAlign: "center" },
});
