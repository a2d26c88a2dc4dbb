import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { persist } from "@/core/storage";
import { useTranslation } from "@/i18n";
import { type Outcome, useSending } from "@/ui-mobile/calls";
import { Layout } from "@/ui-mobile/controls";
import { TextField } from "@/ui-mobile/fields";
import { GeneralNav } from "@/ui-mobile/headers";
import { Divider } from "@/ui-mobile/loading";
import { Modal } from "@/ui-mobile/overlay";
import { Button, Text } from "@/ui-mobile/text";

const TITLE_LENGTH = 40;

export interface AddAndEditNotesProps {
  /** The sheet's heading. */
  title: string;
  isModalOpened: boolean;
  /** The note to edit; both empty for a new one. */
  notesTag?: string;
  notesText?: string;
  /** Where a new note is stored until the server has it, so that it outlives the sheet and the app. */
  draftKey?: string;
  /** The sheet stays until this has ended in nothing, and shows why it did not. */
  onPress: (description: string, title: string) => Outcome;
  /** Called however the sheet ends, and again once it has gone. */
  closeModal: () => void;
}

/** A sheet over the whole screen to write a note with a title. */
export function AddAndEditNotes(props: AddAndEditNotesProps) {
  const { isModalOpened, onPress, closeModal, draftKey } = props;
  const save = async (...note: Parameters<typeof onPress>) => {
    const refusal = await onPress(...note);
    if (draftKey && !refusal) void persist.removeKey(draftKey);
    return refusal;
  };
  const saving = useSending(save, closeModal);
  // It may still be refused, and would be gone.
  const close = () => {
    if (saving.isSending) return;
    saving.forgetRefusal();
    closeModal();
  };
  return (
    <Modal
      coverScreen
      isFullScreen
      visible={isModalOpened}
      onBackdropPress={close}
      onClose={close}
      onModalHide={close}
    >
      <NoteForm {...props} closeModal={close} saving={saving} />
    </Modal>
  );
}

interface Note {
  title: string;
  description: string;
}

type NoteFormProps = AddAndEditNotesProps & { saving: ReturnType<typeof useSending<[string, string]>> };

/** Lives as long as the sheet shows, so each opening starts with what it is given. */
function NoteForm({ title, notesTag = "", notesText = "", draftKey, closeModal, saving }: NoteFormProps) {
  const { t } = useTranslation("discussion");
  const [first] = useState(() => {
    const draft = draftKey ? persist.getValueSync<Note>(draftKey) : null;
    return draft ?? { title: notesTag, description: notesText };
  });
  const [note, setNote] = useState(first);
  const { title: heldTitle, description } = note;
  const write = (change: Partial<Note>) => {
    const next = { ...note, ...change };
    setNote(next);
    if (draftKey) void persist.setValue(draftKey, next);
  };
  const isComplete = heldTitle !== "" && description !== "";
  return (
    <Layout style={styles.fill}>
      <GeneralNav title={title} iconName={iconConstants.arrowLeft} backClicked={() => closeModal()} />
      <ScrollView style={styles.fill} contentContainerStyle={styles.body} keyboardShouldPersistTaps="handled">
        <View style={styles.label}>
          <Text category="label" style={styles.bold}>{`${t("title").toUpperCase()}*`}</Text>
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
      </ScrollView>
      <Divider variant="full-bleed" />
      <View style={styles.footer}>
        <Text role="alert" category="c1" status="error" style={styles.refusal}>
          {saving.refusal}
        </Text>
        <Button
          size="small"
          text={t("save")}
          status={isComplete ? "success" : "basic"}
          disabled={!isComplete || saving.isSending}
          onPress={() => saving.submit(description, heldTitle)}
        />
      </View>
    </Layout>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  body: { padding: 16, gap: 8 },
  label: { flexDirection: "row", justifyContent: "space-between" },
  bold: { fontWeight: "bold" },
  description: { minHeight: 160, textAlignVertical: "top" },
  footer: { flexDirection: "row", alignItems: "center", justifyContent: "flex-end", gap: 8, padding: 8 },
  refusal: { flexShrink: 1 },
});
