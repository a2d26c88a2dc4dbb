/*
 * Draws one notebook entry as a tappable row with an options button, together with the two sheets
 * that belong to it. `useNoteSheets` holds the state of the sheets, and its `sheet` value decides
 * whether the options, the editor or neither is visible. A tap on the row goes to `openEntry`
 * instead, which also receives the dialog to show to learners who have to buy the course.
 */
import { StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { noteBookType } from "@/core/enums";
import { useTranslation } from "@/i18n";
import { ActionModal } from "@/ui-mobile/dialogs";
import { IconButton } from "@/ui-mobile/icons";
import { Divider } from "@/ui-mobile/loading";
import { AddAndEditNotes } from "@/ui-mobile/notes";
import { alert, Modal } from "@/ui-mobile/overlay";
import { Card } from "@/ui-mobile/text";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";
import { EntryText } from "./EntryText";
import type { NoteBookCardProps } from "./entryModels";
import { openEntry } from "./openEntry";
import { useNoteSheets } from "./useNoteSheets";

/**
 * Calls theme hooks, so it has to run on every render of the card and not inside a condition or a
 * callback.
 */
function useCardStyles() {
  const { sx } = useTheme();
  return {
    card: {
      ...sx({ padding: 4 }),
      borderWidth: 0,
      width: "100%",
      backgroundColor: useKittenTheme()["background-basic-color-4"],
    } as const,
    row: [styles.row, sx({ marginLeft: 4 })],
  };
}

type Sheets = ReturnType<typeof useNoteSheets>;

/**
 * Bookmarks get the sheet without the edit item. The step after a choice hangs on `onModalHide`,
 * so it runs once this sheet has left the screen and doesn't overlap with the next modal.
 */
const OptionsSheet = ({ sheets, isBookmark }: { sheets: Sheets; isBookmark: boolean }) => (
  <Modal
    coverScreen
    visible={sheets.sheet === "options"}
    style={styles.bottom}
    onBackdropPress={sheets.close}
    onClose={sheets.close}
    onModalHide={sheets.continueAfterOptions}
  >
    <ActionModal
      isFromBookMark
      isModalOpened={sheets.sheet === "options"}
      hideEditMenu={isBookmark}
      onEditPress={sheets.edit}
      onDeletePress={sheets.remove}
    />
  </Modal>
);

export function NoteBookCard(props: NoteBookCardProps) {
  const { item, data, callbacks } = props;
  const { t } = useTranslation("discussion");
  const sheets = useNoteSheets(props);
  const look = useCardStyles();
  // Handed to `openEntry` as a function, so the dialog appears only if that code calls it. The
  // learner can also dismiss it without pressing the button.
  const tellToBuy = () =>
    alert(
      t("bookmarkBuyCourseTitle"),
      t("bookmarkBuyCourseMessage"),
      [{ text: t("common:ok"), style: "cancel" }],
      { cancelable: true },
    );
  // Shared by the card and the text inside it, so a tap on either does the same. The time is read
  // at the tap and not during rendering, which gives later taps a new value even if the card
  // wasn't drawn again.
  const open = () => openEntry(props, tellToBuy, Date.now());
  // The draft key of the editor contains the id of the note, which keeps unsaved changes to
  // different notes apart.
  return (
    <View style={styles.clip}>
      <Card style={look.card} onPress={open}>
        <View style={look.row}>
          <View style={styles.text}>
            <EntryText item={item} data={data} callbacks={callbacks} onPress={open} />
          </View>
          <IconButton
            name={iconConstants.ellipsis}
            appearance="ghost"
            status="basic"
            buttonStyle={styles.options}
            accessibilityLabel={t("options")}
            onPress={sheets.openOptions}
          />
        </View>
      </Card>
      <Divider />
      <OptionsSheet sheets={sheets} isBookmark={item.noteBookType === noteBookType.BOOKMARK} />
      <AddAndEditNotes
        title={t("editNote")}
        isModalOpened={sheets.sheet === "edit"}
        notesTag={sheets.edited.notesTag}
        notesText={sheets.edited.notesText}
        draftKey={`notesAndBookmark:draft:note:${item.noteBookId}`}
        onPress={sheets.save}
        closeModal={sheets.close}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  clip: { overflow: "hidden" },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  text: { width: "80%" },
  // Aligns the icon with the end of the divider. The touch area extends into the page's margin.
  options: { marginRight: -16, paddingRight: 8 },
  bottom: { justifyContent: "flex-end", margin: 0 },
});
