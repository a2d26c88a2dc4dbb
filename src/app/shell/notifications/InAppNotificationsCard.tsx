import { StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { getTimeFromNow } from "@/core/utils";
import { useTranslation } from "@/i18n";
import { CommonTitleCard } from "@/ui-mobile/post-cards";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";
import type { InAppNotificationsProps } from "./models";

interface CardProps {
  notification: InAppNotificationsProps["data"]["inAppNotificationsData"]["byIds"][string];
  isNew: boolean;
  callbacks: InAppNotificationsProps["callbacks"];
}

const MARGIN = 16;
const inSchoolColour = { postTypeBgColor: "color-primary-500" };

export function InAppNotificationsCard({ notification, isNew, callbacks }: CardProps) {
  const { t } = useTranslation("common");
  const colors = useKittenTheme();
  const { theme } = useTheme();
  const mark = {
    backgroundColor: colors["color-primary-500"],
    borderColor: colors["background-basic-color-1"],
  };
  const { title, description, image, deepLinkUrl, createdAt } = notification;
  const time = createdAt && getTimeFromNow(createdAt);
  return (
    // This view is no wider than the card with its margins, so that the "new" mark stays at the card's edge.
    <View style={[styles.place, { maxWidth: Number(theme.card.maxWidth) + 2 * MARGIN }]}>
      {/* Android renders elevated views above their siblings. Wrapped in its own view, the card doesn't cover
          the "new" mark. */}
      <View collapsable={false}>
        <CommonTitleCard
          isElevated
          showHeader
          isHeaderThumbnail
          customStyles={inSchoolColour}
          headerIcon={iconConstants.bell}
          headerTitle={title ?? ""}
          bodyDescription={description}
          bodyDescriptionNumberOfLines={6}
          cardImage={image}
          showMedia={Boolean(image)}
          showActionbar={Boolean(deepLinkUrl || time)}
          actionBarLeft={time ? [{ title: time, iconName: iconConstants.clock, value: time }] : []}
          actionBarRight={
            deepLinkUrl
              ? [
                  {
                    title: t("visitLink"),
                    action: () => callbacks.navigateToNotificationsDeepLinkUrl(deepLinkUrl),
                  },
                ]
              : []
          }
          disableIconButton={false}
        />
      </View>
      {isNew && <View testID="new" style={[styles.mark, mark]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { width: "100%", alignSelf: "center", paddingHorizontal: MARGIN },
  // The "new" mark is placed over the edge of the bell icon, so that it can't overlap the title.
  mark: {
    position: "absolute",
    top: 24,
    left: 46 + MARGIN,
    width: 14,
    height: 14,
    borderRadius: 7,
    borderWidth: 2,
  },
});
