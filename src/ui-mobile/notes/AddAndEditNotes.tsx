import { StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { showToast } from "@/core/services";
import type { SentNote } from "@/core/storage";
import { useTranslation } from "@/i18n";
import { type SendResult, useKeptForm } from "@/ui-mobile/calls";
import { BottomScreenActionBar } from "@/ui-mobile/cards";
import { PageScroll } from "@/ui-mobile/column";
import { TextField } from "@/ui-mobile/fields";
import { GeneralNav } from "@/ui-mobile/headers";
import { Layout } from "@/ui-mobile/layout";
import { Modal } from "@/ui-mobile/overlay";
import { Button, Text } from "@/ui-mobile/text";

const TITLE_LENGTH = 40;

interface NoteSheetProps {
  title: string;
  /** Title of the note to edit. For a new note, `notesTag` and `notesText` are undefined. */
  notesTag?: string;
  notesText?: string;
  /** Storage key of the draft, which is kept until the server has saved the note. */
  draftKey: string;
  /** Saves the note. The sheet stays open until this has succeeded, and shows the error if it fails. */
  onPress: (description: string, title: string, note: SentNote) => SendResult;
  /** Called after saving, and when the learner cancels. */
  closeModal: () => void;
}

export interface AddAndEditNotesProps extends NoteSheetProps {
  isModalOpened: boolean;
}

/** A sheet over the whole screen to write a note with a title. */
export const AddAndEditNotes = ({ isModalOpened, ...sheet }: AddAndEditNotesProps) =>
  isModalOpened ? <NoteSheet {...sheet} /> : null;

/** The sheet is only mounted while it is visible, so that it starts with the given note each time it opens. */
function NoteSheet({ title, notesTag, notesText, draftKey, onPress, closeModal }: NoteSheetProps) {
  const { t } = useTranslation("discussion");
  const begun = { title: notesTag ?? "", description: notesText ?? "" };
  const isEdit = notesText !== undefined;
  const { first, written, write, leave, ...saving } = useKeptForm({
    key: draftKey,
    begun,
    of: isEdit ? JSON.stringify(begun) : undefined,
    send: (written, note) => onPress(written.description, written.title, note),
    finish: closeModal,
    // The store action that adds a new note shows a toast itself, so only an edit needs a toast here.
    tell: (refusal) => isEdit && showToast(refusal || t("editNoteToast")),
  });
  const { title: heldTitle, description } = written;
  const close = () => {
    leave();
    closeModal();
  };
  const isComplete = heldTitle !== "" && description !== "";
  return (
    <Modal visible coverScreen isFullScreen onBackdropPress={close} onClose={close}>
      <Layout level="4" style={styles.fill}>
        <GeneralNav title={title} iconName={iconConstants.arrowLeft} backClicked={close} />
        <PageScroll
          column="form"
          style={styles.fill}
          contentContainerStyle={styles.body}
          keyboardShouldPersistTaps="handled"
        >
          <View style={styles.label}>
            <Text category="label">{`${t("title").toUpperCase()}*`}</Text>
            <Text category="c1">{t("titleCount", { occupied: heldTitle.length, total: TITLE_LENGTH })}</Text>
          </View>
          <TextField
            shouldAvoidCaption
            placeholder={t("addTitle")}
            maxLength={TITLE_LENGTH}
            editable={!saving.isSending}
            defaultValue={first.title}
            onChangeCallback={(typed) => write({ title: typed })}
          />
          <TextField
            multiline
            isRequired
            shouldAvoidCaption
            label={t("description")}
            placeholder={t("addDescription")}
            editable={!saving.isSending}
            defaultValue={first.description}
            onChangeCallback={(typed) => write({ description: typed })}
            textStyle={styles.description}
          />
        </PageScroll>
        <BottomScreenActionBar>
          <Text role="alert" category="c1" status="error" style={styles.refusal}>
            {saving.refusal}
          </Text>
          <Button
            size="small"
            text={t("save")}
            status={isComplete ? "success" : "basic"}
            disabled={!isComplete || saving.isSending}
            onPress={() => saving.submit()}
          />
        </BottomScreenActionBar>
      </Layout>
    </Modal>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  body: { padding: 16, gap: 8 },
  label: { flexDirection: "row", justifyContent: "space-between" },
  description: { minHeight: 160, textAlignVertical: "top" },
  refusal: { flexShrink: 1 },
});
