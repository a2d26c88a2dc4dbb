/*
 * Shows which kind of text is being edited, next to a button that hands the cancellation to the
 * sheet through onLeave.
 */
import { StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { type AskType, askType } from "@/core/enums";
import { type TextKey, useTranslation } from "@/i18n";
import { IconButton } from "@/ui-mobile/icons";
import { Text } from "@/ui-mobile/text";

/**
 * Only the types for editing have a title, so the map is partial. A type without an entry falls
 * back to the general "editCaps" below, and a new edit type works without a change here, though
 * with that general title.
 */
const titles: { readonly [Type in AskType]?: TextKey<"discussion"> } = {
  [askType.COMMENT_EDIT]: "editReply",
  [askType.DISCUSSION_EDIT]: "editDiscussion",
  [askType.NOTES_EDIT]: "editNote",
};

/** A line above the field while the learner edits an existing text. Its button cancels the edit. */
export function EditLine({ type, onLeave }: { type: AskType; onLeave: () => void }) {
  const { t } = useTranslation("discussion");
  return (
    <View style={styles.line}>
      <Text category="c2" status="primary" numberOfLines={1} style={styles.title}>
        {t(titles[type] ?? "editCaps")}
      </Text>
      <IconButton
        name={iconConstants.close}
        appearance="ghost"
        status="basic"
        size="small"
        accessibilityLabel={t("cancelCaps")}
        onPress={onLeave}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", paddingLeft: 16 },
  title: { flexShrink: 1 },
});
