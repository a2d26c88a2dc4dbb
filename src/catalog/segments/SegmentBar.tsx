/*
 * Draws the buttons below the segment list and derives their labels and disabled states from the
 * current choice. The actions themselves belong to `choice`.
 */
import { StyleSheet } from "react-native";
import { useTranslation } from "@/i18n";
import { BottomScreenActionBar } from "@/ui-mobile/cards";
import { Button } from "@/ui-mobile/text";
import type { SegmentData } from "./SegmentDetailsUtils";
import type { SegmentChoice } from "./useSegmentChoice";

interface SegmentBarProps {
  data: SegmentData;
  choice: SegmentChoice;
  /**
   * False if the level has no segment to show. "Previous" then stays enabled, so the learner can
   * get out of an empty level.
   */
  hasSegments: boolean;
}

export function SegmentBar({ data: { segmentList, userSegmentId }, choice, hasSegments }: SegmentBarProps) {
  const { t } = useTranslation("segment");
  const { level, selected } = choice;
  // A selected segment with `subSegmentOrder` [4, 5] gives "Next"; an empty or missing list, or no
  // selection, gives "Save".
  const leadsFurther = Boolean(segmentList[selected]?.subSegmentOrder?.length);
  // "Previous" is disabled at the top level, which is recognised by its first segment having no
  // `ancestry`. "Skip" needs an existing segment to fall back on. The last button requires a
  // selection within the level shown, so one made on another level isn't enough.
  return (
    <BottomScreenActionBar column="text">
      <Button
        text={t("previous")}
        size="small"
        appearance="outline"
        style={styles.previous}
        disabled={hasSegments && !segmentList[level[0]]?.ancestry}
        onPress={choice.goToPrevSegmentList}
      />
      {userSegmentId ? (
        <Button text={t("skipForNow")} size="small" appearance="ghost" onPress={choice.goBack} />
      ) : null}
      <Button
        text={leadsFurther ? t("common:next") : t("common:save")}
        size="small"
        appearance={leadsFurther ? "outline" : "filled"}
        disabled={!level.includes(selected)}
        onPress={choice.goOn}
      />
    </BottomScreenActionBar>
  );
}

const styles = StyleSheet.create({ previous: { marginRight: "auto" } });
