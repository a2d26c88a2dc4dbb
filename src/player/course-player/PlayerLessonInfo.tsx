/*
 * Shows the lesson's title and the description of its course, then a price tag if the course is
 * for sale and, in portrait, the reasons why it isn't.
 */
import { StyleSheet } from "react-native";
import { useTranslation } from "@/i18n";
import { Layout } from "@/ui-mobile/layout";
import { type PriceTagRecord, ProductPriceTag } from "@/ui-mobile/product-page";
import { Text } from "@/ui-mobile/text";

export interface PlayerLessonInfoProps {
  lessonTitle?: string;
  courseShortDescription?: string;
  isLandscape: boolean;
  isCourseExpired: boolean;
  isCoursePrivate: boolean;
  isSellIndividualEnabled: boolean;
  /**
   * Null if there is no price to show; the tag is then left out even for a course that is for
   * sale.
   */
  currentCoursePricing: PriceTagRecord | null;
}

/** Details of a lesson, with the price of its course or the reason why the course isn't for sale. */
export function PlayerLessonInfo(props: PlayerLessonInfoProps) {
  const { isLandscape, isCourseExpired, isCoursePrivate, currentCoursePricing: pricing } = props;
  const { t } = useTranslation("player");
  // One failed condition is enough to hide the price. If only individual sale is disabled, no note
  // explains the missing price.
  const isForSale = props.isSellIndividualEnabled && !isCourseExpired && !isCoursePrivate;
  // A reason that doesn't apply leaves `false` in the list, which is skipped when rendering. A
  // private course that has also expired gets both notes.
  const notes = [isCoursePrivate && t("privateCourse"), isCourseExpired && t("courseExpired")];
  return (
    <Layout level="2" style={styles.column}>
      <Text category={isLandscape ? "s1" : "h6"}>{props.lessonTitle ?? ""}</Text>
      {props.courseShortDescription ? (
        <Text category="p1" appearance="hint" numberOfLines={2}>
          {props.courseShortDescription}
        </Text>
      ) : null}
      {isForSale && pricing && <ProductPriceTag pricing={pricing} />}
      {!isLandscape &&
        notes.map(
          (note) =>
            note && (
              <Text key={note} appearance="hint" numberOfLines={2}>
                {note}
              </Text>
            ),
        )}
    </Layout>
  );
}

const styles = StyleSheet.create({ column: { gap: 8 } });
