/*
 * Draws one lesson of a test series as a row with a status icon, a title and a line of facts.
 * `reasonMissing` decides first: if it returns a text, the row shows only that text and can't be
 * pressed. Otherwise `testFacts` supplies the facts, and a press opens a menu for the two actions
 * in `offer`. The only state kept here is whether the menu is open.
 */
import { type ReactNode, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { syllabusHeights } from "@/core/enums";
import { capitaliseWords } from "@/core/utils";
import { useTranslation } from "@/i18n";
import { MenuItem, OverflowMenu } from "@/ui-mobile/action-bar";
import { StatusIcon } from "@/ui-mobile/icons";
import { feedbackOf } from "@/ui-mobile/press";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import type { SeriesLesson, SeriesTest, TestOffer } from "./models";
import { type Fact, reasonMissing, testFacts } from "./testFacts";

export interface SeriesTestCardProps {
  lesson: SeriesLesson;
  mockTests: { mockTestIds: number[]; mockTestDetails: Record<number, SeriesTest> };
  /** Must be created anew for each render, because a test can start or end while the page is visible. */
  offer: TestOffer;
  isBought: boolean;
}

interface RowProps {
  title: string;
  /**
   * The texts are also the React keys, so two facts of one row must differ. A fact without a
   * status is drawn as a hint.
   */
  facts: Fact[];
  isDone?: boolean;
  children?: ReactNode;
}

/**
 * Returns a fragment, so that the icon, the texts and the children lie directly in the caller's
 * flex row and get its gap and alignment.
 */
const Row = ({ title, facts, isDone, children }: RowProps) => (
  <>
    <StatusIcon
      name={isDone ? iconConstants.checkCircleFilled : iconConstants.questionmarkCircular}
      status={isDone ? "success" : "basic"}
    />
    <View style={styles.texts}>
      <Text category="s2" numberOfLines={1}>
        {title}
      </Text>
      <View style={styles.line}>
        {facts.map(({ text, status }) => (
          <Text key={text} category="c1" status={status} appearance={status ? undefined : "hint"}>
            {text}
          </Text>
        ))}
      </View>
    </View>
    {children}
  </>
);

interface ChoiceProps {
  text: string;
  isDisabled: boolean;
}

/** A menu item. Unavailable actions are shown as well, but pressing them only closes the menu. */
function Choice({ text, isDisabled }: ChoiceProps) {
  const color = useKittenTheme()[isDisabled ? "text-disabled-color" : "text-basic-color"];
  const title = (
    <Text category="p1" style={{ color }}>
      {capitaliseWords(text)}
    </Text>
  );
  return <MenuItem aria-disabled={isDisabled} title={title} />;
}

/** One test of a series. Pressing it opens a menu with the available actions. */
export function SeriesTestCard({ lesson, mockTests, offer, isBought }: SeriesTestCardProps) {
  const { t } = useTranslation("product");
  const borderBottomColor = useKittenTheme()["border-basic-color-3"];
  // Stays above the early return below. A lesson can change from scheduled to available between
  // two renders, and React needs the same hooks in the same order in both.
  const [isOpen, setOpen] = useState(false);
  const missing = reasonMissing(lesson, mockTests.mockTestIds, isBought, t);
  if (missing)
    return (
      <View style={[styles.row, { borderBottomColor }]}>
        <Row title={lesson.lessonTitle} facts={[{ text: missing }]} />
      </View>
    );
  // `reasonMissing` has already handled a null id, so `?? 0` only satisfies the type. If the id is
  // listed but has no details, `testFacts` returns an empty list and the row shows just the title.
  const facts = testFacts(mockTests.mockTestDetails[lesson.mockTestId ?? 0], offer, lesson, t);
  // `index` is the position of a `Choice` inside the `OverflowMenu`, so reordering the items means
  // changing this function too.
  const choose = (index: number) => {
    setOpen(false);
    if (index === 0) offer.primaryAction();
    else offer.secondaryAction();
  };
  // Used by the whole row. The ellipsis is only the anchor of the menu and has no press handler of
  // its own.
  const open = () => setOpen(true);
  return (
    <Pressable
      role="button"
      style={(state) => [styles.row, { borderBottomColor }, feedbackOf(state)]}
      onPress={open}
    >
      <Row title={lesson.lessonTitle} facts={facts} isDone={offer.isTestCompleted}>
        <OverflowMenu
          visible={isOpen}
          anchor={() => (
            <View style={styles.anchor}>
              <StatusIcon name={iconConstants.ellipsis} />
            </View>
          )}
          onSelect={choose}
          onBackdropPress={() => setOpen(false)}
        >
          <Choice text={offer.primaryActionText} isDisabled={offer.isPrimaryActionDisabled} />
          <Choice text={t("viewResult")} isDisabled={offer.isSecondaryActionDisabled} />
        </OverflowMenu>
      </Row>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: syllabusHeights.LESSON_HEIGHT,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    borderBottomWidth: 1,
  },
  texts: { flex: 1, gap: 4 },
  line: { flexDirection: "row", flexWrap: "wrap", columnGap: 8 },
  anchor: { padding: 8 },
});
