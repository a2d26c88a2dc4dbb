/*
 * Shows the hall of fame as a strip of small media cards, one for each learner, below a header
 * with a link to all of them. A press passes the id of the entry on as `postId`.
 */
import { assets } from "@/assets";
import { widgetActionTypes } from "@/core/enums";
import { useTranslation } from "@/i18n";
import { mediaCardThumbnailWidth } from "@/ui-mobile/sizes";
import { CardTypes, useTavoroCtx } from "@/ui-mobile/theme";
import { NewsfeedCard } from "../cards/NewsfeedCard";
import type { WidgetCallbacks, WidgetData } from "../models";
import { Strip, StripHeader } from "./Strip";

interface HallOfWidgetProps {
  data: WidgetData["HALL_OF_FAME_WIDGET"];
  callbacks: WidgetCallbacks["HALL_OF_FAME_WIDGET"];
}

export function HallOfWidget({ data: { hallOfFameData, isLoading }, callbacks }: HallOfWidgetProps) {
  const { t } = useTranslation("newsfeed");
  // Images from the context take precedence over the app's own. They are only needed for the
  // default portrait.
  const images = useTavoroCtx().assets?.images ?? assets.images;
  // There is no skeleton here: the widget takes up no space until there is at least one entry.
  if (isLoading || !hallOfFameData.length) return null;
  // The portrait falls back with `||`, so an empty address also leads to the default image.
  return (
    <>
      <StripHeader
        title={t("hallOfFame")}
        category="s1"
        link={t("ViewAll")}
        onViewAll={callbacks.onViewAll}
      />
      <Strip>
        {hallOfFameData.map(({ id, studentName, studentProfileImage }) => (
          <NewsfeedCard
            key={id}
            cardTypeFromParent={CardTypes.mediaCard}
            width={mediaCardThumbnailWidth.SMALL}
            cardSize="medium"
            image={studentProfileImage || images.defaultProfile}
            title={studentName ?? ""}
            onPress={() => callbacks.onPress(widgetActionTypes.NAVIGATE_ACTION, { postId: id })}
          />
        ))}
      </Strip>
    </>
  );
}
